/*
 * Checks the scrolling lists, which show thousands of rows with a handful of cells that are used
 * again. Open builds a scroll view around one of the list components, gives it the row template
 * and the shared numbers, and returns both ends for the test to move and read. Each row's data
 * equals its index, so the values read by Seen or Touching tell directly which rows are where. The
 * kinds of list fall into two families, UIListContent and UIListLayout, which differ in what they
 * do when the collection changes.
 */
using Sixfold.Workbench;

namespace Sixfold.Tests;

public sealed class ListTests : IDisposable
{
    const int many = 5000;
    const string content = """<UIListContent itemSize="100" childrenCount="7"/>""";
    const string layout = """<UIListLayoutVertical cellHeight="100"/>""";
    const string grid = """<UIListLayoutVerticalTiled cellWidth="100" cellHeight="100" columnLimit="2"/>""";

    readonly ClientHost host = new();
    /// <summary>
    /// Some tests add and remove rows here. xUnit makes a new instance of the class for each case,
    /// so every case starts again with 0 to 4999.
    /// </summary>
    readonly ListCollection numbers = new(Enumerable.Range(0, many).ToArray());

    /// <summary>
    /// The templates name NumberRow as an element, so its assembly has to be registered before any
    /// of them is put on the stage.
    /// </summary>
    public ListTests() => ComponentTypes.Register(typeof(NumberRow).Assembly);

    public void Dispose() => host.Dispose();

    (ScrollView Scroll, SceneObject List) Open(string list)
    {
        // The row is 90 high while most lists step by 100. Half of it, 45, is the margin used by
        // Seen.
        host.AddTemplate("Sample/Row", """<Widget name="Row" size="90 90"><NumberRow/><TouchArea/><DragForwarder/></Widget>""");
        host.AddTemplate("Sample/List", $"""<Panel name="List" pos="0 -135" clip="0 0 200 500"><UIListScrollView/><Object name="Content">{list}</Object></Panel>""");
        var made = host.Put("Sample/List");
        var place = made.Find("Content")!;
        var row = AssetManager.Instace.LoadAtModule("Row", "Sample");
        // The families have no common type here, so each is asked for in turn. The renderer and
        // the data are set before the tick that lets the list fill itself.
        if (place.Get<UIListContent>() is { } one)
            (one.ItemRenderer, one.DataProvider) = (row, numbers);
        else if (place.Get<UIListLayout>() is { } other)
            (other.ItemRenderer, other.DataProvider) = (row, numbers);
        host.Tick();
        return (made.Get<ScrollView>()!, place);
    }

    /// <summary>The rows that lie wholly in the window, from above.</summary>
    static int[] Seen(ScrollView scroll, SceneObject list) =>
        [.. from cell in list.GetBelow<NumberRow>(hidden: false)
            let middle = cell.Object.PointIn(scroll.Object, Vector2.Zero)
            where middle.Y + 45 <= scroll.Window.High.Y + 1 && middle.Y - 45 >= scroll.Window.Low.Y - 1
            orderby -middle.Y, middle.X
            select (int)cell.Data!];

