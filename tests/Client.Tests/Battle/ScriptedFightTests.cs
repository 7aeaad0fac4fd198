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

    [Fact]
    public void AScriptWritesANumber()
    {
        using var host = new ClientHost();
        var number = host.Put("Battle/BattleNumberRenderer");
        using var scripts = new ScriptState();
        ScriptTypes.Register(typeof(UIBattleNumberRenderer));
        scripts.SetGlobal("number", number.Get<UIBattleNumberRenderer>());
        scripts.DoString("number:SetNumber('-120')");
        Assert.Equal(["red_-", "red_1", "red_2", "red_0"], number.GetBelow<Sprite>().ConvertAll(static digit => digit.Picture));
    }

    [Fact]
    public void AScriptReadsBothSidesOfARecord()
    {
        using var host = new ClientHost();
        using var scripts = new ScriptState();
        ScriptTypes.Register(typeof(BattleModel));
        scripts.SetGlobal("model", ModelManager.GetModel<BattleModel>());
        scripts.SetGlobal("record", new FightScript { OtherHeroes = [11003] }.Record());
        Assert.Equal("6 against 1", scripts.DoString("model:ParseBattleData(record) return #model:BuildOnwerArmy() .. ' against ' .. #model:BuildEnemyArmy()"));
    }
}
