namespace Sixfold;

/// <summary>The attributes of equipment, and how screens write them.</summary>
[ForScripts]
public static class EquipHelper
{
    // Set by scripts. What the first ones and the current ones return replaces the computed attributes, the rest is added.
    [FromScripts("equiphelper.calculateequipattribute")] public static ScriptFunction? onCalculateEquipBase;
    [FromScripts("equiphelper.calculateattribute")] public static ScriptFunction? onCalculateEquip;
    [FromScripts("equiphelper.calculaterefineattribute")] public static ScriptFunction? onCalculateEquipRefine;
    [FromScripts("equiphelper.calculatedresscollectattribute")] public static ScriptFunction? onCalculateEquipDressCollect;
    [FromScripts("equiphelper.calculatecurrentattribute")] public static ScriptFunction? onCalculateEquipCurrent;
    [FromScripts("equiphelper.calculatecurrentrefineattribute")] public static ScriptFunction? onCalculateEquipCurrentRefine;
    [FromScripts("equiphelper.calculatecurrentsumattribute")] public static ScriptFunction? onCalculateEquipCurrentSum;
    [FromScripts("equiphelper.calculateequipevolveattribute")] public static ScriptFunction? onCalculateEquipevolve;

    static EquipCalculator Calculator => new(XmlModel.GetInstance(), AttributeScripts.Instance);

    /// <summary>Equipment may have twice its owner's level.</summary>
    public static int MostLevel => GlobalModel.GetUser().level * 2;

    /// <summary>Silver for the next level; none when there is no further one.</summary>
    internal static long? CostOfNextLevel(EquipValue equip) => Calculator.CostOfNextLevel(equip);

    /// <summary>What strengthening all of them takes, as far as the silver goes.</summary>
    internal static long CostOfAll(List<EquipValue> pieces) => Calculator.StepsOfAll(pieces, MostLevel, GlobalModel.GetUser().silver).Sum(static step => step.Silver);

    /// <summary>Finds them anew, after scripts have replaced their own.</summary>
    public static void InitLuaCalculateEquip() => ScriptFunctions.Find(typeof(EquipHelper));

    /// <summary>By template and level alone.</summary>
    public static AttributeValue CalculateEquipAttribute(EquipValue equip) => Calculator.CalculateEquipAttribute(equip);

    /// <summary>With what refining adds to the four main attributes. This is what heroes get.</summary>
    public static AttributeValue CalculateAttribute(EquipValue equip) => Calculator.CalculateAttribute(equip);

    /// <summary>Adds everything that refining gives.</summary>
    public static void CalculateRefineAttribute(EquipValue equip, Dictionary<int, float> result) => Calculator.CalculateRefineAttribute(equip, result);

    /// <summary>Adds what refining gives besides the four main attributes, where the map has them.</summary>
    public static Dictionary<int, float> CalculateDressCollectAttribute(EquipValue equip, Dictionary<int, float> numericMap)
    {
        Calculator.CalculateDressCollectAttribute(equip, numericMap);
        return numericMap;
    }

    /// <summary>Adds what a text like "11,30|12,30" gives, where the map has it.</summary>
    public static void GetParameterAttribute(string? parameter, Dictionary<int, float> result) => XmlModel.GetInstance().AddTo(result, parameter);

    /// <summary>What forging has added to each level.</summary>
    public static AttributeValue CalculateEquipEvolveAttribute(EquipValue equip) => Calculator.CalculateEquipEvolveAttribute(equip);

    /// <summary>By template and level, with what forging has added.</summary>
    public static AttributeValue CalculateCurrentAttribute(EquipValue equip) => Calculator.CalculateCurrentAttribute(equip);

    /// <summary>What refining adds to the four main attributes.</summary>
    public static AttributeValue CalculateCurrentRefineAttribute(EquipValue equip) => Calculator.CalculateCurrentRefineAttribute(equip);