    /// <summary>
    /// cells counts hidden cells too: seven lines serve a window of five, which makes 14 cells in a
    /// grid of two columns.
    /// </summary>
    [Theory]
    [InlineData(content, 7, 1)]
    [InlineData(layout, 7, 1)]
    [InlineData(grid, 14, 2)]
    public void FiveThousandRowsShareAFewCells(string kind, int cells, int perLine)
    {
        var (scroll, list) = Open(kind);
        Assert.Equal(cells, list.GetBelow<NumberRow>().Count);
        Assert.Equal(Enumerable.Range(0, 5 * perLine), Seen(scroll, list));

        // By hand, then far and near in one step each.
        foreach (var (way, line) in ((int, int)[])[(10, 0), (280, 2), (1000, 12), (200_000, 2012), (-100_000, 1012), (-20, 1012)])
        {
            // Drawn is static and shared by all rows, so it is set back before each step that is
            // measured.
            NumberRow.Drawn = 0;
            scroll.ScrollBy(new Vector2(0, way));
            host.Tick();
            var seen = Seen(scroll, list);
            Assert.Equal(Enumerable.Range(seen[0], seen.Length), seen);
            // The steps add up: 10, 290, 1290, 201290, 101290, 101270. Divided by 100 they give
            // the line at the top edge, and as that line may be cut, the first whole one can be
            // the next.
            Assert.InRange(seen[0] / perLine, line, line + 1);
            Assert.InRange(seen.Length, 4 * perLine, 5 * perLine);
            // Even a jump over two thousand lines may draw each cell once at most, not the rows
            // passed on the way.
            Assert.InRange(NumberRow.Drawn, 0, cells);
        }

        scroll.Reset();
        Assert.Equal(Enumerable.Range(0, 5 * perLine), Seen(scroll, list));
    }

    /// <summary>
    /// Four rows of 110 or 127 fit the window of 500. Four times 127 is 508, but the last 90 high
    /// row still ends before its step does.
    /// </summary>
    [Theory]
    [InlineData("""<UIListContent itemSize="110" childrenCount="7"/>""")]
    [InlineData("""<UIListContent itemSize="127" childrenCount="7"/>""")]
    [InlineData("""<UIListLayoutVertical cellHeight="110"/>""")]
    public void NoRowIsCutThroughAtTheWindowsEnds(string kind)
    {
        var (scroll, list) = Open(kind);
        Assert.Equal([0, 1, 2, 3], Touching());
        // Only UIListContent goes on to the part with MoveTo.
        if (list.Get<UIListContent>() is not { } content)
            return;
        foreach (var (row, first) in ((int, int)[])[(1, 0), (3000, 2998), (many - 1, many - 4)])
        {
            // The row asked for isn't put at the top: 3000 comes third, after 2998 and 2999, and
            // at either end of the list the window stops with the first or last four rows.
            content.MoveTo(row);
            host.Run(2);
            Assert.Equal(Enumerable.Range(first, 4), Touching());
        }

        // Unlike Seen this also counts rows that are only partly in the window. The margin of 44
        // instead of 45 forgives a row that just touches the edge.
        int[] Touching() =>
            [.. from cell in list.GetBelow<NumberRow>(hidden: false)
                let middle = cell.Object.PointIn(scroll.Object, Vector2.Zero)
                where middle.Y - 44 < scroll.Window.High.Y && middle.Y + 44 > scroll.Window.Low.Y
                orderby -middle.Y
                select (int)cell.Data!];
    }

    /// <summary>One family begins again with every change, the other stays where the player reads.</summary>
    [Theory]
    [InlineData(content, 0)]
    [InlineData(layout, 31)]
    public void RowsComeAndGoWhileTheListIsScrolled(string kind, int first)
    {
        var (scroll, list) = Open(kind);
        // At 3050 row 30 is cut in half, so row 31 is the first whole one.
        scroll.ScrollBy(new Vector2(0, 3050));
        numbers.Add(many);
        Assert.Equal(first, Seen(scroll, list)[0]);
        // many is also the index of the row just added, so this takes away that row and leaves the
        // first 5000.
        numbers.RemoveAt(many);
        Assert.Equal(first, Seen(scroll, list)[0]);

        NumberRow.Drawn = 0;
        numbers.UpdateItem(first);
        numbers.UpdateItem(4000);
        // The first row is on view and is drawn again; row 4000 has no cell and must cost nothing.
        Assert.Equal(1, NumberRow.Drawn);

        // The list stands at its far end while nearly all rows are taken away beneath it, and has
        // to find its way back to the three that remain.
        scroll.ScrollBy(new Vector2(0, many * 100));
        while (numbers.Count > 3)
            numbers.RemoveAt(numbers.Count - 1);
        host.Run(3);
        Assert.Equal([0, 1, 2], Seen(scroll, list));
        numbers.Clear();
        Assert.Empty(Seen(scroll, list));
    }

