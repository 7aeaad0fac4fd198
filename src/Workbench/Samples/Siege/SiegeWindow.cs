/*
 * Brings the game to the siege's window at a chosen day and time, and stages that window and the
 * lists and reviews reached from it. Open is the way in for this class and for the samples of the
 * single evenings: it makes the player eligible, moves the time, opens the guild's screen and
 * waits until the window has its data. Go and Review then tap their way on, while Host places a
 * template in the window directly. The order inside Open matters, because the client must know of
 * the guild before its screen is opened.
 */
using Sixfold.LocalServer.Features;

namespace Sixfold.Workbench.Samples;

/// <summary>The week of the siege, from the guild's screen.</summary>
static class SiegeWindow
{
    const string Module = "GroupWar/GroupWarModule";
    const string Place = "Modules/ArmyGroup/GroupWar/";

    /// <summary>On that day of the week, at that time.</summary>
    public static void Open(ClientHost host, string time)
    {
        host.Enter();
        host.Do(static player =>
        {
            var world = player.World;
            // Raises the level to the lowest one admitted and never lowers it: a player already
            // above it keeps his own.
            player.User.level = Math.Max(player.User.level, Siege.LowestLevel);
            // A player who has a guild stays in it, with whatever rank he holds; only one without
            // a guild joins and is made leader. This also lets Open be called twice in one sample.
            if (player.User.family_id != 0)
                return;
            Guilds.Join(world, Guilds.Find(world, "半山茶社")!, player.Id);
            Guilds.Appoint(world, Guilds.Find(world, "半山茶社")!, player.Id, GuildMember.Leader);
        });
        // Guild and level were changed in the world, and the client learns of them later. Going on
        // sooner could open the guild's screen for a user who still seems to have no guild.
        host.RunUntil(static () => GlobalModel.GetUser() is { family_id: > 0, level: >= Siege.LowestLevel });
        host.WaitUntil(time);
        // Set before the module opens, so that the guild's screen starts on the siege.
        ArmyGroupModel.ShowType = 6;
        host.OpenModule(ModuleName.ArmyGroup);
        // What was fought meanwhile takes the server a moment.
        host.RunUntil(() => host.Root.GetBelow<GroupWarController>(false) is [var window] && window.Object.Find<Label>("Bottom/StartTime")!.Text.Length > 0);
        host.Run(1);
        // After so long a time the client may have to connect again.
        host.WaitFor(() => host.Root.GetBelow<ConnectAlert>(false).Count == 0);
    }

    [Sample(Module)]
    static void Evening(ClientHost host) => Open(host, "Thu 12:00");

    [Sample(Module, "signing up")]
    static void Monday(ClientHost host) => Open(host, "Mon 9:00");

    [Sample(Module, "fighting")]
    static void Fighting(ClientHost host) => Open(host, "Wed 20:01");

    [Sample(Module, "over")]
    static void Sunday(ClientHost host) => Open(host, "Sun 12:00");

    [Sample(Module, "rewards")]
    static void Menu(ClientHost host) => Go(host, "Bottom/More/Review");

    [Sample("GroupWar/GroupWarSignList")]
    static void SignedUp(ClientHost host) => Go(host, "Bottom/SignList");

    static void Go(ClientHost host, string button)
    {
        Open(host, "Thu 12:00");
        host.Tap(Place + button);
        host.Run(1);
    }

    [Sample("GroupWar/GroupWarRankRewardReview")]
    static void Ranks(ClientHost host) => Review(host, "Rank");

    [Sample("GroupWar/GroupWarRewardReview")]
    static void Winning(ClientHost host) => Review(host, "Competition");

    static void Review(ClientHost host, string button)
    {
        // These buttons lie below the menu that Menu opens, so it has to be opened first.
        Menu(host);
        host.Tap(Place + "Bottom/More/OtherNavigations/Buttons/" + button);
        host.Run(1);
    }

    /// <summary>
    /// Places a template in the siege's window without tapping through to it, and returns its
    /// component for the caller to fill. The day is set on the model first, so that the component
    /// finds 4 there when it is made.
    /// </summary>
    static T Host<T>(ClientHost host, string template) where T : Component
    {
        Open(host, "Fri 12:00");
        ModelManager.GetModel<GroupWarModel>().Day = 4;
        return host.Root.GetBelow<GroupWarController>(false)[0].Host<T>(template, ModuleName.GroupWar)!;
    }

    [Sample("GroupWar/GroupWarRank")]
    static void People(ClientHost host)
    {
        Host<GroupWarRank>(host, "GroupWarRank");
        host.Run(1);
    }

    [Sample("GroupWar/GroupWarRank", "guilds")]
    static void OfGuilds(ClientHost host)
    {
        People(host);
        host.Tap(Place + "GroupWarRank(Clone)/Family");
        host.Run(1);
    }

    [Sample("GroupWar/GroupWarRecord")]
    static void Records(ClientHost host)
    {
        // The record is moved to the origin of its parent, since it is placed here by itself and
        // not by the screen that would lead to it.
        Host<GroupWarRecord>(host, "GroupWarRecord").Object.Position = default;
        host.Run(2);
    }

    [Sample("GroupWar/GroupWarAddition")]
    static void Bonus(ClientHost host)
    {
        // The bonuses are made up here, so the sample does not depend on what a guild has won: two
        // entries, types 11 and 12, both with value 10.
        Host<GroupWarAddition>(host, "GroupWarAddition").Data = new GroupWarAdditionValue { order_num = 9, listvo = [new() { type = "11", value = "10" }, new() { type = "12", value = "10" }] };
        host.Run(1);
    }
}
