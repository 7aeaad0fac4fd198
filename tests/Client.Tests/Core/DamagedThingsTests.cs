/*
 * Gives a player's things the lowest and the highest int as level and opens the screens that show
 * them. Level arithmetic may overflow and table lookups may miss there, but neither may throw. The
 * host enters the game first, so the player's model is filled when the tests change it.
 */
using Sixfold.Workbench;

namespace Sixfold.Tests;

/// <summary>Levels that nothing can have: whoever owns such a thing still sees his screens.</summary>
public sealed class DamagedThingsTests : IDisposable
{
    readonly ClientHost host = new();
    readonly GlobalModel player;

    public DamagedThingsTests()
    {
        host.Enter();
        player = ModelManager.GetModel<GlobalModel>();
    }

    public void Dispose() => host.Dispose();

    [Theory]
    [InlineData(int.MinValue)]
    [InlineData(int.MaxValue)]
    public void TheLineUpOpens(int level)
    {
        var hero = player.GetHeroByHPos(1)!;
        hero.relive_level = level;
        player.GetGenuinesByHPos(1).ForEach(orb => orb.level = level);
        host.OpenModule(ModuleName.Formation);
        host.Run(1);
        Assert.True(host.Find("Modules/Formation/Lineup").Active);
        // Called for its exceptions alone; the result is of no interest.
        HeroHelper.CalculateAttribute(hero);
    }

    [Theory]
    [InlineData(int.MinValue)]
    [InlineData(int.MaxValue)]
    public void APieceIsShownForRefining(int level)
    {
        var piece = player.GetEquipsByHPos(1)[0];
        piece.refine = level;
        EquipPromotePopup.Show(EquipPromoteType.Succinct, piece, null, null, 0);
        host.Run(1);
        // Both extremes, even the lowest, must show the text for refining that has reached its
        // limit.
        Assert.Equal("精炼已达上限", host.Find("EquipPromotePopup(Clone)/EquipSuccinctView/Bottom/Exp/Label").Get<Label>()!.Text);
    }
}