    /// <summary>Levels, forging and refining together.</summary>
    public static AttributeValue CalculateCurrentSumAttribute(EquipValue equip) => Calculator.CalculateCurrentSumAttribute(equip);

    // By number; all zeros and no text for a piece that the player does not own.

    public static AttributeValue CalculateEquipAttribute(int equip_tid) => CalculateEquipAttribute(Find(equip_tid));
    public static AttributeValue CalculateAttribute(int equip_tid) => CalculateAttribute(Find(equip_tid));
    public static AttributeValue CalculateEquipEvolveAttribute(int equip_tid) => CalculateEquipEvolveAttribute(Find(equip_tid));
    public static AttributeValue CalculateCurrentAttribute(int equip_tid) => CalculateCurrentAttribute(Find(equip_tid));
    public static AttributeValue CalculateCurrentRefineAttribute(int equip_tid) => CalculateCurrentRefineAttribute(Find(equip_tid));
    public static AttributeValue CalculateCurrentSumAttribute(int equip_tid) => CalculateCurrentSumAttribute(Find(equip_tid));
    public static string GetEquipAttributeString(int equip_tid) => GetEquipAttributeString(Find(equip_tid));
    public static string GetGrowAttributeString(int equip_tid) => GetGrowAttributeString(Find(equip_tid));
    public static string GetForgeAttributeString(int equip_tid) => GetForgeAttributeString(Find(equip_tid));

    static EquipValue Find(int equip_tid) => ModelManager.GetModel<GlobalModel>().GetEquipByTID(equip_tid) ?? new EquipValue();

    /// <summary>A line for each value above 0.</summary>
    public static string GetBaseAttributeString(AttributeValue value) =>
        Lines(value, static number => Math.Round((double)number, MidpointRounding.ToEven).ToString("0"));

    public static string GetEquipAttributeString(EquipValue value) => GetBaseAttributeString(CalculateEquipAttribute(value));

    /// <summary>What each level gives, in whole numbers and with what forging has added.</summary>
    public static string GetGrowAttributeString(EquipValue value)
    {
        if (XmlModel.Get<XmlItemArm>(value.item_id) is not { } row)
            return "";
        var forged = CalculateEquipEvolveAttribute(value).Labelled();
        return string.Join('\n', Growth(row).Labelled().Zip(forged).Where(static line => line.First.Value > 0 || line.Second.Value > 0)
            .Select(static line => line.First.Label + TypeHelper.ToString((int)line.First.Value / 100 + line.Second.Value)));
    }

    public static string GetGrowAttributeString(XmlItemArm? xmlItem) =>
        xmlItem is null ? "" : Lines(Growth(xmlItem), static growth => ((int)growth / 100).ToString());

    /// <summary>In hundredths for a level.</summary>
    static AttributeValue Growth(XmlItemArm row) => new()
    {
        hp = row.grow_hp,
        damage = row.grow_attack,
        phyDefend = row.grow_physical_defend,
        magDefend = row.grow_magic_defend,
    };

    /// <summary>A line for everything that refining has given.</summary>
    public static string GetForgeAttributeString(EquipValue equip) => equip.refine <= 0 ? "" : string.Join('\n', Calculator.Refinements(equip).Select(item =>
    {
        var amount = item.Value * equip.refine;
        return $"{item.Cell.display}: +{(item.Cell.IsAmount ? TypeHelper.ToString(amount) : $"{TypeHelper.ToString(amount / 10)}%")}";
    }));

    /// <summary>What the present step of forging adds to each level, in words.</summary>
    internal static List<string> GetEvolveAttributeStrings(EquipValue equip) => [.. Calculator.Evolutions(equip).Select(static bonus =>
        XmlModel.Get<XmlNumericBaseCell>(bonus.Attribute) is { } cell ? $"{cell.display}: +{cell.WriteStored(bonus.Amount)}" : "")];

    static string Lines(AttributeValue value, Func<float, string> write) =>
        string.Join('\n', value.Labelled().Where(static line => line.Value > 0).Select(line => line.Label + write(line.Value)));
}