    [Fact]
    public void RowsOfDifferentHeightsFollowEachOther()
    {
        host.AddTemplate("Sample/Tall", """<Widget name="Tall" size="200 60" pivot="Top"><TallRow/><TouchArea/><DragForwarder/></Widget>""");
        host.AddTemplate("Sample/TallList", """<Panel name="TallList" clip="0 0 200 500"><UIListScrollView/><Object name="Content"><UIAdaptiveListContent itemSize="600" childrenCount="12" Gap="10"/></Object></Panel>""");
        var made = host.Put("Sample/TallList");
        var list = made.Find<UIAdaptiveListContent>("Content")!;
        list.ItemRenderer = AssetManager.Instace.LoadAtModule("Tall", "Sample");
        list.DataProvider = new ListCollection(Enumerable.Range(0, 60).ToArray());
        host.Run(2);
        // Forward and back, in steps shorter and longer than the window, so cells are laid out in
        // both directions with heights not yet met.
        foreach (var way in (int[])[0, 400, 400, 2000, 400, -700, -400, 4000])
        {
            made.Get<ScrollView>()!.ScrollBy(new Vector2(0, way));
            host.Tick();
            var cells = list.Object.GetBelow<TallRow>(hidden: false).OrderBy(static cell => (int)cell.Data!).ToList();
            // A row's place is the sum of all heights before it, each with the gap of 10. It must
            // not depend on the way by which the row was reached.
            foreach (var cell in cells)
                Assert.Equal(-Enumerable.Range(0, (int)cell.Data!).Sum(static number => TallRow.HeightOf(number) + 10), cell.Object.Position.Y);
            // All twelve cells are in use, and no two show the same row.
            Assert.Equal(12, cells.Select(static cell => cell.Data).Distinct().Count());
            var window = made.Get<ScrollView>()!.Window;
            // Some row must begin within 150 of the window's middle. Below -6000 the rows may have
            // come to an end, so nothing is asked there.
            Assert.Contains(cells, cell => MathF.Abs(cell.Object.Position.Y - window.Centre.Y) < 150 || window.Centre.Y < -6000);
        }

        list.DataProvider = new ListCollection(new[] { 5 });
        host.Run(1);
        // The only row holds 5 but stands first, so it must start at 0 and keep nothing of the old
        // offsets.
        Assert.Equal(0, Assert.Single(list.Object.GetBelow<TallRow>(hidden: false)).Object.Position.Y);
    }

    [Theory]
    [InlineData(0)]
    [InlineData(0.3f)]
    [InlineData(0.6f)]
    public void RowsThatStillComeInGoWhereTheListWasScrolled(float time)
    {
        var (scroll, list) = Open(content);
        // Starts the rows coming in again. The three times scroll at once, during the movement and
        // later, and 900 must bring row 9 to the top in each case.
        list.Get<UIListContent>()!.InvalidAnimateNow(1);
        host.Run(time);
        scroll.ScrollBy(new Vector2(0, 900));
        host.Run(2);
        Assert.Equal(Enumerable.Range(9, 5), Seen(scroll, list));
    }

    [Fact]
    public void AListIsDraggedByItsRowsAndTheWheel()
    {
        var (scroll, list) = Open(content);
        host.Drag("List/Content/Row(Clone)", 0, 230);
        host.Run(3);
        Assert.NotEqual(0, Seen(scroll, list)[0]);
        // The pointer goes to the middle of the list's window, half the stage's height less the
        // panel's 135: 569 - 135 = 434. The wheel then has to bring the list back to its start.
        host.Stage.Input.MoveTo(new Vector2(320, 434));
        host.Stage.Input.Wheel(1000);
        host.Run(1);
        Assert.Equal(0, Seen(scroll, list)[0]);
    }
}
