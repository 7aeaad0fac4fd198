/*
 * Shows two screens for the guild's gods, and two list rows on their own. The first screen is
 * reached by its button among the guild's activities: Called prepares pearls and hour for it, and
 * Tap goes on to one of its buttons. The second is opened by name, and ByHand, Coming, Fought and
 * Over form a chain in which each runs the one before. Row needs only the tables and a template.
 */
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
        host.Do(static player =>
        {
            // Pearls belong to a guild and not to the player, so all guilds get them and his own
            // is surely among them.
            foreach (var guild in Guilds.All(player.World))
                (guild.Pearls[99913], guild.Pearls[99915]) = (14, 12);
        });
        // To an hour after they were called.
        host.Clock.Advance(TimeSpan.FromHours((24 + 16.25 - host.Clock.GetLocalNow().TimeOfDay.TotalHours) % 24));
        // The clock now stands at 16:15 and has only gone forward, as the way there is taken
        // modulo 24 hours. From 10:00 it moves 6.25 hours; from 20:00 it moves 20.25 and lands on
        // the next day.
        host.Run(2);
        Open(host);
    }

    [Sample("NewDragonBossBattle/NewDragonBossBattleModule", "none is there")]
    static void None(ClientHost host)
    {
        GuildScreen.Activities(host);
        Open(host);
    }

    /// <summary>The other screen, which only scripts open.</summary>
    [Sample("DragonBossBattle/DragonBossBattleModule", "to be called")]
    static void ByHand(ClientHost host)
    {
        GuildScreen.Activities(host);
        host.Do(static player =>
        {
            foreach (var guild in Guilds.All(player.World))
                guild.Pearls[99913] = 14;
        });
        host.OpenModule("DragonBossBattle");
        host.Run(2);
    }

    [Sample("DragonBossBattle/DragonBossBattleModule", "coming")]
    static void Coming(ClientHost host)
    {
        ByHand(host);
        host.Tap("Modules/DragonBossBattle/Kinds/Call");
        host.Run(1);
        // The call asks for a confirmation first. The wait after it ends as soon as the body is
        // shown, so this sample catches the arrival, and Fought adds two seconds to it.
        host.Tap(host.Root.GetBelow<Alert>(false)[0].yesButton!);
        host.RunUntil(() => host.Root.Find("Modules/DragonBossBattle/Boss/Body") is { IsShown: true });
    }

    [Sample("DragonBossBattle/DragonBossBattleModule", "called")]
    static void Fought(ClientHost host)
    {
        Coming(host);
        host.Run(2);
    }

    [Sample("DragonBossBattle/DragonBossBattleModule", "fallen")]
    static void Over(ClientHost host)
    {
        Fought(host);
        // No fight is played to its end: the server pushes a message with hurt_hp and the reward,
        // and the screen shows what follows from it.
        host.Do(static player => player.Push(100, 117, new { hurt_hp = 11424600, reward = ResourceValue.ParseAll("6,12062,4|6,12137,3|9,99902,50") }));
        host.Run(2);
    }

    [Sample("DragonBossBattle/DragonBossBattleRewardItemRenderer")]
    static void Kind(ClientHost host) => Row(host, "DragonBossBattleRewardItemRenderer", static () => XmlModel.GetAll<XmlBoss>().First());

    [Sample("DragonBossBattle/DragonBossBattleLabelItemRenderer")]
    static void Exchange(ClientHost host) => Row(host, "DragonBossBattleLabelItemRenderer", static () => new ASObject { ["need"] = 15000, ["damger"] = "6,12062,1" });

    /// <summary>
    /// The data comes as a function because it may read the tables, as Kind does with XmlBoss. It
    /// is called only after LoadTables, while a plain argument would be worked out before.
    /// </summary>
    static void Row(ClientHost host, string template, Func<object> data)
    {
        host.LoadTables();
        host.Put("DragonBossBattle/" + template).Get<UIItemRenderer>()!.Data = data();
    }

    static void Open(ClientHost host)
    {
        // Takes the third activity button that is found, so this depends on their order on the
        // guild's screen.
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
