/*
 * Drives scroll views by simulated presses, moves, wheel notches and ticks, then reads where the
 * content stands and which cell lies under the middle. The constructor gives each test an
 * across-scrolling panel with a 200 by 200 clip, and PutCells fills it with cells exactly one clip
 * wide, so page n is centred when the panel stands at x = -200n. Ticks matter: some run before the
 * first press, and more after a release let the movement come to rest before positions are
 * compared.
 */
namespace Sixfold.Tests;

public class ScrollingTests
{
    readonly Sample sample = new();
    readonly Panel panel;
    readonly List<string> heard = [];

    public ScrollingTests()
    {
        panel = sample.PutPanel("Pages", 3);
        panel.Clip = new Area(Vector2.Zero, new Vector2(200));
        panel.Object.Add<ScrollView>().IsAcross = true;
    }

    /// <summary>
    /// The names are the indices, so a hit test tells which cell is in the middle. Each cell
    /// carries a DragForwarder, as the touch lands on the cell and not on the panel that scrolls.
    /// </summary>
    void PutCells(SceneObject parent, int count)
    {
        for (var i = 0; i < count; i++)
            sample.PutArea($"{i}", new Vector2(i * 200, 0), new Vector2(200), parent).Add<DragForwarder>();
    }

    [Fact]
    public void ThePageNearestTheMiddleIsDrawnThere()
    {
        PutCells(panel.Object, 4);
        var centre = panel.Object.Add<CentreOnChild>();
        centre.Picked.Add(page => heard.Add($"picked {page.Name}"));
        centre.Finished.Add(page => heard.Add($"finished {page.Name}"));
        sample.Tick(5);

        // The finger goes from 50 to -70, which is 120 to the left. That is past half a page of
        // 200, so page 1 is now nearer the middle than page 0.
        sample.Press(50, 0);
        for (var x = 40; x >= -70; x -= 10)
            sample.MoveTo(x, 0);
        sample.Release();
        Assert.False(panel.Object.Get<ScrollView>()!.IsRunning);
        sample.Tick(120);
        Assert.Equal(("1", new Vector2(-200, 0)), (sample.Hit(0, 0), panel.Object.Position));

        // Page 1 is centred already and no tick follows, so the list gains one more "picked" and
        // no "finished".
        centre.CentreAgain();
        Assert.Equal(["picked 0", "finished 0", "picked 1", "finished 1", "picked 1"], heard);

        // One page for each notch: down leads on, up leads back.
        foreach (var (notches, page) in new[] { (-1, "2"), (-1, "3"), (1, "2") })
        {
            panel.Object.Get<ScrollView>()!.Wheel(notches);
            sample.Tick(120);
            Assert.Equal(page, sample.Hit(0, 0));
        }
    }

    /// <summary>Its first page stands in the middle, so the row has a way to go although all of it would fit.</summary>
    [Fact]
    public void AShortRowOfPagesFollowsTheFinger()
    {
        panel.Clip = new Area(Vector2.Zero, new Vector2(640, 200));
        PutCells(panel.Object, 2);
        panel.Object.Add<CentreOnChild>();
        sample.Tick(5);
        sample.Press(50, 0);
        sample.MoveTo(30, 0);
        // Read after the drag has begun, so that only the move from 30 to -70 is measured.
        var start = panel.Object.Position.X;
        sample.MoveTo(-70, 0);
        Assert.Equal(-100, panel.Object.Position.X - start);
    }

    [Fact]
    public void AnEndlessRowReusesItsFewCells()
    {
        var row = new SceneObject("Row", panel.Object);
        PutCells(row, 3);
        var wrap = row.Add<WrapList>();
        wrap.Cell = 200;
        // The place is the cell's number among the three, the index its number in the endless row.
        // Cells are reused, so the index may be 7 while the place is 1.
        wrap.Placed = (cell, place, index) =>
        {
            Assert.Equal(cell.Name, $"{place}");
            heard.Add($"{index}");
        };
        sample.Tick();
        // The panel goes to -1400, where index 7 is in the middle, and then to 1000, where index
        // -5 is. Both fall on cell 1, as 7 = 2 * 3 + 1 and -5 = -2 * 3 + 1.
        foreach (var (way, cell) in new[] { (-1400, "1"), (2400, "1") })
        {
            panel.Object.Get<ScrollView>()!.ScrollBy(new Vector2(way, 0));
            Assert.Equal(cell, sample.Hit(0, 0));
        }

        Assert.Contains("7", heard);
        Assert.Contains("-5", heard);

        // However far the row has come, it follows the finger.
        foreach (var way in new[] { 0, 1000 })
        {
            panel.Object.Get<ScrollView>()!.ScrollBy(new Vector2(way, 0));
            var before = panel.Object.Position.X;
            sample.Press(50, 0);
            sample.MoveTo(-50, 0);
            Assert.Equal(before - 100, panel.Object.Position.X, 0.1f);
            sample.Release();
        }
    }

    /// <summary>Rewards lie in a row of their own in each entry of a list, and whoever scrolls the list touches them.</summary>
    [Fact]
    public void ARowInAColumnLeavesItTheWayUpAndDown()
    {
        var column = sample.PutPanel("Column", 1);
        column.Clip = new Area(Vector2.Zero, new Vector2(200));
        column.Object.Add<ScrollView>();
        sample.PutArea("Next", new Vector2(0, -200), new Vector2(200, 600), column.Object).Add<DragForwarder>();
        var row = sample.PutPanel("Row", 2, parent: column.Object);
        row.Clip = new Area(Vector2.Zero, new Vector2(200, 100));
        row.Object.Add<ScrollView>().IsAcross = true;
        PutCells(row.Object, 4);
        // The constructor's panel covers the same middle, so it is switched off to leave the
        // touches to the column.
        panel.Object.Active = false;
        sample.Tick(5);

        // The movement is read before the release, so what the views do by themselves afterwards
        // doesn't count. The 200 ticks then let both settle before the next drag.
        Vector2 Drag(float x, float y)
        {
            var (rowAt, columnAt) = (row.Object.Position.X, column.Object.Position.Y);
            sample.Press(0, 0);
            for (var step = 1; step <= 4; step++)
                sample.MoveTo(x * step / 4, y * step / 4);
            var moved = new Vector2(row.Object.Position.X - rowAt, column.Object.Position.Y - columnAt);
            sample.Release();
            sample.Tick(200);
            return moved;
        }

        // The longer side of the drag decides who moves, and the other view stays where it is:
        // (-60, 20) moves the row only, (10, 40) the column only.
        Assert.Equal(new Vector2(-60, 0), Drag(-60, 20));
        sample.Stage.Input.Wheel(-1);
        sample.Tick();
        Assert.Equal(90, column.Object.Position.Y);
        column.Object.Get<ScrollView>()!.Reset();
        Assert.Equal(new Vector2(0, 40), Drag(10, 40));
    }
}
