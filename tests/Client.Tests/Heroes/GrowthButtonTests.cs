/*
 * Checks on the growth pages how costs look to a player, from his silver to the numbers printed
 * side by side. Changes are made to the server's player, and the tests run the client until it
 * shows them.
 */
using Sixfold.Workbench;

namespace Sixfold.Tests;

public sealed class GrowthButtonTests
{
    /// <summary>Who lacks silver can get some without leaving the page.</summary>
    [Theory]
    [InlineData("middle", "Hero/HeroPromotePopup", "lives", "Modules/HeroPromotePopup(Clone)/HeroRelive/Bottom/Relive")]
    [InlineData("top", "Formation/HeroAssociation", "no side", "Modules/HeroPromotePopup(Clone)/HeroAssociation/Center/Hero/Confirm")]
    [InlineData("middle", "Equip/ForgeEquipView", "", "ForgeEquipView(Clone)/Bottom/Forge")]
    [InlineData("middle", "Stone/StoneModule", "washing", "Modules/Stone/StoneUpgradeRender(Clone)/Wash/StoneDescWashRender/WashBackground/Wash10")]
    [InlineData("top", "HeroBuff/HeroBuffAlert", "", "HeroBuffAlert(Clone)/BtnYes")]
    public void TheButtonIsGreyAsLongAsSilverIsMissing(string player, string template, string form, string path)
    {
        using var host = new ClientHost(new HostOptions { Player = player });
        // Single fails if the template has no sample of that form or more than one, so a renamed
        // form can't pass unseen.
        Sample.Of(template).Single(sample => sample.Form == form).Show(host);
        host.Run(0.5f);
        host.Do(static player => player.User.silver = 1);
        // The button is looked up anew on each try, so the test doesn't hold on to an object that
        // a redraw may have replaced.
        host.RunUntil(() => host.Find(path).Get<Button>()!.IsDim);
        host.Do(static player => player.User.silver = 1_000_000_000);
        host.RunUntil(() => !host.Find(path).Get<Button>()!.IsDim);
    }

    /// <summary>Once the next thing lay over what is needed.</summary>
    [Fact]
    public void ALargeStockLeavesRoomForWhatIsNeeded()
    {
        const int halfFrame = 52;
        using var host = new ClientHost();
        host.Enter();
        host.Do(static player =>
        {
            player.Add("6,12071,123456");
            var hero = player.Things.Heroes.Find(static hero => hero.hpos == 2)!;
            hero.relive_level = 9;
            // The lives were written straight into the record, so the client has to be told before
            // the wait below can end.
            player.Tell(hero);
        });
        host.RunUntil(static () => ModelManager.GetModel<GlobalModel>().GetHeroByHPos(2)!.relive_level == 9);
        HeroPromotePopup.Show(FormationPromoteType.Relive, ModelManager.GetModel<GlobalModel>().GetHeroByHPos(2), host.ModulePlace, null, false);
        host.Run(0.5f);
        var costs = host.Find("Modules/HeroPromotePopup(Clone)/HeroRelive/Bottom/ScrollView/Grid").Children;
        var stock = costs[0].Find<Label>("Number")!;
        // The number starts at its own X and is PrintedSize.X wide. The next cost is placed by its
        // middle, so its frame begins 52 to the left of that, and the number must end before it.
        Assert.True(costs[0].X + stock.Object.X + stock.PrintedSize.X < costs[1].X - halfFrame);
    }
}
