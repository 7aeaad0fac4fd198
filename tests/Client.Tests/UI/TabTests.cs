/*
 * Checks two controls that answer to touch: tabs of which one is chosen at a time, and items that
 * change places when dragged. Both are put into a ClientHost and moved by simulated taps and
 * drags, and the results are read from the scene objects.
 */
using Sixfold.Workbench;

namespace Sixfold.Tests;

public sealed class TabTests : IDisposable
{
    readonly ClientHost host = new();

    public void Dispose() => host.Dispose();

    [Fact]
    public void ATapChoosesOneTabOfItsGroup()
    {
        var place = host.Put("Common/LabelAlert");
        Toggle[] tabs = [.. Enumerable.Range(0, 2).Select(i => ToggleTabController.Show(place, $"第{i}页", i, 1, 160, 60)!)];
        // Moves the second tab away from the first, so that each can be tapped on its own.
        tabs[1].Object.Position = new Vector2(0, 200);
        // Even with isEnable off, a tap still chooses this tab and releases the other, as the
        // checks below expect.
        tabs[1].Object.Get<ToggleTabController>()!.isEnable = false;
        host.Tick();
        host.Tap(tabs[0].Object);
        Assert.Equal((true, false), (tabs[0].IsOn, tabs[1].IsOn));
        host.Tap(tabs[1].Object);
        Assert.Equal((false, true), (tabs[0].IsOn, tabs[1].IsOn));
        Assert.Equal(["botton5", "botton6"], tabs.Select(static tab => tab.Object.Find<Sprite>("SpriteSelect")!.Picture));
        Assert.False(tabs[1].Object.Find("Flag")!.Active);
        RedDot.Show(tabs[1].Object, true);
        Assert.True(tabs[1].Object.Find("Flag")!.Active);
        Assert.Equal(("第1页", 150, new Vector2(72, 26)), (tabs[1].Object.Find<Label>("LabelSelect")!.Text, tabs[1].Object.Find<Label>("LabelSelect")!.Size.X, tabs[1].Object.Find("Flag")!.Position));
    }

    [Fact]
    public void AnItemChangesPlacesWithTheOneItIsDroppedOn()
    {
        host.AddTemplate("Sample/Slots", """
            <Panel name="Slots" root="true"><DropContainer/>
              <Widget name="A" size="80 80" pos="-100 0"><TouchArea/><ExchangeDragDropItem posorign="-100 0"/></Widget>
              <Widget name="B" size="80 80" pos="100 0"><TouchArea/><ExchangeDragDropItem posorign="-100 0"/></Widget>
            </Panel>
            """);
        var slots = host.Put("Sample/Slots");
        // A starts at -100 and is dropped 10 too high on B. Both end exactly on each other's old
        // place, so the inexact drop leaves no trace.
        host.Drag("Slots/A", 200, 10);
        Assert.Equal((new Vector2(100, 0), new Vector2(-100, 0)), (slots.Find("A")!.Position, slots.Find("B")!.Position));
        // Nothing lies where this drag ends, so A goes back to the place it won by the exchange,
        // not to its first one.
        host.Drag("Slots/A", 0, 300);
        Assert.Equal(new Vector2(100, 0), slots.Find("A")!.Position);
    }
}
