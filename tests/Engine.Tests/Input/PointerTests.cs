/*
 * Sends moves, presses and releases into a small scene and checks who hears them. Listeners write
 * into one shared list, so a test compares the whole order of touches, drags and clicks as text.
 * Positions count from the middle of the picture, with y upwards. Sample passes the input on and
 * ticks the stage; where a test calls the stage's Input itself, it does so to leave out the tick
 * or to reach a call of its own. The later tests follow lists and items that move under the
 * pointer.
 */
namespace Sixfold.Tests;

public class PointerTests
{
    readonly Sample sample = new();
    readonly List<string> heard = [];

    /// <summary>
    /// Writes down what reaches a component. Entering and leaving are left out, so the expected
    /// texts hold presses, drags, releases and clicks.
    /// </summary>
    sealed class Listener : Component, ITouched
    {
        public List<string>? Heard;
        public bool Drags;

        bool ITouched.TakesDrags => Drags;

        void ITouched.OnTouch(Touch touch)
        {
            if (touch.Kind is not (TouchKind.Entered or TouchKind.Left))
                Heard!.Add(touch.Kind == TouchKind.Dragged ? $"Dragged {touch.Moved.X:0}" : touch.Kind.ToString());
        }

        protected internal override void OnClick() => Heard!.Add("OnClick");
    }

    /// <summary>
    /// Returns the object it was given, so the call can wrap its creation.
    /// </summary>
    SceneObject Listen(SceneObject place, bool drags = false)
    {
        var listener = place.Add<Listener>();
        (listener.Heard, listener.Drags) = (heard, drags);
        return place;
    }

    [Fact]
    public void APopupTakesAllTouchesButThoseOfTheMessageBox()
    {
        var all = new Vector2(640, 1138);
        sample.PutArea("Button", new Vector2(0, 500), new Vector2(60), sample.PutPanel("Bar", 4, 1).Object);
        Assert.Equal("Button", sample.Hit(0, 500));

        var popup = sample.PutPanel("Popup", 70).Object;
        popup.Add<TouchArea>().Size = all;
        sample.PutArea("Close", new Vector2(200, 300), new Vector2(50), popup);
        // The button still lies there, but the popup's full-size area takes the touch before the
        // bar of depth 4.
        Assert.Equal(("Popup", "Close"), (sample.Hit(0, 500), sample.Hit(200, 300)));
        popup.Get<TouchArea>()!.Size = all * 2;
        // The area is now 1280 wide and reaches 640 to the side, yet x = 330 is outside the
        // picture, which ends at 320.
        Assert.Null(sample.Hit(330, 0));

        sample.PutPanel("Waiting", 800).Object.Add<TouchArea>().Size = all;
        var box = sample.PutPanel("Box", 888).Object;
        sample.PutArea("Yes", Vector2.Zero, new Vector2(100, 40), box);
        // The box has no area of its own beyond its button, so it takes touches there and leaves
        // the rest to Waiting.
        Assert.Equal(("Waiting", "Yes"), (sample.Hit(200, 300), sample.Hit(0, 0)));

        // No scale, switched off or destroyed: none of them may go on taking touches, so the
        // button is reached again.
        popup.Scale = Vector2.Zero;
        box.Active = false;
        sample.Stage.SceneRoot?.Destroy();
        sample.Root.Find("Waiting")!.Destroy();
        Assert.Equal("Button", sample.Hit(0, 500));
    }

    sealed class Window : Component
    {
        public int Clicks;
        bool isReady;

        protected internal override void OnStart() => isReady = true;

        /// <summary>
        /// A click before OnStart counts 100, so the sum tells an early click from a proper one.
        /// </summary>
        protected internal override void OnClick() => Clicks += isReady ? 1 : 100;
    }

    /// <summary>Somebody clicks faster than the game ticks.</summary>
    [Fact]
    public void WhatAClickHasOpenedIsReadyForTheNextOne()
    {
        var button = sample.PutArea("Button", Vector2.Zero, new Vector2(60));
        Window? window = null;
        button.Clicked.Add(() =>
        {
            var popup = sample.PutPanel("Popup", 70).Object;
            popup.Add<TouchArea>().Size = new Vector2(640, 1138);
            window = popup.Add<Window>();
        });
        sample.MoveTo(0, 0);
        // No tick between the clicks: the second lands on the popup that the first has opened. A
        // result of 100 would mean it was clicked before its start.
        for (var click = 0; click < 2; click++)
        {
            sample.Stage.Input.Press();
            sample.Stage.Input.Release();
        }

        sample.Tick();
        Assert.Equal(1, window?.Clicks);
    }

