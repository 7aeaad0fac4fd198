namespace Sixfold;

/// <summary>One hero of the picker, with how fond it is of the player. Who isn't there stands in the dark.</summary>
[ForScripts]
[OnTemplate("DaoHeng/DaoHengItemRenderer")]
public sealed class DaoHengItemRendererController : Cell<DaoHengHeroValue>
{
    [Child("Item")] UIGoodsItemRenderer mItem;
    [Child("Lv/Label")] Label mLevel;
    [Child("Black")] SceneObject mBlack;

    protected override void OnStart()
    {
        mItem.eventHandler = (_, _) => OnClickHero();
        base.OnStart();
    }

    protected override void Show(DaoHengHeroValue affection)
    {
        mLevel.Text = $"{affection.daoheng_lv}";
        mItem.Data = new HeroValue { hero_id = affection.hero_id, num = 1 };
        mBlack.Active = !IsHere(affection);
    }

    void OnClickHero()
    {
        if (Record is { } affection && IsHere(affection))
            ModelManager.GetModel<DaoHengModel>().NotifyAnObserver(DaoHengModel.HERO_CHOSEN, affection);
    }

    /// <summary>Some were won once and have left.</summary>
    static bool IsHere(DaoHengHeroValue affection) => affection.is_have == 1 && ModelManager.GetModel<GlobalModel>().GetHeroByID(affection.hero_id) is not null;
}
