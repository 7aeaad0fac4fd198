/*
 * Shows the orchard's trees to a visitor, an owner and somebody who has been robbed. Samples
 * prepare the world on the server first, with Take giving the player a tree and Later moving the
 * clock, and then call this class's own Open. Inspect chooses a tree by a predicate and asks the
 * client's model for its details.
 */
using Sixfold.LocalServer.Features;

namespace Sixfold.Workbench.Samples;

/// <summary>The orchard on an evening, with people at their trees.</summary>
static class Trees
{
    const string Screen = "Modules/Factory/";

    [Sample("Factory/FactoryModule")]
    static void Visit(ClientHost host)
    {
        host.Enter();
        // Somebody has been here before.
        host.Do(static player => Orchard.Trees(player.World));
        host.Server.World.Later(TimeSpan.FromHours(15));
        Open(host);
    }

    [Sample("Factory/FactoryModule", "with a tree")]
    static void Own(ClientHost host)
    {
        host.Enter();
        Take(host, 10);
        Open(host);
    }

    [Sample("Factory/FactoryModule", "reports")]
    static void Reports(ClientHost host)
    {
        host.Enter();
        Take(host, 0);
        // Each round lets a day pass and then calls Take, which gives a new tree only if the last
        // one is gone. The player can thus lose several trees, and each loss can leave a report.
        for (var day = 0; day < 4; day++)
        {
            host.Server.World.Later(TimeSpan.FromDays(1));
            Take(host, 0);
        }

        host.Do(static player => player.Part<Robbery.State>().Basket = null);
        Open(host);
        host.Tap(Screen + "Top/Tab/Reports");
        host.Run(1);
    }

    [Sample("Factory/FactoryDetailPopup", "free")]
    static void Free(ClientHost host) => Inspect(host, static tree => tree.Holder == 0);

    [Sample("Factory/FactoryDetailPopup", "somebody's")]
    static void Taken(ClientHost host) => Inspect(host, static tree => tree.Holder != 0);

    [Sample("Factory/FactoryDetailPopup", "own")]
    static void Mine(ClientHost host)
    {
        host.Enter();
        Take(host, 10);
        Open(host);
        host.Tap(Screen + "Top/MyFactory/FactoryMyItemRender");
        host.Run(1);
    }

    static void Inspect(ClientHost host, Predicate<Tree> isMeant)
    {
        Visit(host);
        // The place is read on the server. If no tree matches, default gives 0, 0, 0 and the check
        // below asks for that place.
        var place = host.See(player => Orchard.Trees(player.World).Find(isMeant) is { } tree ? (tree.Region, tree.Page, tree.Place) : default);
        ModelManager.GetModel<FactoryModel>().DoCheckFactoryInfo(place.Item1, place.Item2, place.Item3);
        host.Run(1);
    }

    /// <summary>Hours ago, unless the player has one already.</summary>
    static void Take(ClientHost host, int hours) => host.Do(player =>
    {
        var world = player.World;
        // One tree at a time: a second call changes nothing, not even the hours of the tree
        // already held.
        if (Orchard.HeldBy(world, player.Id) is not null)
            return;
        // First throws if region 1 has no tree of kind 4.
        var tree = Orchard.Trees(world).First(static tree => tree is { Region: 1, Kind: 4 });
        Orchard.Take(world, tree, player.Id);
        // Since counts in seconds, so 10 hours move it back by 36000, and 0 leaves the tree taken
        // just now.
        tree.Since -= hours * 60 * 60;
    });

    static void Open(ClientHost host)
    {
        host.OpenModule(ModuleName.Factory);
        host.Run(1);
        // Somebody has come for the tree, and the furnace is cold.
        FactoryRewardPopup.Hide();
        // Hidden after a second's run, because a popup that has not come up yet could not be put
        // away.
        FactoryStartWorkPopup.Hide();
        host.Run(1);
    }
}
