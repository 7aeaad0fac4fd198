namespace Sixfold;

[ForScripts]
public sealed class DaoHengModel : Model
{
    /// <summary>The hero that the friendship screen shows.</summary>
    public int HeroTid { get; set; }

    /// <summary>What the player can feed, as last heard.</summary>
    public List<DaoHengFood> DaoHengFood { get; set; } = [];

    /// <summary>Friendship is kept for each template; the hero that was fed has it, too.</summary>
    [Hears]
    static void OnFriendship(Change<DaoHengHeroValue> change)
    {
        if (change is not { IsNew: false, After: { } friendship }
            || ModelManager.GetModel<GlobalModel>().GetHeroByTID(ModelManager.GetModel<DaoHengModel>().HeroTid) is not { } hero
            || hero.hero_id != friendship.hero_id)
            return;
        (hero.daoheng_lv, hero.now_exp) = (friendship.daoheng_lv, friendship.now_exp);
        if (change.Before?.daoheng_lv != friendship.daoheng_lv)
            HeroHelper.InvalidateAttributeCache(hero.htid);
    }
}
