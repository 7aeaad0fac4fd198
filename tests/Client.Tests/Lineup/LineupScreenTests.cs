using Sixfold.Workbench;

namespace Sixfold.Tests;

/// <summary>The line-up as a player uses it.</summary>
public sealed class LineupScreenTests : IDisposable
{
    const string heads = "Modules/Formation/Lineup/HeadPanel/ScrollView/ListContent/FormationHead";
    const string choices = "Modules/Formation/Backup/ScrollPanel/ListContent";

    readonly ClientHost host = new();

    public void Dispose() => host.Dispose();

    static GlobalModel Store => ModelManager.GetModel<GlobalModel>();

    static long Power => Store.User.battle_num;

    void Open()
    {
        host.OpenModule(ModuleName.Formation);
        host.Run(1);
    }

    static string Standing() => string.Join(' ', Store.GetLineupHeroes().OrderBy(hero => hero.hpos).Select(hero => $"{hero.hpos}:{hero.hero_id}@{hero.form_id}"));

    [Fact]
    public void AnEmptyHeadIsFilledAndHeroesMoveOnTheStage()
    {
        Open();
        var full = Power;
        ModelManager.GetModel<FormationModel>().DoLineDownParner(6, Store.GetHeroByHPos(6)!.htid);
        host.Run(1.5f);
        Assert.True(Power < full);

        host.Tap(heads + "6");
        host.Run(0.5f);
        var chosen = host.Find(choices).GetBelow<UIFormationBackupHeroRenderer>().First();
        var newcomer = ((HeroValue)chosen.Data!).hero_id;
        host.Tap(chosen.Object.Find("Lineup")!);
        host.Run(1.5f);
        Assert.Equal((newcomer, full), (Store.GetHeroByHPos(6)!.hero_id, Power));

        host.Tap("Modules/Formation/Lineup/HeadPanel/Design");
        host.Run(0.5f);
        host.Drag("FormationDesignPopup(Clone)/Grid/Cell2/FormationDesignCardItemRenderer(Clone)", 206, -436);
        host.Run(1);
        Assert.Contains("2:11001@6", Standing());
        Assert.Contains($"6:{newcomer}@2", Standing());
    }
}
