/*
 * Shows treasures in popups and in the views of the promotion window. Samples about the player's
 * own treasure enter the game and read Worn, while Refined and Upgraded only load the tables and
 * pass values made on the spot. Show is the shared way into the promotion window, and Feed goes on
 * from where Strengthen stops. Upgrade first changes the treasure through the player's record and
 * waits for the client to see it.
 */
using Sixfold.LocalServer;

namespace Sixfold.Workbench.Samples;

/// <summary>What is told about treasures, and where they grow.</summary>
static class Treasures
{
    static GlobalModel Player => ModelManager.GetModel<GlobalModel>();

    /// <summary>
    /// Looked up anew at each use, so a wait on it sees updates. The first element is taken, so the
    /// position must hold at least one treasure.
    /// </summary>
    static TreasureValue Worn => Player.GetTreasuresByHPos(1)[0];

    [Sample("Controls/TreasureUnionPopup", "worn")]
    static void Told(ClientHost host)
    {
        host.Enter();
        // Crystals come last.
        host.Run(0.5f);
        TreasurePopup.Show(Worn, TreasurePopup.ALL, null);
    }

    [Sample("Controls/TreasureUnionPopup", "nobody's")]
    static void Nobodys(ClientHost host)
    {
        host.Enter();
        TreasurePopup.Show(new TreasureValue { item_id = 31005, num = 1 }, TreasurePopup.ALL, null);
    }

    [Sample("Controls/TreasureBasePopup")]
    static void Food(ClientHost host)
    {
        host.Enter();
        TreasurePopup.Show(new TreasureValue { item_id = 33003, num = 1 }, TreasurePopup.Normal, null);
    }

    [Sample("Equip/TreasureStrengthenView")]
    static void Strengthen(ClientHost host)
    {
        Show(host, EquipPromoteType.TreasureStrengthen);
        host.Tap("EquipPromotePopup(Clone)/TreasureStrengthenView/Border/Bottom/AutoAdd");
        host.Run(0.5f);
    }

    [Sample("Equip/TreasureStrengthenView", "being fed")]
    static void Feed(ClientHost host)
    {
        // Strengthen has already tapped AutoAdd; the tap below is followed by no run, so the
        // feeding is caught at its start.
        Strengthen(host);
        host.Tap("EquipPromotePopup(Clone)/TreasureStrengthenView/Border/Bottom/Strengthen");
    }

    [Sample("Equip/TreasureRefineView")]
    static void Refine(ClientHost host) => Show(host, EquipPromoteType.TreasureRefine);

    [Sample("Equip/TreasureUpgradeView")]
    static void Upgrade(ClientHost host)
    {
        host.Enter();
        host.Do(static player =>
        {
            player.Add("6,12074,80|3,31005,1");
            // The record is found by etid, which stays the same, because item_id is about to be
            // overwritten.
            var treasure = player.Own<TreasureValue>(Worn.etid);
            (treasure.item_id, treasure.level, treasure.evolve_lv, treasure.evolve_exp) = (31005, 30, 5, 10);
            // Telling comes after all four fields are set, so the client gets them together.
            player.Tell(treasure);
        });
        // Without this wait the view could open on the treasure as it was before the change.
        host.WaitFor(static () => Worn.item_id == 31005);
        Show(host, EquipPromoteType.TreasureUpgrade);
    }

    [Sample("Controls/TreasureRefineSuccPopup")]
    static void Refined(ClientHost host)
    {
        host.LoadTables();
        TreasureRefineSuccPopup.Show(new TreasureValue { item_id = 31005, num = 1, level = 20, refine = 3 });
        host.Run(1);
    }

    [Sample("Bag/TreasureUpgradeEffectPopup")]
    static void Upgraded(ClientHost host)
    {
        host.LoadTables();
        // The first value is the state before, the second the state after: evolve_lv goes from 2
        // to 3.
        TreasureUpgradeEffectPopup.Show(new TreasureValue { item_id = 31005, evolve_lv = 2, evolve_exp = 10 }, new TreasureValue { item_id = 31005, evolve_lv = 3 }, null, host.Root);
        host.Run(4);
    }

    /// <summary>
    /// Enters by itself, so callers need not. Half a second passes after opening, which gives the
    /// window time to be there before Strengthen taps inside it.
    /// </summary>
    static void Show(ClientHost host, EquipPromoteType type)
    {
        host.Enter();
        EquipPromotePopup.Show(type, Worn, null, null, 0);
        host.Run(0.5f);
    }
}