    [Fact]
    public void ADoubleClickDoesNotReachWhatItsFirstHalfHasOpened()
    {
        var clicks = new List<string>();
        var popup = sample.PutPanel("Popup", 70).Object;
        popup.Add<TouchArea>().Size = new Vector2(640, 1138);
        popup.Clicked.Add(() => clicks.Add("popup"));
        popup.Active = false;
        var button = sample.PutArea("Button", Vector2.Zero, new Vector2(60));
        button.Clicked.Add(() => clicks.Add("button"));
        void Click(bool isSecond)
        {
            sample.MoveTo(0, 0);
            // The flag marks the press as the second half of a double click.
            sample.Stage.Input.Press(isSecond);
            sample.Stage.Input.Release();
            sample.Tick();
        }

        Click(isSecond: false);
        Click(isSecond: true);
        popup.Active = true;
        Click(isSecond: true);
        // The button hears both halves of its own double click. Once the popup is open, a second
        // half reaches neither the popup nor the button under it.
        Assert.Equal(["button", "button"], clicks);
        Click(isSecond: false);
        Assert.Equal(["button", "button", "popup"], clicks);
    }

    [Theory]
    [InlineData("", "Pressed Released OnClick button clicked")]
    [InlineData("unusable", "Pressed Released")]
    [InlineData("off", "Pressed Released")]
    [InlineData("removed", "Pressed Released OnClick clicked")]
    public void AClickGoesToComponentsThenTheButtonThenTheObject(string state, string expected)
    {
        var place = Listen(sample.PutArea("Get", Vector2.Zero, new Vector2(100)));
        var button = place.Add<Button>();
        button.Clicked.Add(() => heard.Add("button"));
        place.Clicked.Add(() => heard.Add("clicked"));
        // The button gets its start before its state changes, so each case begins with a working
        // one.
        sample.Tick();
        // An unusable or switched-off button stops the click for the whole object; a removed one
        // leaves the component and the object to hear it.
        button.Usable = state != "unusable";
        button.Enabled = state != "off";
        if (state == "removed")
            button.Destroy();

        sample.Click(20, 20);

        Assert.Equal(expected, string.Join(' ', heard));
    }

    /// <summary>
    /// The area reaches 50 to the side. For one that takes no drags, 30 is still inside and clicks,
    /// 90 is outside and does not. For one that does, 8 is still a click and 30 a drag, reported
    /// with its full distance.
    /// </summary>
    [Theory]
    [InlineData(false, 8, "Pressed Released OnClick")]
    [InlineData(false, 30, "Pressed Released OnClick")]
    [InlineData(false, 90, "Pressed Released")]
    [InlineData(true, 8, "Pressed Released OnClick")]
    [InlineData(true, 30, "Pressed DragStarted Dragged 30 DragEnded Released")]
    public void AMoveIsADragOrAClick(bool takesDrags, float distance, string expected)
    {
        Listen(sample.PutArea("Row", Vector2.Zero, new Vector2(100)), takesDrags);

        sample.Press(0, 0);
        sample.MoveTo(distance, 0);
        sample.Release();

        Assert.Equal(expected, string.Join(' ', heard));
    }

    [Theory]
    [InlineData(0, "Pressed Released")]
    [InlineData(30, "Pressed DragStarted Dragged 30 DragEnded Released")]
    public void ATouchWhoseReleaseIsLostClicksNothingAndHoldsNothing(float distance, string expected)
    {
        Listen(sample.PutArea("Row", Vector2.Zero, new Vector2(100)), drags: true);

        sample.Press(0, 0);
        sample.MoveTo(distance, 0);
        // The touch ends without a click, even at distance 0, but a drag under way is still closed
        // properly. The move and release that follow belong to nothing and are not heard.
        sample.Stage.Input.LetGo();
        sample.Tick();
        sample.MoveTo(-40, 0);
        sample.Release();

        Assert.Equal(expected, string.Join(' ', heard));
    }

