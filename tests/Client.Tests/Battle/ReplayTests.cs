using Sixfold.Workbench;
using Sixfold.Workbench.Samples;

namespace Sixfold.Tests;

public class ReplayTests
{
    /// <summary>The finish screen makes room for the replay before the server has answered.</summary>
    [Fact]
    public void AReplayThatIsGoneLeadsBackToTheCity()
    {
        using var host = new ClientHost();
        host.Enter();
        ModuleManager.Show(ModuleName.City);
        host.Run(0.5f);
        var model = ModelManager.GetModel<BattleModel>();
        model.Type = BattleType.Arena;
        model.StartBattle(new FightScript().Record());
        host.RunUntil(() => host.Root.Find("Battle")?.GetBelow<FinishScreen>().Count > 0);
        host.Find("Battle").GetBelow<FinishScreen>()[0].eventHandler!.Invoke(BattleEventType.FINISH_REPLAY, null);
        host.RunUntil(() => !model.IsBattle);
        Assert.True(ModuleManager.City!.Active);
    }
}
