namespace Sixfold;

/// <summary>What a tactic gives, and how it learns.</summary>
public sealed class TacticsCalculator(ITables tables, AttributeScripts? scripts = null)
{
    const int experienceOfStep = 30;
    const int goldOfStep = 100;

    public Dictionary<int, float> CalculateAttribute(TacticsValue tactics)
    {
        var sum = new Dictionary<int, float>();
        // "1:11,5:12": from which level on, and the effect.
        foreach (var effects in TableText.Rows(Template(tactics)?.formation_att))
            for (var i = 0; i + 1 < effects.Length; i += 2)
                if (tactics.level >= effects[i] && tables.Find<XmlFormationAdd>((int)effects[i + 1]) is { } effect)
                    Add(sum, effect.effect_add);
        scripts?.Add(TacticsHelper.onCalculateTactics, tactics, sum);
        return sum;
    }

    void Add(Dictionary<int, float> sum, string effect)
    {
        if (TableText.Rows(effect) is [[var attribute, var value, ..], ..] && tables.Find<XmlNumericBaseCell>((int)attribute) is { } cell)
            sum.Raise(cell.id, cell.IsAmount ? (float)value : (float)value / 1000);
    }

    /// <summary>Everything it has learned since level 1.</summary>
    public int CalculateExperience(TacticsValue value) => value.exp + Steps(value).Take(value.level - 1).Sum();

    /// <summary>How many levels so much more experience brings.</summary>
    public int CalculateLevelIncrease(TacticsValue value, int exp)
    {
        var left = (long)value.exp + exp;
        return Steps(value).Skip(value.level - 1).TakeWhile(step => step > 0 && (left -= step) >= 0).Count();
    }

    /// <summary>Experience from its level to the next; 0 when there is none.</summary>
    public int NeedOfNextLevel(TacticsValue value) => Steps(value).ElementAtOrDefault(value.level - 1);

    /// <summary>Gold that brings it to the next level at once.</summary>
    public int PriceOfNextLevel(TacticsValue value) => (Math.Max(NeedOfNextLevel(value) - value.exp, 0) + experienceOfStep - 1) / experienceOfStep * goldOfStep;

    /// <summary>How many equal scrolls this tactic can still learn from.</summary>
    public int CalculateNeedFragment(TacticsValue value, XmlFormationFragment scroll)
    {
        var levels = (Template(value)?.max_level ?? 0) - value.level;
        var need = Steps(value).Skip(value.level - 1).Take(levels).Sum() - value.exp;
        return levels > 0 && scroll.formation_exp > 0 ? (need + scroll.formation_exp - 1) / scroll.formation_exp : 0;
    }

    /// <summary>Whether somebody who has these tactics still needs the scroll to compose one.</summary>
    public bool IsReserved(XmlFormationFragment scroll, List<TacticsValue> tactics) =>
        TableText.Rows(scroll.formation_id).Any(row => row is [var id, ..] && tactics.Exists(tactic => tactic.fid == (int)id && tactic.combine == 0));

    /// <summary>Experience for each level, from level 1 on.</summary>
    int[] Steps(TacticsValue value) => Template(value) is { levelup_exp: > 0 } row ? tables.Find<XmlHeroLevelUp>(row.levelup_exp)?.lv ?? [] : [];

    XmlFormation? Template(TacticsValue value) => tables.Find<XmlFormation>(value.fid);
}
