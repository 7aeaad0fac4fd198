/*
 * Stages limited-time offers where they can appear: in popups, in the tower and in the dungeon.
 * Some samples write the offer into the player's server-side state, others hand a ready-made value
 * straight to the component that draws it. Both night fair samples go through Fair, which needs
 * the fair to be open before an offer can be selected.
 */
using Sixfold.LocalServer.Features;

namespace Sixfold.Workbench.Samples;

static class Offers
{
    [Sample("LockDemonTower/GoldBuyWin")]
    static void Attempt(ClientHost host)
    {
        host.LoadTables();
        GoldBuyWin.Show(new VipPreBuyData { type = 5, gold = 50, has_buy = 1, vip_lv = 4, max_buy = 2 }, Alert.YES | Alert.NO, null, null);
    }

    [Sample("Controls/LimitShopPopup")]
    static void Limited(ClientHost host)
    {
        host.Enter();
        // The offer is stored under key 1, the same number the popup is shown with below, and ends
        // 1799 after the world's present time.
        host.Do(static player => player.Part<VictoryOffers.State>().Offers[1] = new VictoryOffers.Offer { Goods = 6, Until = player.World.Now + 1799 });
        LimitShopPopup.Show(1, null, false);
    }

    [Sample("LockDemonTower/LockDemonTowerModule", "an offer")]
    static void Tower(ClientHost host)
    {
        host.Enter();
        host.OpenModule("LockDemonTower");
        host.Run(1);
        host.Find("Modules/LockDemonTower/LimitShopGoods").Get<UILimitShopGoods>()!.Data = new LimitShopValue { type = 1, buyid = 2, coldtime = 1799 };
    }

    [Sample("Dungeon/DungeonModule", "an offer")]
    static void Elite(ClientHost host)
    {
        host.Enter();
        host.OpenModule("Dungeon");
        host.Run(1);
        host.Find("Modules/Dungeon/TabElite").Get<Toggle>()!.IsOn = true;
        // The elite tab is switched on and given time to settle before the offer beside its count
        // panel is looked up and filled.
        host.Run(1);
        host.Find("Modules/Dungeon/CountPanel/LimitShopGoods").Get<UILimitShopGoods>()!.Data = new LimitShopValue { type = 2, buyid = 9, coldtime = 1799 };
    }

    [Sample("Popup/NightFairPopup", "sale")]
    static void Sale(ClientHost host) => Fair(host, new GuaJiShopValue { bid = 6, id = 12130, num = 1, gold = 280, discount = 700, choosetype = 1 });

    [Sample("Popup/NightFairPopup", "gift")]
    static void Gift(ClientHost host) => Fair(host, new GuaJiShopValue { bid = 9, id = 99901, num = 8000, gold = 160_000, choosetype = 3 });

    static void Fair(ClientHost host, GuaJiShopValue offer)
    {
        host.Enter();
        var fair = ModelManager.GetModel<NightFairModel>();
        fair.DoOpen();
        // The popup is shown only once the model has a time above zero, which opening the fair
        // does not give at once.
        host.RunUntil(() => fair.Time > 0);
        NightFairPopup.Show();
        host.Run(1);
        // The selection reaches only those already observing the model, so it comes after the
        // popup has been shown and has run for a while.
        fair.NotifyAnObserver("Select", new OpenGuaJiShopValue { shopList = offer, ctime = 3599, fnum = 8 });
    }
}
