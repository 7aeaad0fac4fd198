/*
 * Opens the orchard's tabs and popups for its shop, small trees, rankings and rewards. Open is the
 * shared way in, used by the furnace samples too, and expects a player who has already entered.
 * Press prepares a grower with a harvest and a reputation, then taps the button it is given. The
 * reward samples skip the server and hand made-up values straight to the popup.
 */
using Sixfold.LocalServer.Features;

namespace Sixfold.Workbench.Samples;

/// <summary>The orchard's shop and its people.</summary>
static class Orchards
{
    const string Screen = "Modules/Factory/";

    /// <param name="tab">Its name in the screen's template.</param>
    public static void Open(ClientHost host, string tab)
    {
        host.OpenModule(ModuleName.Factory);
        host.Run(1);
        // Put away before the tap, since the reminder may have come up with the module and would
        // lie over the tabs.
        FactoryStartWorkPopup.Hide();
        host.Tap(Screen + "Top/Tab/" + tab);
        host.Run(1.5f);
    }

    [Sample("Factory/FactoryStoreView")]
    static void Store(ClientHost host)
    {
        host.Enter();
        host.Do(static player => player.Add(MajorType.OrchardCoin, 900));
        Open(host, "Store");
    }

    [Sample("Factory/FactoryStoreView", "cheaper")]
    static void Fair(ClientHost host)
    {
        host.Enter();
        // The clock is moved before Store opens the shop, because the prices depend on the time.
        // Store enters again, so Enter is called twice here.
        host.WaitUntil("Sat 19:00");
        Store(host);
    }

    [Sample("Factory/FactoryDisuseView")]
    static void SmallTrees(ClientHost host)
    {
        host.Enter();
        host.Do(static player => Orchard.Take(player.World, Orchard.SmallOne(player.World, 1), player.Id));
        Open(host, "Trees");
        // The client is told to jump to the last page of region 1, which is read from the server's
        // world because its number is not fixed.
        ModelManager.GetModel<FactoryModel>().NotifyAnObserver(FactoryTypeEvent.JUMP_TO_POSITION_STEP_1, new FactoryTopListValue { region_id = 1, page_id = Orchard.LastPage(host.Server.World, 1), page_pos = 1 });
        host.Run(2);
    }

    [Sample("Factory/FactoryRankPopup")]
    static void Peaches(ClientHost host) => Press(host, "Top/Button/ScoreRank");

    [Sample("Factory/FactoryBattleRankPopup")]
    static void Reputations(ClientHost host) => Press(host, "Top/Button/BattleRank");

    [Sample("Factory/FactoryPublicPraisePopup")]
    static void Praise(ClientHost host) => Press(host, "Top/MyFactory/Check");

    static void Press(ClientHost host, string button)
    {
        host.Enter();
        host.Do(static player =>
        {
            // Called for its effect alone, as the result is dropped; the growers are given their
            // marks after it.
            Orchard.Trees(player.World);
            Growers.Give(player.World, player.Id, new Harvest(10000, 320));
            Growers.Judge(player.World, player.Id, -45);
        });
        // The two days pass after the harvest and the judgement and before the screen opens, so
        // the client loads what the world has become by then.
        host.Server.World.Later(TimeSpan.FromDays(2));
        Open(host, "Trees");
        host.Tap(Screen + button);
        host.Run(1);
    }

    [Sample("Factory/FactoryRewardPopup", "waiting")]
    static void Basket(ClientHost host)
    {
        host.Enter();
        var basket = new FactoryBagValue { silver = 123400, exp = 245, ctime = 52000, sad = "0.3", msg = "柳听雨抢走了您的寿桃树，树下还剩一些收成。" };
        // Here the gains travel inside a bag, while Picked passes a battle value that carries
        // silver and exp itself.
        FactoryRewardPopup.Show(new OpenFactoryInfoListValue { bag = basket }, FactoryRewardPopup.Waiting, null);
    }

    [Sample("Factory/FactoryRewardPopup", "picked")]
    static void Picked(ClientHost host)
    {
        host.Enter();
        FactoryRewardPopup.Show(new OccupFactoryBattleValue { silver = 123400, exp = 245 }, FactoryRewardPopup.Received, null);
    }
}
