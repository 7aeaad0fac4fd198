/*
 * Opens the popup that suits a treasure, a fragment or a crystal, with one Tell for each kind.
 */
namespace Sixfold;

/// <summary>Treasures and crystals that were tapped among other goods.</summary>
static class TreasureGoods
{
    [TellsAbout]
    static void Tell(TreasureValue treasure) => TreasurePopup.Show(treasure, TreasurePopup.Confirm, null);

    [TellsAbout]
    static void Tell(TreasureFragmentValue fragment)
    {
        // A fragment is told about as the treasure its row names; without a row nothing opens.
        if (XmlModel.Get<XmlItemTreasureFragment>(fragment.item_id) is { } row)
            Tell(new TreasureValue { item_id = row.treasure_id, num = 1 });
    }

    [TellsAbout]
    static void Tell(TreasureStoneValue crystal) => TreasureStonePopup.Show(crystal, true, null);
}
