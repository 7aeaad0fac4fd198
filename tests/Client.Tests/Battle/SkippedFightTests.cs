using Sixfold.Workbench;
using Sixfold.Workbench.Samples;

namespace Sixfold.Tests;

public class SkippedFightTests
{
    /// <summary>Lights of a linked skill, words and loot would go on behind the finish screen.</summary>
    [Fact]
    public void ASkipLeavesNothingUnderWay()
    {
        using var host = new ClientHost();
        host.Enter();
        var script = new FightScript { Charge = 200 };
        (script.Own.link_age_show, script.Own.skill_str) = (1, "1|1_0_0");
        script.Add(true, 11002, BattleAction.Strike, 1, script.Change(false, 11003, 10000, "xk"));
        var linkage = script.Add(true, 11002, BattleAction.Linkage, 0);
        linkage.link_age_order = linkage.link_age_skill_big = 1;
        script.Add(true, 11002, BattleAction.Strike, 1, script.Change(false, 11013, 1000));
        ModelManager.GetModel<BattleModel>().StartBattle(script.Record());
        host.RunUntil(() => host.Root.Find("Battle/Foreground/OwnerBar")?.GetBelow<UIAnimation>(hidden: false).Count > 0);

        var fight = host.Find("Battle");
        fight.Get<BattleController>()!.OnSkip();
        host.RunUntil(() => fight.GetBelow<FinishScreen>().Count > 0, 2);
        Assert.Empty(fight.Find("Foreground")!.GetBelow<UIAnimation>(hidden: false));
        Assert.Empty(fight.Find("Effects")!.GetBelow<UIAnimation>());
        Assert.Empty(fight.GetBelow<UIBattleTextRenderer>());
    }

    /// <summary>The card goes on to the next wave, and would take them along.</summary>
    [Fact]
    public void ASkipInTheMiddleOfADodgeLeavesNoShadows()
    {
        using var host = new ClientHost();
        host.Enter();
        var script = new FightScript();
        var dodge = script.Change(false, 11003, 0);
        dodge.isBi = "Y";
        script.Add(true, 11002, BattleAction.Strike, 1, dodge);
        ModelManager.GetModel<BattleModel>().StartBattle(script.Record());
        SceneObject? Dodging() => host.Root.Find("Battle")?.GetBelow<UIBattleHalfBodyRender>().Select(static card => card.image.Object.Parent!).FirstOrDefault(static body => body.Children.Count > 1);
        host.RunUntil(() => Dodging() is not null);

        host.Find("Battle").Get<BattleController>()!.OnSkip();
        host.Run(0.5f);
        Assert.Null(Dodging());
    }
}
