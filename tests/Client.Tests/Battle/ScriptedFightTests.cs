using Sixfold.Workbench;
using Sixfold.Workbench.Samples;

namespace Sixfold.Tests;

public class ScriptedFightTests
{
    /// <summary>The tutorial's scripts bring figures on while a fight waits for them.</summary>
    [Fact]
    public void AScriptBringsAFigureOn()
    {
        using var host = new ClientHost();
        host.Enter();
        using var scripts = new ScriptState();
        ScriptTypes.Register(typeof(BattleController));
        ModelManager.GetModel<BattleModel>().StartBattle(new FightScript { OwnHeroes = [15034] }.Record());
        host.Run(0.1f);
        scripts.SetGlobal("screen", host.Find("Battle").Get<BattleController>());
        scripts.DoString("""
            local army = BattleArmyValue()
            army.hero_id, army.pos = 11002, 2
            screen:CreateCard(army, BattleDirection.Owner, 2, "")
            """);
        Assert.Equal(2, host.Find("Battle/Battleground/Owner").GetBelow<UIBattleHalfBodyRender>().Count);
    }
}
