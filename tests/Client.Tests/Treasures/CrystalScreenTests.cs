/*
 * Takes one player through the crystal wheel and the shard store in a single long test, where each
 * part goes on with the crystals and shards the last one left. The server's player is changed with
 * host.Do, and the test then waits until the client's GlobalModel has followed. Reward popups are
 * put away before the next taps. Counts are read just before each step and compared as
 * differences, because the wheel's winnings vary.
 */
using Sixfold.LocalServer;
using Sixfold.Workbench;

namespace Sixfold.Tests;

public sealed class CrystalScreenTests
{
    const string Wheel = "Modules/TreasureStone/TreasureStoneGamble(Clone)/";

    static GlobalModel Store => ModelManager.GetModel<GlobalModel>();

    /// <summary>
    /// No stack at all counts as zero, so the differences below hold before the first pack arrives
    /// too.
    /// </summary>
    static long Packs => Store.GetDirectByID(12311)?.num ?? 0;

    /// <summary>One crystal, then all that are left with its star, and the shards are spent.</summary>
    [Fact]
    public void TheWheelTakesCrystalsAndTheStoreItsShards()
    {
        using var host = new ClientHost();
        host.Enter();
        host.Do(static player =>
        {
            player.User.level = 60;
            player.Add("9,99924,1000|16,16011,30");
        });
        // The 30 crystals join 6 that were there. The first turn takes one, which leaves 35, and
        // 33 of those share its star and go in as the batch.
        host.WaitFor(static () => Store.TreasureStones.Count == 36);
        ModelManager.GetModel<TreasureStoneModel>().OpenType = 1;
        host.OpenModule(ModuleName.TreasureStone);
        host.Run(1);

        host.Tap(Wheel + "Center/LuckPlate/RollPlate");
        host.Run(0.5f);
        host.Tap(host.Find(Wheel + "CommonListPopup/ScrollPanel/ListContent").Children[0].Find("Insert")!);
        host.Tap(Wheel + "Center/Start");
        host.Run(3);
        Assert.Equal(35, Store.TreasureStones.Count);
        RewardPopup.Hide();
        TreasureStoneRewardPopup.Hide();

        host.Tap(Wheel + "Center/LuckPlate/RollPlate");
        host.Run(0.5f);
        host.Tap(Wheel + "Batch/Button");
        host.Run(0.5f);
        host.Tap("TreasureStoneGambleSelectedPopup(Clone)/Confirm");
        host.Run(0.5f);
        Assert.Equal("33", host.Find(Wheel + "Center/LuckPlate/RollPlate/IconRender/Num").Get<Label>()!.Text);
        host.Tap(Wheel + "Center/Start");
        host.Run(3);
        // Checks the star and not a number, since crystals of other stars stay in the bag.
        Assert.DoesNotContain(Store.TreasureStones, static crystal => XmlModel.Get<XmlItemTreasureGem>(crystal.item_id)!.quality == 1);
        host.Tap("TreasureStoneGambleBatchRewardPopup(Clone)/Confirm");

        // A pack that the pointer stops at is opened when the player says so.
        var (before, packs) = (Store.TreasureStones.Count, Packs);
        host.Do(static player => player.Add("6,12311,1"));
        host.WaitFor(() => Packs == packs + 1);
        // The win is announced by hand so that the test doesn't depend on where the wheel stops.
        // The pack must already lie in the server's stock, as opening it really uses it up: Packs
        // falls back to its old count and three crystals arrive.
        ModelManager.GetModel<TreasureStoneModel>().NotifyAnObserver(TreasureStoneEventType.GAMBLE_STONE_SUCCEED,
            new TreasureGambleValue { id = 3, listvo = [new ResourceValue { bid = ResourceType.DirectBid, id = 12311, num = 1 }] });
        host.Run(2);
        host.Tap("TreasureStoneRewardPopup(Clone)/Popup/Confirm");
        host.RunUntil(() => Store.TreasureStones.Count == before + 3);
        host.Run(0.5f);
        Assert.Equal(packs, Packs);
        RewardPopup.Hide();

        host.Run(0.5f);
        host.Tap(Wheel + "Center/LuckPlate/RollPlate");
        host.Run(0.5f);
        var laid = host.Find(Wheel + "CommonListPopup/ScrollPanel/ListContent").Children[0];
        // This is the client's own record, taken from the row. The wait for its position further
        // down relies on the client updating this same object.
        var crystal = (TreasureStoneValue)laid.Get<UIItemRenderer>()!.Data!;
        host.Tap(laid.Find("Insert")!);
        host.Run(0.5f);
        var (shards, crystals) = (ModelManager.GetModel<TreasureStoneModel>().CuilianZhi, Store.TreasureStones.Count);
        host.Tap(Wheel + "Top/Stone");
        host.Run(0.5f);
        host.Tap(host.Find("Modules/TreasureStone/TreasureStoneStore(Clone)/ScrollView/ListContent").Children[0].Find("Exchange")!);
        host.RunUntil(() => Store.TreasureStones.Count == crystals + 3);
        host.Run(0.5f);
        // Three crystals cost 60 shards, so 500 would be shown as 440.
        Assert.Equal($"{shards - 60}", host.Find("Modules/TreasureStone/TreasureStoneStore(Clone)/SubUserInfo/Extra/Label").Get<Label>()!.Text);

        // From here the player may go and set the crystal that lies on the wheel into a treasure.
        RewardPopup.Hide();
        host.Do(player =>
        {
            var set = player.Own<TreasureStoneValue>(crystal.etid);
            (set.hpos, set.position) = (player.Things.Treasures[0].etid, 1);
            player.Tell(set);
        });
        host.WaitFor(() => crystal.position == 1);
        host.Tap("Modules/TreasureStone/TreasureStoneStore(Clone)/Back");
        host.Run(0.5f);
        // A crystal that is set into a treasure is no longer loose, so the wheel must have dropped
        // it when the player returns from the store.
        Assert.False(host.Find(Wheel + "Center/LuckPlate/RollPlate/IconRender").Active);
    }
}