    [Fact]
    public void AListScrollsUnderTheFingerAndCutsItsRows()
    {
        var panel = sample.PutPanel("List", 3);
        panel.Clip = new Area(Vector2.Zero, new Vector2(200, 200));
        panel.Object.Add<ScrollView>();
        for (var i = 0; i < 10; i++)
            Listen(sample.PutArea($"Row{i}", new Vector2(0, 80 - i * 60), new Vector2(200, 50), panel.Object)).Add<DragForwarder>();
        // Row3 spans -125 to -75 and the window ends at -100, so the row is cut there for touches
        // too.
        Assert.Equal(("Row3", null), (sample.Hit(0, -99), sample.Hit(0, -101)));

        sample.Press(0, -90);
        sample.MoveTo(0, -60);

        // The list went up by 30, so Row3 now spans -95 to -45 and holds both points; the window
        // itself did not move.
        Assert.Equal(("Row3", "Row3"), (sample.Hit(0, -60), sample.Hit(0, -90 + 10)));
        Assert.Equal(30, panel.Object.Position.Y, 0.01f);
        sample.Release();
        // A row hands its drag on to the list, and a touch that became a drag is no click for the
        // row.
        Assert.DoesNotContain("OnClick", heard);
    }

    /// <summary>Behind the list lies what takes clicks, or nothing.</summary>
    [Theory]
    [InlineData(true)]
    [InlineData(false)]
    public void TheGapsBetweenRowsScrollAndLetClicksThrough(bool hasBackground)
    {
        if (hasBackground)
            Listen(sample.PutArea("Background", Vector2.Zero, new Vector2(640, 1138)));
        var panel = sample.PutPanel("List", 3);
        panel.Clip = new Area(Vector2.Zero, new Vector2(200, 200));
        panel.Object.Add<ScrollView>();
        for (var i = 0; i < 10; i++)
            sample.PutArea($"Row{i}", new Vector2(0, 80 - i * 60), new Vector2(200, 50), panel.Object).Add<DragForwarder>();

        // Row0 spans 55 to 105 and Row1 -5 to 45, so 50 is in the gap between them.
        sample.Click(0, 50);
        Assert.Equal(hasBackground ? "Pressed Released OnClick" : "", string.Join(' ', heard));
        sample.Stage.Input.Wheel(-1);
        sample.Tick();
        // One notch of the wheel towards the person moves the list by 90.
        Assert.Equal(90, panel.Object.Position.Y, 0.01f);
        // With the list at 90 this is -10 in its own units, in the gap between Row1 and Row2.
        sample.Press(0, 80);
        sample.MoveTo(0, 110);
        Assert.Equal(120, panel.Object.Position.Y, 0.01f);
        // By now a row lies where the finger began, and new ones come in.
        sample.PutArea("Row10", new Vector2(0, -520), new Vector2(200, 50), panel.Object).Add<DragForwarder>();
        sample.Tick();
        sample.MoveTo(0, 140);
        // The 60 units since the press are added to the 90: the drag holds on to the list even
        // outside its window, and neither the row under its start nor the new one takes it over.
        Assert.Equal(150, panel.Object.Position.Y, 0.01f);
    }

    [Fact]
    public void AListComesBackToItsPlaceWhateverBecomesOfTheTouchedRow()
    {
        var panel = sample.PutPanel("List", 3);
        panel.Object.Position = new Vector2(0, -135);
        panel.Clip = new Area(Vector2.Zero, new Vector2(200, 200));
        var scroll = panel.Object.Add<ScrollView>();
        for (var i = 0; i < 10; i++)
            sample.PutArea($"Row{i}", new Vector2(0, 70 - i * 60), new Vector2(200, 60), panel.Object).Add<DragForwarder>();
        scroll.ScrollBy(new Vector2(0, 130));
        scroll.Reset();
        // The window starts at -35, and Row0 spans -95 to -35 below it, so the first row is back
        // at the top.
        Assert.Equal((-135, "Row0"), (MathF.Round(panel.Object.Position.Y, 3), sample.Hit(0, -40)));

        sample.Press(0, -60);
        sample.MoveTo(0, -160);
        // Pulled 100 beyond its beginning, the list follows by more than 45.
        Assert.True(panel.Object.Position.Y < -180);
        // The touched row goes in the middle of the drag. The list must still return to where it
        // began, not to where the remaining rows now start.
        panel.Object.Find("Row0")!.Destroy();
        sample.Release();
        sample.Tick(120);
        Assert.Equal(-135, panel.Object.Position.Y, 0.01f);
    }

