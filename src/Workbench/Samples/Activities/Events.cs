/*
 * Shows the hub of events as it opens by itself, or on the page of one event. For the latter, Open
 * enters the game, has the server begin the event and names the page in the hub's model before the
 * module opens.
 */
using Sixfold.LocalServer.Features;

namespace Sixfold.Workbench.Samples;

/// <summary>The hub of events with its pages.</summary>
static class Events
{
    [Sample("MoreActivity/MoreActivityModule", "today")]
    static void Hub(ClientHost host)
    {
        host.Enter();
        host.OpenModule(ModuleName.MoreActivity);
        host.Run(1);
    }

    [Sample("WelfareActivity/WelfareActivityModule", "the tower")]
    static void Doubling(ClientHost host) => Open(host, 14);

    /// <summary>Lets an event begin today and opens its page.</summary>
    internal static void Open(ClientHost host, int id)
    {
        host.Enter();
        host.Server.World.Do(() => Calendar.Call(host.Server.World, id));
        // The event needs a button in the hub, since the button tells which module its page
        // belongs to; without one this throws.
        var model = ModelManager.GetModel<MoreActivityModel>();
        (model.defaultModule, model.defaultId) = (EventButtons.Make().Find(button => button.id == id)!.moduleName, id);
        host.OpenModule(ModuleName.MoreActivity);
        host.Run(1);
    }
}
