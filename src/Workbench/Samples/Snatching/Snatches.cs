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
}
