/*
 * Stages the weekly tournament: its days, its views, its guesses and its brackets. Open makes the
 * player eligible, moves the world to a day and time and opens the module; Press adds one tap, and
 * most samples are one of these two with other arguments. The deeper ones continue from a view
 * that is already open. Where a result would depend on fights or bets, they write it into the
 * player's server-side state and then have the client ask again or wait for the next stage.
 */
using Sixfold.LocalServer.Features;

namespace Sixfold.Workbench.Samples;

static class TopFights
{
    const string Screen = "Modules/StrongestMatch/";
    const string Cards = Screen + "ScrollView/Grid/StrongestMatch";

    /// <summary>A player who may take part, at some time of the week.</summary>
    static void Open(ClientHost host, string time)
    {
        host.Enter();
        // Level and VIP level are overwritten, whatever they were, and before the time moves on,
        // so the player already qualifies when the new week begins.
        host.Do(static player =>
        {
            var user = player.User;
            (user.level, user.vip_lv) = (60, 8);
        });
        // Going through the start of Monday first means that the given time falls in a week that
        // began after the player qualified, with that week's earlier stages passed on the way.
        host.WaitUntil("Mon 0:00");
        host.WaitUntil(time);
        host.Run(1);
        host.OpenModule(ModuleName.StrongestMatch);
        host.Run(1);
    }

    static void Press(ClientHost host, string time, string path)
    {
        Open(host, time);
        host.Tap(path);
        // A tapped view gets longer than the module did, since it may have to fetch its data
        // before it can be drawn.
        host.Run(2);
    }

    [Sample("StrongestMatch/StrongestMatchModule", "mon")]
    static void Monday(ClientHost host) => Open(host, "Mon 9:00");

    [Sample("StrongestMatch/StrongestMatchModule", "tue")]
    static void Tuesday(ClientHost host) => Open(host, "Tue 9:00");

    [Sample("StrongestMatch/StrongestMatchModule", "wed")]
    static void Wednesday(ClientHost host) => Open(host, "Wed 9:00");

    [Sample("StrongestMatch/StrongestMatchModule", "thu")]
    static void Thursday(ClientHost host) => Open(host, "Thu 21:00");

    [Sample("StrongestMatch/StrongestMatchModule", "fri")]
    static void Friday(ClientHost host) => Open(host, "Fri 9:00");

    [Sample("StrongestMatch/StrongestMatchModule", "sat")]
    static void Saturday(ClientHost host) => Open(host, "Sat 23:40");

    [Sample("StrongestMatch/StrongestMatchModule", "sun")]
    static void Sunday(ClientHost host) => Open(host, "Sun 9:00");

    [Sample("StrongestMatch/StrongestMatchExplainPopup")]
    static void Rules(ClientHost host)
    {
        // The rules need only the tables, neither a player nor a day of the week.
        host.LoadTables();
        StrongestMatchExplainPopup.Show();
    }

    [Sample("StrongestMatch/StrongestMatchTeamFightRewardView")]
    static void Rewards(ClientHost host) => Press(host, "Mon 9:00", Screen + "Top/RewardPreviewBtn");

    [Sample("StrongestMatch/StrongestMatchShowView")]
    static void Champions(ClientHost host) => Press(host, "Mon 9:00", Screen + "Top/StrongestBtn");

    [Sample("StrongestMatch/StrongestMatchRankView")]
    static void Ranking(ClientHost host) => Press(host, "Mon 9:00", Screen + "Top/RankBtn");

    [Sample("StrongestMatch/StrongestMatchTeamFightView", "sat")]
    static void FirstRound(ClientHost host) => Press(host, "Sat 13:00", Cards + "3/Background");

    [Sample("StrongestMatch/StrongestMatchTeamFightView", "sun")]
    static void Final(ClientHost host) => Press(host, "Sun 21:00", Cards + "3/Background");

    [Sample("StrongestMatch/StrongestMatchReportPopup")]
    static void Reports(ClientHost host)
    {
        // The report button belongs to the final's bracket, so that view has to be open at a time
        // when the final can be looked at.
        Final(host);
        host.Tap(Screen + "StrongestMatchTeamFightView(Clone)/Fight8/LineBg/Final/CheckFight");
        host.Run(1);
    }

