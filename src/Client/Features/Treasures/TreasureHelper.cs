namespace Sixfold;

/// <summary>The attributes of treasures, how they learn, and what refining costs.</summary>
[ForScripts]
public static partial class TreasureHelper
{
    // Set by scripts; what they return is added.
    [FromScripts("treasurehelper.calculatebaseattribute")] public static ScriptFunction? onCalculateBase;
    [FromScripts("treasurehelper.calculateawakeattribute")] public static ScriptFunction? onCalculateAwake;
    [FromScripts("treasurehelper.calculaterefineattribute")] public static ScriptFunction? onCalculateRefine;
    [FromScripts("treasurehelper.calculatestoneattribute")] public static ScriptFunction? onCalculateStone;
    [FromScripts("treasurehelper.calculatenextrefineattribute")] public static ScriptFunction? onCalculateNextRefine;
    [FromScripts("treasurehelper.calculatetreasureattribute")] public static ScriptFunction? onCalculateTreasure;

    static TreasureCalculator Calculator => new(XmlModel.GetInstance(), AttributeScripts.Instance);

    static GlobalModel Store => ModelManager.GetModel<GlobalModel>();

    /// <summary>Finds them anew, after scripts have replaced their own.</summary>
    public static void InitLuaCalculateEquip() => ScriptFunctions.Find(typeof(TreasureHelper));

    /// <summary>What it is worth as food: its own and all that it has learned.</summary>
    public static int CalculateExperience(TreasureValue treasure) => Calculator.CalculateExperience(treasure);

    /// <summary>How many levels so much more experience brings, up to the highest.</summary>
    public static int CalculateLevelIncrease(TreasureValue treasure, int exp) => Calculator.CalculateLevelIncrease(treasure, exp);

    /// <summary>Experience from its level to the next; 0 at the highest.</summary>
    public static int NextLevel(TreasureValue treasure) => Calculator.NextLevel(treasure);

    /// <summary>Silver for the next refining; 0 when there is none.</summary>
    public static int CalculateRefineSilverCost(TreasureValue treasure) => Calculator.CalculateRefineSilverCost(treasure);

    /// <summary>Things for the next refining, each with how many the player has to spare.</summary>
    public static List<ResourceNumValue> CalculateRefineItemCost(TreasureValue treasure)
    {
        var substitutes = Calculator.RefineSubstitute(treasure) is > 0 and var item ? Store.GetDirectCountByID(item) : 0;
        return
        [
            .. Calculator.RefineCopies(treasure).Select(cost => new ResourceNumValue { info = cost, num = Store.GetBackupTreasuresByID(cost.id, 0).Count + substitutes }),
            .. Calculator.RefineThings(treasure).Select(static cost => new ResourceNumValue { info = cost, num = Store.GetDirectCountByID(cost.id) }),
        ];
    }

    public static void CalculateBaseAttribute(TreasureValue treasure, Dictionary<int, float> result) => Calculator.CalculateBaseAttribute(treasure, result);

    /// <summary>What its level has awakened.</summary>
    public static void CalculateAwakeAttribute(TreasureValue treasure, Dictionary<int, float> result) => Calculator.CalculateAwakeAttribute(treasure, result);

    public static void CalculateRefineAttribute(TreasureValue treasure, Dictionary<int, float> result) => Calculator.CalculateRefineAttribute(treasure, result);

    /// <summary>What its crystals give.</summary>
    public static void CalculateStoneAttribute(TreasureValue treasure, Dictionary<int, float> result) =>
        Calculator.CalculateStoneAttribute(treasure, treasure.listStone ?? [], result);

    /// <summary>As it will be after one more refining.</summary>
    public static void CalculateNextRefineAttribute(TreasureValue treasure, Dictionary<int, float> result) => Calculator.CalculateNextRefineAttribute(treasure, result);

    /// <summary>Everything it gives.</summary>
    public static Dictionary<int, float> CalculateAttribute(TreasureValue treasure) => Calculator.CalculateAttribute(treasure, treasure.listStone ?? []);

    // By number; nothing for a treasure that the player does not own.

    public static int CalculateExperience(int tid) => CalculateExperience(Find(tid));
    public static int CalculateLevelIncrease(int tid, int exp) => CalculateLevelIncrease(Find(tid), exp);
    public static int CalculateRefineSilverCost(int tid) => CalculateRefineSilverCost(Find(tid));
    public static Dictionary<int, float> CalculateAttribute(int tid) => CalculateAttribute(Find(tid));

    static TreasureValue Find(int tid) => Store.GetTreasureByTID(tid) ?? new TreasureValue();
}
