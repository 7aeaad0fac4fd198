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
    static void Wins(ClientHost host)
    {
        Enter(host, HeroRankModel.PointRace);
        host.Tap("Modules/HeroRank/PointRaceView/Toggle/Tab2");
        host.Run(1);
    }

    static void Enter(ClientHost host, int race)
    {
        Open(host);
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
        host.Server.World.Later(TimeSpan.FromDays(7));
        Press(host, "TopHero");
    }

    static void Press(ClientHost host, string button)
    {
        Open(host);
        host.Tap("Modules/HeroRank/ReadyView/Top/" + button);
        host.Run(1);
    }
}
