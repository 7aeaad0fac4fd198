/*
 * Opens the popup that shows another player's line-up and reads the result from
 * CheckFormationModel, which Show fills once the server has answered. The first test lets visits
 * overlap and then asks for an unknown number. The second needs no host: it writes bonds as short
 * text, lays them over each other and compares the text that comes back.
 */
using Sixfold.Workbench;

namespace Sixfold.Tests;

public sealed class VisitTests
{
    static CheckFormationModel Model => ModelManager.GetModel<CheckFormationModel>();

    /// <summary>Two people one after the other: nothing of the first is left, whenever his answers come.</summary>
    [Fact]
    public void WhoIsLookedAtLastIsShown()
    {
        using var host = new ClientHost();
        host.Enter();
        CheckFormationPopup.Show(900003, "", "", null);
        host.Run(1);
        // The first person has level 141 and some fushi, so traces of him would be noticed when
        // the next one is shown.
        var first = Model.MainHero!.hero_level;
        Assert.Equal(141, first);
        Assert.NotEmpty(Model.checkFormationValue.fushi!);

        // No time runs between this call and the next Show, so both answers are still to come when
        // the second person is asked for.
        CheckFormationPopup.Show(900003, "", "", null);
        var town = host.Server.World.People.MinBy(static person => person.Level)!;
        CheckFormationPopup.Show(town.Id, "", "", null);
        host.Run(1);
        // Team doesn't count the main hero, the line-up list does, hence the one more.
        Assert.Equal((town.Name, town.Level, town.Team.Length + 1), (Model.MainHero!.hero_name, Model.MainHero.hero_level, Model.GetLineupHeroesByList().Count));
        Assert.Empty(Model.checkFormationValue.fushi!);

        // Nobody of that number: nobody is shown.
        CheckFormationPopup.Show(5, "", "", null);
        host.Run(1);
        Assert.Null(Model.MainHero);
        Assert.Empty(host.Root.Find<UIListContent>("CheckFormationPopup(Clone)/Lineup/HeadPanel/ScrollView/ListContent")!.DataProvider!);
    }

    /// <summary>Better bonds lie over the plain ones: "!" is active, "?" locked.</summary>
    [Theory]
    [InlineData("1 2 3 4 5 6", "1 2 3 4 5 6")]
    [InlineData("1! 2 3 4 5 6 7! 8 9?", "7! 2 3")]
    [InlineData("1 2 3 4 5 6 7 8! 9 10 11 12", "1 8! 3 4 5 6")]
    [InlineData("1! 2! 3! 4! 5 6 7! 8 9? 10! 11 12? 13! 14 15? 16? 17 18?", "13! 2! 3! 10! 17 6")]
    public void TheBestBondOfAPlaceIsShown(string bonds, string shown) =>
        Assert.Equal(shown, string.Join(' ', CheckFormationModel.Overlay([.. bonds.Split(' ').Select(Read)]).Select(Write)));

    /// <summary>
    /// A bond is locked when it has a msg. In the last case 18 bonds share six places: the first
    /// has 1!, 7! and 13! and shows 13!, while the third keeps 3! because 9? and 15? are locked.
    /// </summary>
    static UnionValue Read(string text) => new() { id = int.Parse(text.TrimEnd('!', '?')), isActive = text.EndsWith('!'), msg = text.EndsWith('?') ? "locked" : "" };

    static string Write(UnionValue bond) => $"{bond.id}{(bond.isActive ? "!" : bond.msg == "" ? "" : "?")}";
}
