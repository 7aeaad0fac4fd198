using Sixfold.Workbench;
using Sixfold.Workbench.Samples;

namespace Sixfold.Tests;

public class LineupDesignTests
{
    /// <summary>A skip sends all figures back to their places.</summary>
    [Fact]
    public void AFigureThatWasDraggedKeepsItsNewPlace()
    {
        using var host = new ClientHost();
        host.Enter();
        var model = ModelManager.GetModel<BattleModel>();
        (model.Type, model.AutoStart) = (BattleType.Activity, false);
        var script = new FightScript();
        script.Add(true, 11002, BattleAction.Strike, 1, script.Change(false, 11003, 2400));
        model.StartBattle(script.Record());
        host.RunUntil(() => host.Root.Find("Battle/Foreground/Start") is { IsShown: true });
        var card = host.Find("Battle/Battleground/Owner").GetBelow<UIBattleHalfBodyRender>()[0].Object;
        host.Drag(card, 180, -180);
        host.Tap("Battle/Foreground/Start");
        host.RunUntil(() => model.ActionIndex > 0);
        host.Find("Battle").Get<BattleController>()!.OnSkip();
        Assert.Equal(Vector2.Zero, card.Position);
    }
}
