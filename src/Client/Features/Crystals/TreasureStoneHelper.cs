namespace Sixfold;

/// <summary>Crystals: where there is room for them, and what they give.</summary>
[ForScripts]
public static class TreasureStoneHelper
{
    /// <summary>Set by scripts: gets a treasure's crystals as JSON text; the table it returns is added.</summary>
    [FromScripts("treasurestonehelper.calculatetreasurestone")] public static ScriptFunction? onCalculatetreasurestone;

    static GlobalModel Player => ModelManager.GetModel<GlobalModel>();

    /// <summary>How many places for crystals a treasure has opened by its refinement.</summary>
    public static int openCount(TreasureValue treasure) => new TreasureCalculator(XmlModel.GetInstance()).OpenSockets(treasure);

    public static int openCount(int tid) => Player.GetTreasureByTID(tid) is { } treasure ? openCount(treasure) : 0;

    /// <summary>Whether a place is open and empty.</summary>
    public static bool HasRoom(TreasureValue treasure) => (treasure.listStone?.Count ?? 0) < openCount(treasure);

    /// <summary>Whether the player could set a crystal into it now.</summary>
    public static bool IsWaiting(TreasureValue treasure) =>
        ModuleGate.IsReached(ModuleName.TreasureStone, isOpenWithout: false) && Player.isHasLeisureTreasureStone() && HasRoom(treasure);

    /// <summary>As tables write it, rates in thousandths.</summary>
    public static Dictionary<int, float> CalculateAttribute(List<TreasureStoneValue> crystals)
    {
        var sum = new Dictionary<int, float>();
        foreach (var crystal in crystals)
            foreach (var item in TableText.Rows(XmlModel.Get<XmlItemTreasureGem>(crystal.item_id)?.add_attribute))
                if (item is [var attribute, var value, ..])
                    sum.Raise((int)attribute, (float)value);
        AttributeScripts.Instance.Add(onCalculatetreasurestone, Json.Write(crystals), sum);
        return sum;
    }
}
