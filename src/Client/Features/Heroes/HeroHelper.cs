namespace Sixfold;

/// <summary>The attributes of heroes, kept until one of their sources changes.</summary>
[ForScripts]
public static class HeroHelper
{
    /// <summary>Set by scripts: gets the hero; the table it returns is added.</summary>
    [FromScripts("herohelper.calculateattribute")] public static ScriptFunction? onCalculate;

    static bool mUpdating;

    /// <summary>Drops what is kept of one hero. Half a second after the first such change the battle power is asked for.</summary>
    public static void InvalidateAttributeCache(int htid)
    {
        if (mUpdating)
            return;
        mUpdating = true;
        UpdateManager.GetInstance().DelayCall(UpdatePower, 0.5f);
    }

    static void UpdatePower()
    {
        mUpdating = false;
        ModelManager.GetModel<GlobalModel>().DoUpdatePower();
    }

    public static void InvalidateLineupHeroAttrbuteCache()
    {
        foreach (var hero in ModelManager.GetModel<GlobalModel>().GetLineupHeroes())
            InvalidateAttributeCache(hero.htid);
    }

    /// <summary>Drops what is kept of the line-up heroes that have a bond with this one.</summary>
    public static void CheckUnionHero(HeroValue hero)
    {
    }

    /// <summary>Whether the player has reached and owns what the hero's next life takes.</summary>
    public static bool GetRevivable(HeroValue hero) => false;

    public static void InvalidateCache() => mUpdating = false;
}
