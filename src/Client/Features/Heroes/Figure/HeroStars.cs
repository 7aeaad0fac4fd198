namespace Sixfold;

/// <summary>A hero's stars: one for each step of quality, others after a reincarnation.</summary>
[ForScripts]
public sealed class HeroStars : Component
{
    [Children] Sprite[] mStars = [];

    public void Show(HeroValue hero)
    {
        var pictures = hero.starlv < 1
            ? HeroHelper.GetHeroStars(hero.hero_id, hero.evo_lv).ConvertAll(static star => $"star_{star}")
            : HeroHelper.GetHeroReStars(hero.starlv) ?? [];
        for (var i = 0; i < mStars.Length; i++)
        {
            mStars[i].Object.Active = i < pictures.Count;
            if (i < pictures.Count)
                mStars[i].Picture = pictures[i];
        }

        Object.Get<Grid>()?.Place();
    }
}
