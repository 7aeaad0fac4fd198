/*
 * Opens the road of the expedition, a half-finished state of it and the information on a guard.
 * Half and Guard both start from Road, which waits for the model's data, since Half reads it at
 * once.
 */
namespace Sixfold.Workbench.Samples;

/// <summary>The road of twelve guards.</summary>
static class Expeditions
{
    const string Place = "Modules/Expedition/";

    static ExpeditionModel Model => ModelManager.GetModel<ExpeditionModel>();

    [Sample("Expedition/ExpeditionModule")]
    static void Road(ClientHost host)
    {
        host.OpenModule(ModuleName.Expedition);
        host.RunUntil(() => Model.Data is not null);
        host.Run(1);
    }

    /// <summary>Four are beaten, two chests still wait.</summary>
    [Sample("Expedition/ExpeditionModule", "half")]
    static void Half(ClientHost host)
    {
        // Only the client's model is changed, not the server. Floors 1 to 4 become beaten and 5
        // open; box is 2 on floors 1 and 2, 1 on floors 3 and 4, and 0 beyond.
        Road(host);
        foreach (var node in Model.Data!.floorinfo)
            (node.is_beat, node.open, node.box) = (node.floor_id < 5 ? 1 : 0, node.floor_id == 5 ? 1 : 0, node.floor_id < 3 ? 2 : node.floor_id < 5 ? 1 : 0);
        Model.NotifyAnObserver(ExpeditionEventType.INIT_SUCCEED);
        host.Find(Place.TrimEnd('/')).Get<ExpeditionController>()!.GoTo(3, isAtOnce: true);
        host.Run(1);
    }

    [Sample("Expedition/ExpeditionUserinfo")]
    static void Guard(ClientHost host)
    {
        Road(host);
        host.Tap(Place + "ScrollView/ExpeditionPart0/ExpeditionNode(Clone)/HeroBody");
        host.Run(1);
    }
}
