namespace Sixfold;

/// <summary>The attributes of tactics, and how they learn.</summary>
[ForScripts]
public static class TacticsHelper
{
    /// <summary>Set by scripts: gets the tactics record; the table it returns is added.</summary>
    [FromScripts("tacticshelper.calculatetacticsattribute")] public static ScriptFunction? onCalculateTactics;

    static TacticsCalculator Calculator => new(XmlModel.GetInstance(), AttributeScripts.Instance);

    public static Dictionary<int, float> CalculateAttribute(TacticsValue tactics) => Calculator.CalculateAttribute(tactics);

    /// <summary>Everything it has learned since level 1.</summary>
    public static int CalculateExperience(TacticsValue value) => Calculator.CalculateExperience(value);

    /// <summary>How many levels so much more experience brings.</summary>
    public static int CalculateLevelIncrease(TacticsValue value, int exp) => Calculator.CalculateLevelIncrease(value, exp);

    /// <summary>Experience from its level to the next.</summary>
    public static int NeedOfNextLevel(TacticsValue value) => Calculator.NeedOfNextLevel(value);

    /// <summary>Gold that brings it to the next level at once.</summary>
    public static int PriceOfNextLevel(TacticsValue value) => Calculator.PriceOfNextLevel(value);

    /// <summary>How many equal scrolls this tactic can still learn from.</summary>
    public static int CalculateNeedFragment(TacticsValue value, XmlFormationFragment scroll) => Calculator.CalculateNeedFragment(value, scroll);

    /// <summary>Whether the one before it has been learnt to its end.</summary>
    internal static bool IsUnlocked(XmlFormation row) => XmlModel.Get<XmlFormation>(row.open_limit) is not { } before
        || ModelManager.GetModel<GlobalModel>().GetTacticsByID(before.id) is not { } known || known.level >= before.max_level;

    internal static bool IsReserved(XmlFormationFragment scroll, List<TacticsValue> tactics) => Calculator.IsReserved(scroll, tactics);

    public static void AddAttribute(Dictionary<int, float> result, int type, float value) => result.Raise(type, value);

    // By number; nothing for a tactic that the player does not have.

    public static Dictionary<int, float> CalculateAttribute(int tid) => Find(tid) is { } tactics ? CalculateAttribute(tactics) : [];
    public static int CalculateExperience(int tid) => Find(tid) is { } tactics ? CalculateExperience(tactics) : 0;
    public static int CalculateLevelIncrease(int tid, int exp) => Find(tid) is { } tactics ? CalculateLevelIncrease(tactics, exp) : 0;

    static TacticsValue? Find(int tid) => ModelManager.GetModel<GlobalModel>().GetTacticsByTID(tid);
}
