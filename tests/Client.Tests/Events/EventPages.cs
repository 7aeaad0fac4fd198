using Sixfold.LocalServer;
using Sixfold.LocalServer.Features;
using Sixfold.Workbench;

namespace Sixfold.Tests;

static class EventPages
{
    /// <summary>Opens an event's page as a button of the city does. One that doesn't run begins today.</summary>
    public static SceneObject OpenEvent(this ClientHost host, int id, string module)
    {
        host.See(player => Calendar.IsRunning(player.World, id) ? "" : Calendar.Call(player.World, id));
        var hub = ModelManager.GetModel<MoreActivityModel>();
        (hub.defaultModule, hub.defaultId) = (module, id);
        host.OpenModule(ModuleName.MoreActivity);
        var path = $"Modules/MoreActivity/{module}";
        host.RunUntil(() => host.Root.Find(path) is not null);
        host.Run(1);
        return host.Find(path);
    }

    /// <summary>The rows that are shown, by their data.</summary>
    public static List<(T Data, SceneObject Row)> Rows<T>(this SceneObject page) =>
        [.. page.Find("ScrollView/ListContent")!.GetBelow<UIItemRenderer>().Where(static row => row.Data is T).Select(static row => ((T)row.Data!, row.Object))];

    public static long Count(int item) => ModelManager.GetModel<GlobalModel>().GetDirectByID(item)?.num ?? 0;
}
