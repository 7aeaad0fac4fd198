namespace Sixfold;

/// <summary>The levels around a hero's head in the line-up.</summary>
static class HeadLevels
{
    /// <summary>What he has not awakened to or been born again for isn't there.</summary>
    public static void Show(HeroValue hero, Label level, Label awakening, HeroStars stars)
    {
        level.Text = $"{hero.hero_level}";
        awakening.Object.Active = hero.awaken_lv > 0;
        awakening.Text = $"{hero.awaken_lv}";
        stars.Object.Active = hero.starlv > 0;
        if (hero.starlv > 0)
            stars.Show(hero);
    }
}
