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
        var card = Open(host, new FightScript());
        host.Drag(card, 180, -180);
        host.Tap("Battle/Foreground/Start");
        host.RunUntil(() => ModelManager.GetModel<BattleModel>().ActionIndex > 0);
        host.Find("Battle").Get<BattleController>()!.OnSkip();
        Assert.Equal(Vector2.Zero, card.Position);
    }

    /// <summary>The hand is then below the feet of the row in front.</summary>
    [Fact]
    public void AFigureThatIsHeldByItsHeadGoesToTheEmptyPlaceUnderIt()
    {
        using var host = new ClientHost();
        var card = Open(host, new FightScript { OwnHeroes = [15034, 11002, 11010] });
        host.Drag(card, 180, -120);
        Assert.Equal(5, card.Get<UIBattleDragDropHeroRender>()!.position);
    }

    /// <summary>Waits for the start button; returns the first own figure.</summary>
    static SceneObject Open(ClientHost host, FightScript script)
    {
        host.Enter();
        var model = ModelManager.GetModel<BattleModel>();
        (model.Type, model.AutoStart) = (BattleType.Activity, false);
        script.Add(true, 11002, BattleAction.Strike, 1, script.Change(false, 11003, 2400));
        model.StartBattle(script.Record());
        host.RunUntil(() => host.Root.Find("Battle/Foreground/Start") is { IsShown: true });
        return host.Find("Battle/Battleground/Owner").GetBelow<UIBattleHalfBodyRender>()[0].Object;
    }
}
