/*
 * Takes the orchard's furnace through its states: cold, burning, full and grown. Cold feeds it on
 * the server and opens its tab through Orchards.Open; Burning lights it and moves the world's
 * clock, and the popups that need a lit fire start from Burning. Reminder needs none of this and
 * shows its popup directly after entering.
 */
using Sixfold.LocalServer.Features;

namespace Sixfold.Workbench.Samples;

/// <summary>The orchard's furnace, after some days of harvests.</summary>
static class Furnaces
{
    const string Page = "Modules/Factory/Center/FactoryProcesseView(Clone)/";

    static FactoryModel Model => ModelManager.GetModel<FactoryModel>();

    [Sample("Factory/FactoryProcesseView", "cold")]
    static void Cold(ClientHost host)
    {
        host.Enter();
        host.Do(static player => Furnace.Feed(player, 460));
        Orchards.Open(host, "Furnace");
    }

    [Sample("Factory/FactoryProcesseView")]
    static void Burning(ClientHost host)
    {
        Cold(host);
        host.Tap(Page + "Bottom/Confirm");
        host.Run(1);
        // Five hours pass on the server only, so the work is asked for again to bring the client
        // up to date.
        host.Server.World.Later(TimeSpan.FromHours(5));
        Model.DoOpenFactoryWork(0);
        host.Run(3);
    }

    [Sample("Factory/FactoryProcesseView", "full")]
    static void Full(ClientHost host)
    {
        host.Enter();
        host.Do(static player => Furnace.Feed(player, 1800));
        Orchards.Open(host, "Furnace");
    }

    [Sample("Factory/FactoryStartWorkPopup")]
    static void Reminder(ClientHost host)
    {
        host.Enter();
        FactoryStartWorkPopup.Show(null);
    }

    [Sample("Factory/FactoryAddTimePopup")]
    static void LongerFire(ClientHost host)
    {
        Burning(host);
        // The same button that lit the fire in Burning; pressed while it burns, it brings up the
        // popup for more time.
        host.Tap(Page + "Bottom/Confirm");
        host.Run(1);
    }

    [Sample("Factory/FactoryAddTimePopup", "rests")]
    static void Rests(ClientHost host)
    {
        LongerFire(host);
        host.Tap("FactoryAddTimePopup(Clone)/Bottom/Normal");
        host.Run(3);
    }

    [Sample("Factory/FactoryOTPopup")]
    static void QuickBatch(ClientHost host)
    {
        Burning(host);
        host.Tap(Page + "Center/OT");
        host.Run(1);
    }

    [Sample("Factory/FactoryLevelUpPopup")]
    static void Grown(ClientHost host) => Grow(host, 5);

    [Sample("Factory/FactoryLevelUpPopup", "burst")]
    static void Grows(ClientHost host) => Grow(host, 0);

    /// <summary>
    /// The seconds choose the moment shown: 0 stops at the burst as the popup opens, 5 lets it play
    /// on.
    /// </summary>
    static void Grow(ClientHost host, float seconds)
    {
        Burning(host);
        host.Do(static player => Furnace.Feed(player, 300));
        FactoryLevelUpPopup.Show(null);
        host.Run(seconds);
    }
}