    [Sample("StrongestMatch/StrongestMatchElitesView")]
    static void Elites(ClientHost host) => Press(host, "Thu 13:00", Cards + "2/Background");

    [Sample("StrongestMatch/StrongestMatchGuessView")]
    static void Guesses(ClientHost host) => Press(host, "Fri 13:00", Cards + "3/Background/Guess");

    [Sample("StrongestMatch/StrongestMatchGuessView", "placed")]
    static void Guessed(ClientHost host)
    {
        Guesses(host);
        // Places the bet directly in the player's state, on the strongest of the last field and
        // with pack 2, instead of tapping through the choice. The field must not be empty, or
        // there is nobody whose id could be taken.
        host.Do(static player =>
        {
            (player.Part<TopFight.Own>().Backed, player.Part<TopFight.Own>().Pack) = (player.World.Part<TopFightWeek.State>().Last.Field.MaxBy(static one => one.Power)!.Id, 2);
        });
        // The guess view opened before the bet was written, so the model asks again to bring it up
        // to date.
        ModelManager.GetModel<StrongestMatchModel>().DoCheerWhatWin();
        host.Run(1);
    }

    [Sample("StrongestMatch/StrongestMatchGuessSelectView")]
    static void Packs(ClientHost host)
    {
        Guesses(host);
        // Hidden rows are passed over, and the first one shown is used; at least one must be
        // there.
        host.Tap(host.Find(Screen + "StrongestMatchGuessView(Clone)/ScrollView/ListContent").Children.First(static row => row.IsShown).Find("GuessBtn")!);
        host.Run(1);
    }

    [Sample("StrongestMatch/StrongestMatchPreView")]
    static void Groups(ClientHost host) => Press(host, "Tue 9:00", Cards + "1/Background");

    [Sample("StrongestMatch/StrongestMatchPrimaryRankView")]
    static void GroupRanking(ClientHost host)
    {
        Groups(host);
        host.Tap(Screen + "StrongestMatchPreView(Clone)/Top/RankBtn");
        host.Run(3);
    }

    [Sample("StrongestMatch/StrongestMatchPreView", "over")]
    static void GroupsOver(ClientHost host)
    {
        Groups(host);
        FightGroup(host);
        // The view was filled before the meetings were decided, so the client asks for Tuesday's
        // state once more.
        ModelManager.GetModel<StrongestMatchModel>().DoTopFightTuseday();
        host.Run(1);
    }

    /// <summary>
    /// Decides the player's group without playing it. Meetings 0 to 11 are won and later ones lost,
    /// so 15 meetings would give 12 wins and 3 losses. They share the key "1", which is not the key
    /// of a battle fought here.
    /// </summary>
    static void FightGroup(ClientHost host) => host.Do(static player =>
    {
        foreach (var (index, meeting) in player.Part<TopFight.Own>().Meetings.Index())
            (meeting.Key, meeting.IsWon) = ("1", index < 12);
    });

    [Sample("StrongestMatch/StrongestMatchElitesView", "own")]
    static void OwnGroup(ClientHost host)
    {
        Groups(host);
        // The group has to be decided while it is still Tuesday, before the time moves on to
        // Wednesday evening, so that these wins are there when the elites are drawn up.
        FightGroup(host);
        // Leaves the group view so that the cards of the module can be tapped again later.
        host.Tap(Screen + "StrongestMatchPreView(Clone)/Top/GoBack");
        host.WaitUntil("Wed 21:00");
        // Gives the client time to learn of the new day before the card for the elites is entered.
        host.Run(2);
        host.Tap(Cards + "2/Background/Enter");
        host.Run(1);
    }

    [Sample("StrongestMatch/StrongestMatchTeamFightView", "elites")]
    static void EliteBracket(ClientHost host)
    {
        OwnGroup(host);
        // Takes the first tile whose fight icon is shown. A tile without such an icon gives null,
        // which does not equal true, and is passed over like one whose icon is hidden.
        host.Tap(host.Find(Screen + "StrongestMatchElitesView(Clone)/ScrollView/Layout").Children.First(static tile => tile.Find("FightIcon")?.IsShown == true));
        host.Run(1);
    }
}
