/*
 * Keeps the player's stones and prepares their attributes for display. Records are added, updated
 * and removed by etid, while item_id leads to the template in XmlFushi. FormatStoneWashAddBuyOne
 * runs on each added stone through the constructor's Added hook and at the end of each update, so
 * both ways lead to the same layout.
 */
namespace Sixfold;

public sealed partial class GlobalModel
{
    readonly Belongings<StoneValue> mStones = new()
    {
        Key = item => item.etid,
        Empty = item => item.num = 0,
    };

    public List<StoneValue> Stones => mStones.Items;

    public StoneValue? GetStoneByTID(int etid) => mStones.Find(etid);

    public void AddStone(StoneValue? item) => mStones.Add(item);

    public void RemoveStone(int etid) => mStones.Remove(etid);

    public void RemoveStone(StoneValue? item) => mStones.Remove(item);

    /// <summary>
    /// Copies into the stored record, so that references held by screens stay valid. Returns null
    /// for an unknown etid, on which OnItem relies to add the stone.
    /// </summary>
    public StoneValue? UpdateStone(StoneValue pushed) => mStones.Update(pushed.etid, stored =>
    {
        stored.item_id = pushed.item_id;
        stored.level = pushed.level;
        stored.is_can = pushed.is_can;
        stored.num = pushed.num;
        stored.suit = pushed.suit;
        stored.wash_add = pushed.wash_add;
        stored.exp = pushed.exp;
        stored.stone_wash_data = pushed.stone_wash_data;
        stored.stone_add_data = pushed.stone_add_data;
        stored.property_add = pushed.property_add;
        // Has to come last, because it works on the level and attributes just copied.
        FormatStoneWashAddBuyOne(stored);
    });

    /// <summary>Builds what is shown of a stone: its main attribute for its level, and its other attributes each on its line.</summary>
    public void FormatStoneWashAddBuyOne(StoneValue stone)
    {
        stone.property_add?.Raise(stone.level);
        stone.wash_add = stone.property_add is { } main ? [main] : [];
        var lines = new StoneAddWashValue?[4];
        foreach (var attribute in stone.stone_add_data ?? [])
            if (attribute is { line: >= 1 and <= 4 })
                lines[attribute.line - 1] = attribute;
        stone.stone_add_data = lines;
    }

    public static void LuaUpdateStone(byte[] stoneBuffer)
    {
        // An unreadable buffer gives null and changes nothing.
        if (Decode<StoneValue>(stoneBuffer) is { } stone)
            ModelManager.GetModel<GlobalModel>().UpdateStone(stone);
    }

    /// <summary>Of one hero's slot; 0 is the bag.</summary>
    public List<StoneValue> GetStoneByHPos(int hpos) => Stones.FindAll(item => item.suit == hpos);

    public List<StoneValue> GetStoneAllSuit() => Stones.FindAll(item => item.suit > 0);

    /// <summary>
    /// A stone without a template row matches no type.
    /// </summary>
    public List<StoneValue> GetStoneByMinorType(int minorType) => Stones.FindAll(item => XmlModel.Get<XmlFushi>(item.item_id)?.minor_type == minorType);
}
