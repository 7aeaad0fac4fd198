using Sixfold.LocalServer.Features;

namespace Sixfold.Workbench.Samples;

/// <summary>Gods that the guild calls with its pearls.</summary>
static class CalledGods
{
    const string Place = "Modules/ArmyGroup/NewDragonBossBattle/";

    [Sample("NewDragonBossBattle/NewDragonBossBattleModule")]
    static void Called(ClientHost host)
    {
        GuildScreen.Activities(host);
        host.Server.World.Do(() =>
        {
            foreach (var guild in Guilds.All(host.Server.World))
                (guild.Pearls[99913], guild.Pearls[99915]) = (14, 12);
        });
        // To an hour after they were called.
        host.Clock.Advance(TimeSpan.FromHours((24 + 16.25 - host.Clock.GetLocalNow().TimeOfDay.TotalHours) % 24));
        host.Run(2);
        Open(host);
    }

    [Sample("NewDragonBossBattle/NewDragonBossBattleModule", "none is there")]
    static void None(ClientHost host)
    {
        GuildScreen.Activities(host);
        Open(host);
    }

    static void Open(ClientHost host)
    {
        host.Tap(host.Root.GetBelow<UIArmyActivityBtnItemRenderer>(false)[2].Object.Find("ActivityIcon")!);
        host.Run(2);
    }

    [Sample("NewDragonBossBattle/NewDragonBossBattleModule", "rewards")]
    static void Rewards(ClientHost host) => Tap(host, "God/Reward");

    [Sample("NewDragonBossBattle/NewDragonBossBattleModule", "the hardest blows")]
    static void Best(ClientHost host) => Tap(host, "God/Danger");

    [Sample("NewDragonBossBattle/NewDragonBossBattleModule", "where pearls come from")]
    static void Help(ClientHost host) => Tap(host, "Help");

    static void Tap(ClientHost host, string button)
    {
        Called(host);
        host.Tap(Place + button);
        host.Run(1);
    }
}
