/*
 * Stages the treasure snatching screens, from the list of treasures to the results of several
 * attempts. Treasures enters the game and opens the module, and most of the others continue from
 * there by tapping or by calling the model as the screen would. Rivals asks for the players who
 * can be robbed, and Attempts needs that list to have arrived. Guards stands apart: it only loads
 * the tables and fills a single row with made-up data.
 */
namespace Sixfold.Workbench.Samples;

static class Snatches
{
    [Sample("SnatchTreasure/SnatchTreasureModule")]
    static void Treasures(ClientHost host)
    {
        host.Enter();
        host.OpenModule(ModuleName.SnatchTreasure);
        host.Run(2);
    }

    [Sample("SnatchTreasure/SnatchTreasureModule", "piece")]
    static void Piece(ClientHost host)
    {
        Treasures(host);
        host.Tap("Modules/SnatchTreasure/Treasure/TreasureBody/Grid/Body0/frag1");
        host.Run(1);
    }

    [Sample("SnatchTreasure/SnatchTreasureModule", "truce")]
    static void Truce(ClientHost host)
    {
        Treasures(host);
        host.Tap("Modules/SnatchTreasure/Treasure/Top/Shield");
        host.Run(1);
    }

    [Sample("SnatchTreasure/SnatchTreasureEnemyListPopup")]
    static void Rivals(ClientHost host)
    {
        Treasures(host);
        var model = ModelManager.GetModel<SnatchTreasureModel>();
        // Asks for rivals by the third piece of the first treasure. The treasures must have
        // arrived by now, which the two-second run in Treasures allows for.
        model.DoGetIndianaList(model.snatchTreasureValue!.fragment[0].frag[2].item_id);
        host.Run(1);
    }

    /// <summary>With a saint among them, and a place in which nobody stands.</summary>
    [Sample("SnatchTreasure/SnatchTreasureEnemyItemRenderer")]
    static void Guards(ClientHost host)
    {
        host.LoadTables();
        // The row is made directly below the root from the module's assets, so neither a login nor
        // an open module is needed. Its hero text has six entries between commas, of which the
        // third is empty and the fifth is 0.
        AssetManager.Instace.LoadAtModule("SnatchTreasureEnemyItemRenderer", ModuleName.SnatchTreasure)!.Make(host.Root).Get<UISnatchTreasureEnemyItemRenderer>()!.Data =
            new SnatchTreasureUserList { name = "听蝉", level = 88, steal_type = 1, steal_chance_desc = "低概率", fn = "不熬夜", hero = "11010,11020,,14019,0,11004" };
    }

    [Sample("SnatchTreasure/SnatchTreasureOneKeySnatchRewardPopup")]
    static void Attempts(ClientHost host)
    {
        Rivals(host);
        var model = ModelManager.GetModel<SnatchTreasureModel>();
        // The last piece the player has none of; Last throws if no piece is missing.
        var missing = model.snatchTreasureValue!.fragment.SelectMany(static treasure => treasure.frag).Last(static piece => piece.num == 0);
        // The opponent is the first user in the list that Rivals requested, so that list must not
        // be empty.
        model.DoSnatchTreasureFive(missing.item_id, 2, model.snatchTreasureIndianaListValue.userlist[0].id);
        host.Run(6);
    }

    [Sample("SnatchTreasure/SnatchTreasureOneKeySnatchRewardPopup", "many")]
    static void ManyAttempts(ClientHost host)
    {
        Treasures(host);
        var model = ModelManager.GetModel<SnatchTreasureModel>();
        // Nine results numbered 1 to 9 are written into the model without a single attempt being
        // made, then announced as a success, so the popup gets a long list whatever the player
        // owns.
        model.snatchTreasureOneKeyRewardList = [.. Enumerable.Range(1, 9).Select(static number => new SnatchTreasureOneKeyRewardItemValue { index = number, silver = 550, getexp = 14 })];
        model.NotifyAnObserver(SnatchTreasureType.ONE_CLICK_SUCCEED, model.snatchTreasureOneKeyRewardList);
        host.Run(8);
    }
}
