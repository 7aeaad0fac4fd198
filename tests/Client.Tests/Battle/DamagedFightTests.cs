/*
 * Feeds the battle screen with fights written by hand through FightScript, and checks that it
 * neither stops at a step it can't play nor stands there twice. Each test enters the game on a
 * ClientHost, hands a record to BattleModel and lets time run.
 */
using Sixfold.Workbench;
using Sixfold.Workbench.Samples;

namespace Sixfold.Tests;

/// <summary>Records that make no sense are played as far as they do.</summary>
public sealed class DamagedFightTests : IDisposable
{
    readonly ClientHost host = new();

    public void Dispose() => host.Dispose();

    [Fact]
    public void AFightGoesOnAfterStepsThatCannotBePlayed()
    {
        host.Enter();
        var script = new FightScript();
        // Each of the next steps is wrong in its own way: unknown heroes, places out of range, a
        // missing update, skills of -1. The good one at the end shows that playing has come
        // through them all.
        script.Add(true, 99999, BattleAction.Strike, 1, script.Change(false, 11003, 1000));
        script.Add(true, 11002, BattleAction.Strike, 99999, script.Change(false, 11003, 1000));
        script.Add(true, 11002, BattleAction.Strike, 1).flyHeroid = 99999;
        script.Add(true, 11002, BattleAction.Strike, 41);
        script.Add(true, 11002, BattleAction.Strike, 4, script.Change(false, 99999, 1000)).killer_update = null;
        script.Add(true, 11002, BattleAction.SplashInk, 0).hero_skill_big = -1;
        script.Add(true, 11002, BattleAction.Linkage, 0).link_age_skill_big = -1;
        // So many steps without effect must not use up the 20 seconds allowed below.
        for (var i = 0; i < 20000; i++)
            script.Add(true, 11002, BattleAction.IncreaseRage, 0);
        script.Add(true, 11002, BattleAction.Strike, 1, script.Change(false, 11013, 10000, "k"));
        var model = ModelManager.GetModel<BattleModel>();
        model.StartBattle(script.Record());
        host.RunUntil(() => host.Root.Find("Battle")?.GetBelow<FinishScreen>().Count > 0, 20);
        var foes = host.Find("Battle/Battleground/Scene/Enemy").GetBelow<UIBattleHalfBodyRender>();
        // The changes in the first two steps still count, 1000 each from 10000, which leaves 8000;
        // the last step fells the second foe.
        Assert.Equal([8000, 0], foes.Take(2).Select(card => card.CurrentHP));
    }

    [Fact]
    public void AnAnswerThatComesDuringAFightTakesItsPlace()
    {
        host.Enter();
        for (var i = 0; i < 2; i++)
        {
            // The second round starts a fight while the screen of the first is still there.
            ModelManager.GetModel<BattleModel>().StartBattle(new FightScript().Record());
            host.Run(0.5f);
        }

        Assert.Single(host.Root.Children, static screen => screen.Name == ModuleName.Battle);
    }
}
