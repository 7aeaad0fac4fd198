/*
 * Checks the arithmetic of the layout components: boxes that stack their children, widgets that
 * grow with their content, and anchors that hold an object to a side. Each test describes a small
 * scene in XML, which Put registers and places, and compares positions and sizes with numbers
 * worked out by hand.
 */
using Sixfold.Workbench;

namespace Sixfold.Tests;

public sealed class LayoutTests : IDisposable
{
    readonly ClientHost host = new();

    public void Dispose() => host.Dispose();

    SceneObject Put(string xml)
    {
        host.AddTemplate("Sample/Layout", xml);
        return host.Put("Sample/Layout");
    }

    /// <summary>Requests of one frame make one pass, and a text that grew pushes everything around it outwards.</summary>
    [Fact]
    public void ContentThatGrowsStacksAndStretchesWhatIsAroundIt()
    {
        var layout = Put("""
            <Widget name="Layout" size="100 10">
              <UIAutoSize baseTransform="@Box" gap="20"/>
              <Object name="Box">
                <UILayoutBox gap="10" autoSize="true"/>
                <Widget name="A" size="100 50" pivot="Top"/>
                <Widget name="B" size="100 80" pivot="Top" active="false"/>
                <Widget name="C" size="100 30" pivot="Top" scale="2 2"/>
                <Widget name="D" size="100 40" pivot="Top"/>
              </Object>
            </Widget>
            """);
        var box = layout.Find<UILayoutBox>("Box")!;
        var passes = 0;
        box.onFinished = () => passes++;
        // Asked for twice before the host runs, yet onFinished must be called only once.
        box.layoutNow = true;
        box.layoutNow = true;
        host.Run(0.1f);
        Assert.Equal(1, passes);
        // B is inactive and takes no room. C starts below A at -(50 + 10) = -60, and since its
        // scale doubles 30 to 60, D starts at -60 - 60 - 10 = -130.
        Assert.Equal([0, -60, -130], new[] { "A", "C", "D" }.Select(name => layout.Find("Box/" + name)!.Position.Y));
        // D ends at -170, and the gap of 20 makes 190.
        Assert.Equal(190, layout.Get<Widget>()!.Size.Y);

        layout.Find("Box/B")!.Active = true;
        box.layoutNow = true;
        host.Run(0.1f);
        // B adds its 80 and one more gap of 10.
        Assert.Equal(280, layout.Get<Widget>()!.Size.Y);
    }

    /// <summary>
    /// The stage is 640 by 1138. Module anchors measure down from the top, so the bottom is -1138 +
    /// 20 = -1118; popup anchors measure from the middle, so the top is 569 - 50 = 519. The Only
    /// sides leave the other coordinate at its 5 or 6.
    /// </summary>
    [Theory]
    [InlineData("""<UIModuleAnchor side="BottomRight" offset="-10 20"/>""", 310, -1118)]
    [InlineData("""<UIModuleAnchor side="OnlyLeft"/>""", -320, 6)]
    [InlineData("""<UIPopupAnchor side="Top" offset="0 -50"/>""", 0, 519)]
    [InlineData("""<UIPopupAnchor side="OnlyTop" offset="0 -50"/>""", 5, 519)]
    [InlineData("""<UIBoundAnchor side="TopLeft"/>""", -100, 50)]
    public void AnAnchorHoldsItsSide(string anchor, float x, float y)
    {
        var layout = Put($"""<Widget name="Layout" size="200 100"><Object name="Held" pos="5 6">{anchor}</Object></Widget>""");
        Assert.Equal(new Vector2(x, y), layout.Find("Held")!.Position);
    }
}
