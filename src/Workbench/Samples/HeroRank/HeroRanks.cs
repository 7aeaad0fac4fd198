/*
 * Brings up the hero ranking's start page, its two races and their tabs. Open shows the start
 * page, Enter goes from there into a race, and Turn goes from the race to one of its tabs; Press
 * instead taps a button at the top of the start page. Samples that change the world or the time
 * enter the game and do so before these steps, so that the pages load with the change in place.
 */
using System.Globalization;
using Sixfold.LocalServer.Features;

namespace Sixfold.Workbench.Samples;

static class HeroRanks
{
    static void Open(ClientHost host)
    {
        host.OpenModule(ModuleName.HeroRank);
        host.Run(1);
    }

    [Sample("HeroRank/HeroRankModule")]
    static void Races(ClientHost host) => Open(host);

    [Sample("HeroRank/HeroRankModule", "points")]
    static void Points(ClientHost host) => Enter(host, HeroRankModel.PointRace);

    [Sample("HeroRank/HeroRankModule", "ranks")]
    static void Ranks(ClientHost host) => Enter(host, HeroRankModel.RankRace);

    [Sample("HeroRank/HeroRankModule", "wins")]
    static void Wins(ClientHost host) => Turn(host, HeroRankModel.PointRace, "Tab2");

    [Sample("HeroRank/HeroRankModule", "ranking")]
    static void Ranking(ClientHost host) => Turn(host, HeroRankModel.PointRace, "Tab4");

    [Sample("HeroRank/HeroRankModule", "rewards")]
    static void Rewards(ClientHost host) => Turn(host, HeroRankModel.PointRace, "Tab3");

    [Sample("HeroRank/HeroRankModule", "log")]
    static void Log(ClientHost host)
    {
        host.Enter();
        // The day and hour are reached before the fights are written and the race is opened.
        host.WaitUntil("Sat 12:00");
        host.Do(static player =>
        {
            // The reports hold account ids as text, so the number is written the same way under
            // every culture.
            var own = player.Id.ToString(CultureInfo.InvariantCulture);
            // One fight from either side. In the first the player's id is in akAccountid and the
            // two trade places, he going from 101 to 92 and the other from 92 to 101. In the
            // second his id is in dfAccountid, and both stay, he at 92 and the other at 97.
            player.Part<RankRace.Log>().Fights.AddRange(
            [
                new ArenaReportItemValue { akAccountid = own, akNickname = player.User.nickname, akOrderOriginal = 101, akOrderNow = 92, dfNickname = "借个火", dfOrderOriginal = 92, dfOrderNow = 101, winSide = 1, iself = 1 },
                new ArenaReportItemValue { akNickname = "第一次玩", akOrderOriginal = 97, akOrderNow = 97, dfAccountid = own, dfNickname = player.User.nickname, dfOrderOriginal = 92, dfOrderNow = 92 },
            ]);
        });
        Turn(host, HeroRankModel.RankRace, "Tab3");
    }

    /// <summary>
    /// Both races use the same path for their tabs, so "Tab3" is the rewards in the point race and
    /// the log in the rank race.
    /// </summary>
    static void Turn(ClientHost host, int race, string tab)
    {
        Enter(host, race);
        host.Tap("Modules/HeroRank/PointRaceView/Toggle/" + tab);
        host.Run(1);
    }

    static void Enter(ClientHost host, int race)
    {
        Open(host);
        // Goes through the model instead of a tap, so the race opens without its button being
        // looked up.
        ModelManager.GetModel<HeroRankModel>().DoOpenHeroRankBattle(race, 0);
        host.Run(1);
    }

    [Sample("HeroRank/HeroRankStore")]
    static void Store(ClientHost host) => Press(host, "Store");

    [Sample("HeroRank/HeroRankFamousPopup")]
    static void Famous(ClientHost host) => Press(host, "Famous");

    [Sample("HeroRank/HeroRankTopBattles")]
    static void TopBattles(ClientHost host)
    {
        host.Enter();
        // A week passes in the world before the page is opened.
        host.Server.World.Later(TimeSpan.FromDays(7));
        Press(host, "TopHero");
    }

    /// <summary>
    /// These buttons belong to the start page, so no race may be entered first.
    /// </summary>
    static void Press(ClientHost host, string button)
    {
        Open(host);
        host.Tap("Modules/HeroRank/ReadyView/Top/" + button);
        host.Run(1);
    }
}
