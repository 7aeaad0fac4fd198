/*
 * Shows the raid for pearls in two ways. Open walks through GuildScreen.Activities to the list of
 * guilds, and Next, Guild, Team and Log tap on from there. Again, Duels and Won skip that walk:
 * they enter the game and give a popup or a window made-up data directly.
 */
using Sixfold.LocalServer.Features;

namespace Sixfold.Workbench.Samples;

/// <summary>Going for other guilds' pearls, from the guild's hall of activities.</summary>
static class PearlRaid
{
    const string Place = "Modules/ArmyGroup/GrabPearl/";

    [Sample("GrabPearl/GrabPearlModule")]
    static void Open(ClientHost host)
    {
        GuildScreen.Activities(host);
        // The raid is reached by the second activity button on show, so the order of those buttons
        // matters here.
        host.Tap(host.Root.GetBelow<UIArmyActivityBtnItemRenderer>(false)[1].Object.Find("ActivityIcon")!);
        // The list is empty until its rows have been made, and Guild takes row 0, so a fixed run
        // alone might be too short.
        host.RunUntil(() => host.Root.GetBelow<UIMountainsItemRenderer>(false).Count > 0);
        host.Run(1);
    }

    [Sample("GrabPearl/GrabPearlModule", "those with few")]
    static void Next(ClientHost host)
    {
        Open(host);
        Tap(host, "NextBtn");
    }

    [Sample("GrabPearl/GrabPearlModule", "a guild")]
    static void Guild(ClientHost host)
    {
        Open(host);
        host.Tap(host.Root.GetBelow<UIMountainsItemRenderer>(false)[0].Object);
        host.Run(1);
    }

    [Sample("GrabPearl/GrabPearlModule", "the team")]
    static void Team(ClientHost host)
    {
        Guild(host);
        Tap(host, "SnatchWin/Snatch");
    }

    [Sample("GrabPearl/GrabPearlModule", "what happened")]
    static void Log(ClientHost host)
    {
        Open(host);
        Tap(host, "SnatchBtn");
    }

    [Sample("GrabPearl/GrabTeamBuyPopup")]
    static void Again(ClientHost host)
    {
        host.Enter();
        // The model's static field is set inside Do, where the player's world is at hand, and read
        // again on the next line, so it must be filled by then.
        host.Do(static player => GrabPearlModel.mine = Member(Town.All(player.World).Last()));
        GrabTeamBuyPopup.Show(GrabPearlModel.mine!);
        host.Run(1);
    }

    [Sample("GrabPearl/GrabPearlFightWin")]
    [Sample("ArmyGroup/ArmyCopyStandingsItemRenderer")]
    static void Duels(ClientHost host)
    {
        host.Enter();
        host.Put("GrabPearl/GrabPearlFightWin").Get<GrabPearlFightWin>()!.Data = Teams.Record(host, 3);
        host.Run(2);
    }

    [Sample("GrabPearl/GrabPearlFightWin", "won")]
    static void Won(ClientHost host)
    {
        host.Enter();
        var raid = Teams.Record(host, 3);
        // Set before the window gets the record, since the window is given its data once.
        raid.win = 1;
        host.Put("GrabPearl/GrabPearlFightWin").Get<GrabPearlFightWin>()!.Data = raid;
    }

    static MyCrewInfoValue Member(Citizen citizen) =>
        new() { user_id = citizen.Id, img_id = citizen.Hero, nick_name = citizen.Name, level = citizen.Level, battle_num = (int)citizen.Power, have_call = true };

    /// <summary>
    /// Like the guild screen's Tap, but one level deeper, under GrabPearl.
    /// </summary>
    static void Tap(ClientHost host, string button)
    {
        host.Tap(Place + button);
        host.Run(1.5f);
    }
}
