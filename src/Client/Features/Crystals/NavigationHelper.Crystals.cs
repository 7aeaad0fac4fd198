namespace Sixfold;

// Crystals are put into treasures, which lie in the bag.
public static partial class NavigationHelper
{
    /// <summary>The one rule that also takes its mark away: is there a crystal that some treasure has room for?</summary>
    public static void CheckTreasureStone()
    {
        if (!ModuleGate.IsReached(ModuleName.TreasureStone))
            return;
        var hasRoom = Player.isHasLeisureTreasureStone()
            && Player.Treasures.Exists(TreasureStoneHelper.HasRoom);
        City.UpdateFlag(ModuleName.Bag, hasRoom, 0);
        Player.isHasTreasureCanInsert = hasRoom;
    }

    [Hears]
    static void OnTreasureWithRoom(Change<TreasureValue> change) => CheckTreasureStone();

    [Hears]
    static void OnTreasureStone(Change<TreasureStoneValue> change) => CheckTreasureStone();

    [Hears]
    static void OnListed(Listed listed)
    {
        if (listed.List == Player.HandbookAttributes)
            CheckTreasureStone();
    }

    /// <summary>Some buttons of the city stand for several screens; their mark goes out with the last reason for it.</summary>
}
