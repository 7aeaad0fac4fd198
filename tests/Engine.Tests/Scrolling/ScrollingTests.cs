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

        sample.Press(50, 0);
        for (var x = 40; x >= -70; x -= 10)
            sample.MoveTo(x, 0);
        sample.Release();
        Assert.False(panel.Object.Get<ScrollView>()!.IsRunning);
        sample.Tick(120);
        Assert.Equal(("1", new Vector2(-200, 0)), (sample.Hit(0, 0), panel.Object.Position));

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

    [Fact]
    public void AnEndlessRowReusesItsFewCells()
    {
        var row = new SceneObject("Row", panel.Object);
        PutCells(row, 3);
        var wrap = row.Add<WrapList>();
        wrap.Cell = 200;
        wrap.Placed = (cell, place, index) =>
        {
            Assert.Equal(cell.Name, $"{place}");
            heard.Add($"{index}");
        };
        sample.Tick();
        foreach (var (way, cell) in new[] { (-1400, "1"), (2400, "1") })
        {
            panel.Object.Get<ScrollView>()!.ScrollBy(new Vector2(way, 0));
            Assert.Equal(cell, sample.Hit(0, 0));
        }

        Assert.Contains("7", heard);
        Assert.Contains("-5", heard);
    }
}
