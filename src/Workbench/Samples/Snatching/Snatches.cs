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
        model.DoGetIndianaList(model.snatchTreasureValue!.fragment[0].frag[2].item_id);
        host.Run(1);
    }

    [Sample("SnatchTreasure/SnatchTreasureOneKeySnatchRewardPopup")]
    static void Attempts(ClientHost host)
    {
        Rivals(host);
        var model = ModelManager.GetModel<SnatchTreasureModel>();
        var missing = model.snatchTreasureValue!.fragment.SelectMany(static treasure => treasure.frag).Last(static piece => piece.num == 0);
        model.DoSnatchTreasureFive(missing.item_id, 2, model.snatchTreasureIndianaListValue.userlist[0].id);
        host.Run(6);
    }

    [Sample("SnatchTreasure/SnatchTreasureOneKeySnatchRewardPopup", "many")]
    static void ManyAttempts(ClientHost host)
    {
        Treasures(host);
        var model = ModelManager.GetModel<SnatchTreasureModel>();
        model.snatchTreasureOneKeyRewardList = [.. Enumerable.Range(1, 9).Select(static number => new SnatchTreasureOneKeyRewardItemValue { index = number, silver = 550, getexp = 14 })];
        model.NotifyAnObserver(SnatchTreasureType.ONE_CLICK_SUCCEED, model.snatchTreasureOneKeyRewardList);
        host.Run(8);
    }
}
