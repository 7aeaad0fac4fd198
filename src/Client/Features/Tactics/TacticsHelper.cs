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

    public static void AddAttribute(Dictionary<int, float> result, int type, float value) => result.Raise(type, value);

    // By number; nothing for a tactic that the player does not have.

    public static Dictionary<int, float> CalculateAttribute(int tid) => Find(tid) is { } tactics ? CalculateAttribute(tactics) : [];
    public static int CalculateExperience(int tid) => Find(tid) is { } tactics ? CalculateExperience(tactics) : 0;
    public static int CalculateLevelIncrease(int tid, int exp) => Find(tid) is { } tactics ? CalculateLevelIncrease(tactics, exp) : 0;

    static TacticsValue? Find(int tid) => ModelManager.GetModel<GlobalModel>().GetTacticsByTID(tid);
}
