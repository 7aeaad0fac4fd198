/*
 * Checks that a Grid makes room for a cell that becomes active after the first layout.
 */
namespace Sixfold.Tests;

public class GridTests
{
    readonly Sample sample = new();

    [Fact]
    public void WhoIsShownLaterGetsAPlaceOfHisOwn()
    {
        var grid = new SceneObject("Grid", sample.Root).Add<Grid>();
        var cells = Enumerable.Range(0, 3).Select(i => new SceneObject($"{i}", grid.Object) { Active = i != 1 }).ToArray();
        sample.Tick();

        // No tick follows, so activation itself must bring the cells to 0, 100 and 200.
        cells[1].Active = true;

        Assert.Equal([0, 100, 200], cells.Select(static cell => cell.Position.X));
    }
}
