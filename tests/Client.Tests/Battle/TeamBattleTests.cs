using Sixfold.Workbench;
using Sixfold.Workbench.Samples;

namespace Sixfold.Tests;

public class TeamBattleTests
{
    /// <summary>Six against six: winners stay wounded, change lanes and leave, and at the end only the winning team has anybody left to fight.</summary>
    [Fact]
    public void ATeamBattleIsPlayedToItsEnd()
    {
        using var host = new ClientHost();
        host.Enter();
        var model = ModelManager.GetModel<BattleTeamModel>();
        model.StartDungeonBattle(Teams.Fight(host, 6));
        host.RunUntil(() => host.Root.Find("BattleTeam") is not null);
        var (rounds, result) = (model.Rounds, model.RewardValue!.result);
        Assert.All(rounds.SelectMany(round => round.userinfo!.Select((user, index) => (user.userid, HasWon: round.winSide == index + 1))).GroupBy(duel => duel.userid),
            duels => Assert.InRange(duels.Count(duel => duel.HasWon), 0, 4));
        var seen = new HashSet<UIBattleTeamHeroRender>();
        host.RunUntil(() =>
        {
            seen.UnionWith(host.Find("BattleTeam").GetBelow<UIBattleTeamHeroRender>());
            return host.Find("BattleTeam").GetBelow<BattleTeamDungeonFinishController>().Count > 0;
        }, 240);

        // Everybody who ever fought has been on the field, and each loser has left it.
        Assert.Equal(rounds.SelectMany(round => round.userinfo!).DistinctBy(user => user.userid).Count(), seen.Count);
        Assert.Equal(rounds.Count, seen.Count(card => card.IsDead));
        Assert.Equal(result == BattleResult.Victory, host.Find("BattleTeam/BattleTeamDungeonFinish(Clone)/Victory").Active);

        host.Tap("BattleTeam/BattleTeamDungeonFinish(Clone)/Report");
        host.Run(1);
        host.Tap(host.Root.GetBelow<UIBattleTeamReportRender>()[0].Object.Find("Check")!);
        host.RunUntil(() => host.Root.Find("Battle") is not null);
        Assert.False(host.Find("BattleTeamReport(Clone)") is { IsShown: true } list && list.Get<Panel>()!.Depth > host.Find("Battle").Get<Panel>()!.Depth);
    }

    [Fact]
    public void ABattleThatComesDuringAnotherFollowsIt()
    {
        using var host = new ClientHost();
        host.Enter();
        var model = ModelManager.GetModel<BattleTeamModel>();
        model.StartDungeonBattle(Teams.Fight(host, 3));
        host.RunUntil(() => host.Root.Find("BattleTeam") is not null);
        var (first, rounds) = (host.Find("BattleTeam"), model.Rounds);
        model.StartReportBattle(Teams.Fight(host, 3));
        host.Run(1);
        Assert.Equal((rounds, BattleTeamType.Dungeon), (model.Rounds, model.Type));

        host.RunUntil(() => first.GetBelow<BattleTeamDungeonFinishController>().Count > 0, 120);
        host.Run(1);
        host.Tap("BattleTeam/BattleTeamDungeonFinish(Clone)/Confirm");
        host.RunUntil(() => host.Root.Find("BattleTeam") is { } next && next != first);
        Assert.Equal(BattleTeamType.TreasureMap, model.Type);
    }
}
