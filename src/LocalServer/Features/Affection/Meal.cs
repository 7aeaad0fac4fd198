namespace Sixfold.LocalServer.Features;

/// <summary>A hero at table.</summary>
sealed class Meal(HeroValue hero, AffectionTable table, Random random)
{
    readonly int level = hero.daoheng_lv;

    public HeroValue Hero => hero;

    public bool HasRisen => hero.daoheng_lv > level;

    /// <summary>Points that came for nothing: something was so good that it filled the level at once.</summary>
    public int Luck { get; private set; }

    int Rest => table.Need(hero.daoheng_lv) - hero.now_exp;

    public int PriceOfRest => table.PriceOfRest(hero.daoheng_lv, hero.now_exp);

    public void Eat(int experience)
    {
        if (random.NextDouble() < table.Chance(hero.daoheng_lv, hero.now_exp))
        {
            Luck += Rest;
            FillLevel();
        }

        Learn(experience);
    }

    public void FillLevel() => Learn(Rest);

    void Learn(int experience)
    {
        hero.now_exp += experience;
        while (hero.daoheng_lv < table.Top && hero.now_exp >= table.Need(hero.daoheng_lv))
            hero.now_exp -= table.Need(hero.daoheng_lv++);
        // Nobody can be fonder than that.
        if (hero.daoheng_lv == table.Top)
            hero.now_exp = 0;
    }
}
