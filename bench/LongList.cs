/*
 * Scroll builds a list of the given length in its own host, scrolls it by a fixed distance and
 * adds the cells drawn meanwhile to the cells that exist at the end. Measure divides the sum for
 * the long list by that for the short one. CountedRow does the counting in a static property that
 * both runs share.
 */
using Sixfold.Workbench;

namespace Sixfold.Bench;

/// <summary>Cells and drawings of cells that scrolling through a list takes, with 5,000 rows against 50. Should be 1.</summary>
sealed class LongList : IBenchLine
{
    public string Name => "scrolling 5,000 rows against 50";

    public double Measure()
    {
        ComponentTypes.Register(typeof(LongList).Assembly);
        return (double)Scroll(5000) / Scroll(50);
    }

    static int Scroll(int rows)
    {
        using var host = new ClientHost();
        host.AddTemplate("Bench/Row", """<Widget name="Row" size="500 90"><CountedRow/></Widget>""");
        host.AddTemplate("Bench/List", """
            <Panel name="List" look="screen" clip="0 0 560 700">
              <UIListScrollView/>
              <Object name="Content"><UIListContent itemSize="100" childrenCount="9"/></Object>
            </Panel>
            """);
        var list = host.Put("Bench/List");
        var content = list.Find<UIListContent>("Content")!;
        content.ItemRenderer = AssetManager.Instace.LoadAtModule("Row", "Bench");
        content.DataProvider = new ListCollection(Enumerable.Range(0, rows).ToArray());
        host.Run(0.5f);
        // Drops what filling the list and the run before this one have counted.
        CountedRow.Drawings = 0;
        // 100 steps of 30 make 3,000, which is 30 rows at 100 each, so even the list of 50 rows
        // goes on beyond that.
        for (var step = 0; step < 100; step++)
        {
            list.Get<ScrollView>()!.ScrollBy(new System.Numerics.Vector2(0, 30));
            host.Tick();
        }

        return CountedRow.Drawings + content.Object.Children.Count;
    }
}

sealed class CountedRow : UIItemRenderer
{
    public static int Drawings { get; set; }

    protected override void CommitData() => Drawings++;
}