    [Fact]
    public void ABlockerEndsADragAndAHiddenTargetHearsNoClick()
    {
        var row = Listen(sample.PutArea("Row", Vector2.Zero, new Vector2(100)), drags: true);
        sample.Press(0, 0);
        sample.MoveTo(30, 0);
        sample.PutPanel("Box", 888).Object.Add<TouchArea>().Size = new Vector2(640, 1138);
        // The tick notices the blocker and ends the drag, so the move to 60 is not heard any more.
        sample.Tick();
        sample.MoveTo(60, 0);
        sample.Release();
        Assert.Equal("Pressed DragStarted Dragged 30 DragEnded Released", string.Join(' ', heard));

        heard.Clear();
        sample.Root.Find("Box")!.Destroy();
        sample.Press(0, 0);
        row.Active = false;
        // The row was hidden after the press, so it hears neither the release nor a click.
        sample.Release();
        Assert.Equal("Pressed", string.Join(' ', heard));
    }

    /// <summary>
    /// The cell spans 160 to 240: dropped at 200 the item moves into it, dropped at 100 it has no
    /// target and goes home.
    /// </summary>
    [Theory]
    [InlineData(200, "Cell", "Cell")]
    [InlineData(100, "Home", null)]
    public void AnItemMovesIntoAContainerOrBack(float dropAt, string parent, string? target)
    {
        var cell = sample.PutArea("Cell", new Vector2(200, 0), new Vector2(80));
        cell.Add<DropContainer>();
        var home = new SceneObject("Home", sample.Root) { Position = new Vector2(-100, 0) };
        var item = sample.PutArea("Item", Vector2.Zero, new Vector2(50), home);
        var drag = item.Add<Item>();

        sample.Press(-100, 0);
        sample.MoveTo(0, 0);
        // World positions count in halves of the picture's height, so × 569 turns them into units.
        // The item followed the pointer by 100, from -100 to 0.
        Assert.Equal(new Vector2(0, 0), item.WorldPosition * 569, (left, right) => Vector2.Distance(left, right) < 0.01f);
        sample.MoveTo(dropAt, 0);
        sample.Release();

        // The item itself lies under the pointer when it is dropped, yet the target is the cell
        // beneath it.
        Assert.Equal((parent, target), (item.Parent!.Name, drag.Target?.Name));
        Assert.Equal("Item", sample.Hit(item.WorldPosition.X * 569, 0));
    }

    [Fact]
    public void ADraggedItemReturnsUnderABlockerAndGoesWithItsScreen()
    {
        var screen = sample.PutPanel("Screen", 3).Object;
        var item = sample.PutArea("Item", Vector2.Zero, new Vector2(50), screen);
        item.Add<DragItem>();
        void Drag()
        {
            sample.Press(0, 0);
            sample.MoveTo(30, 0);
            // While it is dragged the item hangs in a layer of its own, outside its screen.
            Assert.Equal("DragLayer", item.Parent!.Name);
        }

        Drag();
        var box = sample.PutPanel("Box", 888).Object;
        box.Add<TouchArea>().Size = new Vector2(640, 1138);
        sample.Tick();
        // The blocker alone sends it back to its old parent and place; the button is still held.
        Assert.Equal(("Screen", Vector2.Zero), (item.Parent!.Name, item.Position));

        box.Destroy();
        // Ends the old touch before the next drag presses again.
        sample.Release();
        Drag();
        screen.Destroy();
        sample.Tick();
        // The item hung in the drag layer, not below the screen, and must go with it all the same.
        // The reference is still set: a destroyed object compares equal to null, which is why ==
        // is used here.
        Assert.True(item == null);
    }

    sealed class Item : DragItem
    {
        public SceneObject? Target;

        /// <summary>
        /// Notes the target, null for a drop on nothing, and leaves the move itself to the base.
        /// </summary>
        protected internal override void OnDropped(SceneObject? target)
        {
            Target = target;
            base.OnDropped(target);
        }
    }
}
