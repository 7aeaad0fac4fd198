/*
 * Sets up scenes of the crystal module, its wheel and store, and the popups that belong to them.
 * Open shows the module, and what it shows depends on model state set beforehand: Stand selects a
 * treasure, Wheel sets OpenType. The wheel scenes form a chain from Wheel through ChoosingForWheel
 * and Batch to Turning, each adding one step. The popup scenes at the end need only the tables and
 * make their own data.
 */
using Sixfold.LocalServer;

namespace Sixfold.Workbench.Samples;

/// <summary>Crystals, the wheel and their store.</summary>
static class Crystals
{
    static GlobalModel Player => ModelManager.GetModel<GlobalModel>();

    static TreasureStoneModel Model => ModelManager.GetModel<TreasureStoneModel>();

    [Sample("TreasureStone/TreasureStoneModule", "empty")]
    static void Empty(ClientHost host) => Open(host);

    [Sample("TreasureStone/TreasureStoneModule", "a treasure on the stand")]
    static void Stand(ClientHost host)
    {
        host.Enter();
        // Takes the first treasure at position 1, so the player must have one there.
        var etid = Player.GetTreasuresByHPos(1)[0].etid;
        host.Do(player =>
        {
            // Works on the server's own object, found by the etid that the client knows.
            var treasure = player.Own<TreasureValue>(etid);
            // Raises refine to 6 but never lowers it: 2 becomes 6, and 9 stays 9.
            treasure.refine = Math.Max(treasure.refine, 6);
            player.Tell(treasure);
            // An hpos of 0 marks a crystal that is in no treasure; First throws if there is none.
            var crystal = player.Things.TreasureStones.First(static stone => stone.hpos == 0);
            // A placed crystal holds the treasure's etid in hpos. If this treasure already has a
            // crystal, the free one is left alone.
            if (!player.Things.TreasureStones.Exists(stone => stone.hpos == etid))
                (crystal.hpos, crystal.position) = (etid, 1);
            player.Tell(crystal);
        });
        // The crystal reaches the client by message, so the scene waits until the client's list
        // has one for this treasure. The selection below is then made from up-to-date data, and
        // before the module opens.
        host.WaitFor(() => Player.TreasureStones.Exists(stone => stone.hpos == etid));
        (Model.SelectedTreasure, Model.IsSelectedTreasure) = (Player.GetTreasureByTID(etid), true);
        Open(host);
    }

    [Sample("TreasureStone/TreasureStoneModule", "choosing a treasure")]
    static void Choosing(ClientHost host)
    {
        Open(host);
        host.Tap("Modules/TreasureStone/Center/Treasure");
        host.Run(0.5f);
    }

    [Sample("TreasureStone/TreasureStoneModule", "choosing a crystal")]
    static void ChoosingCrystal(ClientHost host)
    {
        Stand(host);
        // Stand has put a treasure on the stand, so the grid has places to tap; this is the second
        // child.
        host.Tap(host.Find("Modules/TreasureStone/Bottom/Grid").Children[1]);
        host.Run(0.5f);
    }

    [Sample("TreasureStone/TreasureStoneGamble", "empty")]
    static void Wheel(ClientHost host)
    {
        host.Enter();
        // Set before the module is opened, so that it starts on the wheel instead of the stand.
        Model.OpenType = 1;
        Open(host);
    }

    [Sample("TreasureStone/TreasureStoneGamble", "choosing")]
    static void ChoosingForWheel(ClientHost host)
    {
        Wheel(host);
        host.Tap("Modules/TreasureStone/TreasureStoneGamble(Clone)/Center/LuckPlate/RollPlate");
        host.Run(0.5f);
    }

    [Sample("TreasureStone/TreasureStoneGamble", "a batch")]
    static void Batch(ClientHost host)
    {
        // Starts with the choice for the wheel already open, then confirms the batch popup without
        // changing what it offers.
        ChoosingForWheel(host);
        host.Tap("Modules/TreasureStone/TreasureStoneGamble(Clone)/Batch/Button");
        host.Run(0.5f);
        host.Tap("TreasureStoneGambleSelectedPopup(Clone)/Confirm");
        host.Run(0.5f);
    }

    [Sample("TreasureStone/TreasureStoneGamble", "turning")]
    static void Turning(ClientHost host)
    {
        Batch(host);
        // Nothing runs after the tap, so the wheel is only just starting when the scene is handed
        // over.
        host.Tap("Modules/TreasureStone/TreasureStoneGamble(Clone)/Center/Start");
    }

    [Sample("TreasureStone/TreasureStoneStore")]
    static void Store(ClientHost host)
    {
        // The store is reached from the wheel's top bar, so the wheel has to be open first.
        Wheel(host);
        host.Tap("Modules/TreasureStone/TreasureStoneGamble(Clone)/Top/Stone");
        host.Run(0.5f);
    }

    [Sample("TreasureStone/TreasureStonePopup")]
    static void One(ClientHost host)
    {
        // Loading the tables is enough here, as the popup gets a crystal made on the spot instead
        // of one the player owns.
        host.LoadTables();
        TreasureStonePopup.Show(new TreasureStoneValue { item_id = 16024, num = 1 }, false, null);
    }

    [Sample("TreasureStone/TreasureStoneGambleSelectedPopup")]
    static void Stars(ClientHost host)
    {
        host.LoadTables();
        TreasureStoneGambleSelectedPopup.Show(2, null);
    }

    [Sample("TreasureStone/TreasureStoneGambleBatchRewardPopup")]
    static void BatchResult(ClientHost host)
    {
        host.LoadTables();
        // Eight numbers, one of them zero, so the popup is also seen with an empty entry.
        TreasureStoneGambleBatchRewardPopup.Show(new GemGlabelBatchResultValue { listvo = [3, 4, 2, 1, 0, 2, 1, 7] });
    }

    [Sample("TreasureStone/TreasureStoneRewardPopup")]
    static void Packs(ClientHost host)
    {
        host.LoadTables();
        TreasureStoneRewardPopup.Show([new ResourceValue { bid = ResourceType.DirectBid, id = 12313, num = 1 }], null, "[ffd800]恭喜你获得结晶礼包！是否打开？");
    }

    static void Open(ClientHost host)
    {
        host.OpenModule(ModuleName.TreasureStone);
        host.Run(1);
    }
}
