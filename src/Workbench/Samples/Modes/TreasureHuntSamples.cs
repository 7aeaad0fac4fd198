/*
 * Drives the client to the treasure hunt's screens, mostly by the steps a player would take. Alone
 * spends a map from the bag and waits until the hunt is live, and every other sample here reaches
 * it, directly or through another sample. Changes made through Do land on the server's player, so
 * the client has to ask again before it shows them.
 */
using Sixfold.LocalServer.Features;

namespace Sixfold.Workbench.Samples;

/// <summary>A party of treasure hunters.</summary>
static class TreasureHuntSamples
{
    const int Map = 12403;

    [Sample("TreasureMap/TreasureMapModule", "alone")]
    static void Alone(ClientHost host)
    {
        host.Enter();
        _ = host.ModulePlace;
        host.Do(static player => player.Add(ResourceType.DirectBid, Map, 1));
        ModelManager.GetModel<BagModel>().DoUseTreasureMap(Map);
        host.RunUntil(static () => ModuleManager.Current.Live()?.Name == ModuleName.TreasureMap);
        host.Run(1);
    }

    [Sample("TreasureMap/TreasureMapModule")]
    static void Together(ClientHost host)
    {
        Alone(host);
        // People[3] is the fourth person, so the world needs at least four; the DoCheck after it
        // fetches the new companion.
        host.Do(static player => player.Part<TreasureHunts.State>().Companion = player.World.People[3].Id);
        ModelManager.GetModel<TreasureMapModel>().DoCheck(0);
        host.Run(1);
    }

    [Sample("TreasureMap/TreasureMapModule", "as a guest")]
    static void Guest(ClientHost host)
    {
        Together(host);
        // Set on the client's model only; the server's player is left as Together made it.
        ModelManager.GetModel<TreasureMapModel>().IsCaptain = false;
        ModelManager.GetModel<TreasureMapModel>().DoCheck(0);
        host.Run(1);
    }

    [Sample("TreasureMap/TreasureMapDescription")]
    static void Guards(ClientHost host)
    {
        Alone(host);
        host.Tap("Modules/TreasureMap/Top/Guards");
        host.Run(0.5f);
    }

    [Sample("TreasureMap/TreasureMapInvite", "guild")]
    static void Mates(ClientHost host)
    {
        host.Enter();
        host.Do(static player =>
        {
            // Index 1 is the second guild, so a world with one guild would throw here.
            Guilds.Join(player.World, Guilds.All(player.World)[1], player.Id);
            player.Part<PearlGrab.Today>().Called.Add(Guilds.Own(player).Members[0].Id);
        });
        Friends(host);
        host.Tap("TreasureMapInvite(Clone)/ToggleFamily");
        host.Run(1);
    }

    [Sample("TreasureMap/TreasureMapInvite")]
    [Sample("TreasureMap/TreasureMapFriendRender")]
    static void Friends(ClientHost host)
    {
        host.WaitUntil("20:00");
        Alone(host);
        host.Tap("Modules/TreasureMap/Center/Invite");
        host.Run(1);
    }
}
