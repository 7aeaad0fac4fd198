namespace Sixfold;

/// <summary>What the player sees when a hero has grown. The popups in which heroes grow only ask for it.</summary>
static class HeroCelebration
{
    public static void NewLife(object? data)
    {
        if (data is not HeroValue hero)
            return;
        HeroReliveSuccPopup.ShowEffect(() =>
        {
            HeroReliveSuccPopup.Show(hero, "Hero", true);
            HeroRelivePopup.Reset(hero);
        }, null);
    }

    /// <param name="data">Who has grown ("hero"), and from what ("type").</param>
    public static void Strengthened(object? data)
    {
        if (data is ASObject growth && growth["hero"] is HeroValue hero)
            HeroStrengthenPopup.ShowEffect(TypeHelper.ToInt32(growth["type"]), () => HeroStrengthenPopup.Reset(hero));
    }
}
