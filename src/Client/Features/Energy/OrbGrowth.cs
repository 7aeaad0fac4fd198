namespace Sixfold;

/// <summary>How orbs rise by what they take in. Client and server count with it, so a preview is what comes true.</summary>
public sealed class OrbGrowth(ITables tables)
{
    /// <summary>From this level to the next; 0 when the curve has no such step.</summary>
    public int NeedOf(GenuineValue orb, int level) => Step(CurveOf(orb), level);

    /// <summary>What the orb gives when it is taken in: its own worth, and all that has gone into it.</summary>
    public int ExperienceOf(GenuineValue orb)
    {
        if (tables.Find<XmlZhenqi>(orb.item_id) is not { } row)
            return 0;
        var curve = CurveOf(orb);
        var spent = 0;
        for (var level = 0; level < orb.level && orb.level > 1; level++)
            spent += Step(curve, level);
        return row.value_exp + orb.exp + spent;
    }

    /// <summary>The levels that so much experience is enough for, up to the orb's last one.</summary>
    public int LevelsFor(GenuineValue orb, int experience)
    {
        var curve = CurveOf(orb);
        var gained = 0;
        for (var left = orb.exp + experience; orb.level + gained < LimitOf(orb) && Step(curve, orb.level + gained) is > 0 and var need && left >= need; gained++)
            left -= need;
        return gained;
    }

    /// <summary>Takes the experience in. At the last level nothing is kept.</summary>
    public void Feed(GenuineValue orb, int experience)
    {
        var gained = LevelsFor(orb, experience);
        orb.exp += experience;
        for (; gained > 0; gained--)
            orb.exp -= NeedOf(orb, orb.level++);
        if (orb.level >= LimitOf(orb))
            orb.exp = 0;
    }

    public int LimitOf(GenuineValue orb) => tables.Find<XmlZhenqi>(orb.item_id)?.level_limit ?? 0;

    /// <summary>"0,0|1,30|2,35": entry L is for level L.</summary>
    double[][] CurveOf(GenuineValue orb) => TableText.Rows(tables.Find<XmlZhenqiLevelup>(tables.Find<XmlZhenqi>(orb.item_id)?.levelup_id ?? 0)?.upgrade_exp);

    static int Step(double[][] curve, int level) => level >= 0 && level < curve.Length && curve[level] is [_, var need, ..] ? (int)need : 0;
}
