/*
 * Builds small scenes with Sample, draws them and reads single pixels, whose colours tell what lay
 * on top, how strongly and where it was cut. Heights and widths count from the middle of the
 * picture, with y upwards, so a widget of 100 at zero reaches from -50 to 50. Other tests look at
 * what drawing leaves behind: the same picture from partial and full redraws, objects and images
 * let go, and no memory taken per frame. Changes to the scene are followed by a tick or a new draw
 * before they are checked.
 */
using System.Runtime.CompilerServices;
using SkiaSharp;

namespace Sixfold.Tests;

public class DrawingTests
{
    readonly Sample sample = new();

    [Fact]
    public void PanelsAreDrawnByDepthOrderAndTree()
    {
        // All panels fill the same square around the middle, so the one pixel that Top reads shows
        // which was drawn last.
        SceneObject Add(string name, int depth, int order, Colour tint, SceneObject? parent = null)
        {
            var panel = sample.PutPanel(name, depth, order, parent).Object;
            sample.Put<Sprite>("Fill", Vector2.Zero, new Vector2(100), panel).Tint = tint;
            return panel;
        }

        SKColor Top()
        {
            using var picture = sample.Draw();
            return sample.PixelAt(picture, 0, 0);
        }

        var red = Add("Red", 5, 0, new Colour(255, 0, 0));
        // Depth counts before order and tree: Green is a child of Red with order 9, but its depth
        // of 4 leaves it below.
        Add("Green", 4, 9, new Colour(0, 255, 0), red);
        Assert.Equal(SKColors.Red, Top());
        var blue = Add("Blue", 5, 0, new Colour(0, 0, 255));
        Assert.Equal(SKColors.Blue, Top());
        // At equal depth and order the later sibling lies on top, so taking Blue's index puts Red
        // over it.
        red.Index = blue.Index;
        Assert.Equal(SKColors.Red, Top());
        // Order counts before the place in the tree, and the depth of 6 set next counts before
        // order.
        blue.Get<Panel>()!.Order = 1;
        Assert.Equal(SKColors.Blue, Top());
        red.Get<Panel>()!.Depth = 6;
        Assert.Equal(SKColors.Red, Top());
        // Depth within a panel sorts that panel's own widgets: at -1 the new sprite goes under
        // Red's Fill.
        sample.Put<Sprite>("Over", Vector2.Zero, new Vector2(100), red).Depth = -1;
        Assert.Equal(SKColors.Red, Top());
    }

    [Fact]
    public void AlphaGoesDownThroughPanelsAndTintDoesNot()
    {
        var outer = sample.Put<Sprite>("Outer", new Vector2(200, 0), new Vector2(10));
        outer.Alpha = 0.5f;
        outer.Tint = new Colour(255, 0, 0);
        var panel = sample.PutPanel("Panel", 3, parent: outer.Object);
        panel.Alpha = 0.5f;
        // At -200 below a parent at 200 it lies in the middle, clear of the small outer sprite.
        sample.Put<Sprite>("Inner", new Vector2(-200, 0), new Vector2(100), panel.Object);

        using var picture = sample.Draw();

        var pixel = sample.PixelAt(picture, 0, 0);
        // Two halves make a quarter: 255 × 0.25 is about 64 over black. Equal channels show that
        // the red tint stayed with the outer sprite.
        Assert.InRange(pixel.Red, 62, 66);
        Assert.Equal((pixel.Red, pixel.Red), (pixel.Green, pixel.Blue));
    }

    [Fact]
    public void NestedWindowsIntersectAndFollowTheirOffset()
    {
        var outer = sample.PutPanel("Outer", 1);
        outer.Clip = new Area(Vector2.Zero, new Vector2(100));
        var inner = sample.PutPanel("Inner", 2, parent: outer.Object);
        inner.Clip = new Area(new Vector2(40, 0), new Vector2(100));
        sample.PutArea("Fill", Vector2.Zero, new Vector2(400), inner.Object);

        // Looks 2 units to either side of both edges and wants drawing and touch to agree on each
        // point.
        void Check(float left, float right)
        {
            using var picture = sample.Draw();
            foreach (var (x, isIn) in new[] { (left - 2, false), (left + 2, true), (right - 2, true), (right + 2, false) })
                Assert.Equal((isIn ? SKColors.White : SKColors.Black, isIn ? "Fill" : null), (sample.PixelAt(picture, x, 0), sample.Hit(x, 0)));
        }

        // The outer window spans -50 to 50 and the inner one -10 to 90, which leaves -10 to 50.
        Check(-10, 50);
        inner.ClipOffset = new Vector2(20, 0);
        // The offset moves the inner window to 10 to 110, and the outer one still ends it at 50.
        Check(10, 50);
        outer.Object.Position = new Vector2(30, 0);
        // The inner panel moves along with its parent: -20 to 80 and 40 to 140 share 40 to 80.
        Check(40, 80);
        inner.Scroll(new Vector2(-15, 0));
        // Scroll moves the content and shifts the window's offset the other way, so the edges stay
        // where they were.
        Check(40, 80);
    }

    [Fact]
    public void WhatGoesOnBeyondAWindowFadesAtItsEdge()
    {
        var text = PutFadingText();

        void Check(float top, float middle, float bottom)
        {
            using var picture = sample.Draw();
            foreach (var (y, light) in new[] { (95, top), (0, middle), (-95, bottom) })
                Assert.Equal(light, sample.PixelAt(picture, 0, y).Red / 255f, 0.05f);
        }

        // The column reaches from -300 to 100 in a window from -100 to 100. Nothing lies beyond
        // the top, so it stays bright; at -95, 5 units from the edge with a fade of 40, the light
        // is 5/40 = 0.125.
        Check(top: 1, middle: 1, bottom: 0.125f);
        text.Scroll(new Vector2(0, 100));
        Check(top: 0.125f, middle: 1, bottom: 0.125f);
        text.Scroll(new Vector2(0, 100));
        // Scrolled by 200 in all, the column spans -100 to 300: now it ends at the bottom and goes
        // on beyond the top.
        Check(top: 0.125f, middle: 1, bottom: 1);
    }

    [Fact]
    public void APictureThatIsDrawnWhereItChangesIsTheSameAsANewOne()
    {
        var text = PutFadingText();
        var label = sample.Put<Label>("Label", new Vector2(0, 60), new Vector2(180, 40), text.Object);
        (label.Text, label.HasOutline, label.Depth) = ("战力", true, 1);
        var turning = sample.Put<Sprite>("Turning", new Vector2(150, 20), new Vector2(90, 30));
        (turning.Tint, turning.Alpha) = (new Colour(255, 80, 0), 0.5f);
        // Kept for all steps, as is the record of changed parts: each redraw builds on the picture
        // before it, and one missed area would stay visible.
        using var surface = SKSurface.Create(new SKImageInfo(Screen.Width, Screen.Height));
        var changed = new ChangedParts();

        // The empty change comes first and gives the first full picture. The others widen a text,
        // turn a half-clear sprite beyond its old bounds, scroll and hide, so old places have to
        // be cleaned as well as new ones painted.
        foreach (var change in new Action[] { () => { }, () => label.Text = "战力9", () => turning.Object.Turn = 30, () => text.Scroll(new Vector2(0, 12)), () => label.Enabled = false })
        {
            change();
            sample.Tick();
            sample.Stage.Redraw(surface.Canvas, new Letterbox(1, default), changed);
            using var kept = surface.Snapshot();
            using var whole = Snapshot.TakeImage(sample.Stage);
            using var left = SKBitmap.FromImage(kept);
            using var right = SKBitmap.FromImage(whole);
            // Compares every byte, so even a slightly different blend at the rim of a redrawn part
            // fails.
            Assert.True(left.GetPixelSpan().SequenceEqual(right.GetPixelSpan()));
        }
    }

    [Fact]
    public void FramesStretchBetweenTheirBordersAndRegionsWrap()
    {
        var frame = sample.Put<Sprite>("Frame", Vector2.Zero, new Vector2(200, 100));
        (frame.Picture, frame.IsSliced) = ("frame", true);
        var halves = sample.Put<Picture>("Halves", new Vector2(0, 200), new Vector2(100));
        halves.Image = TwoHalves();
        // An area is given by its middle and size, so this one spans 0.25 to 1.25 of the width and
        // its last quarter wraps to the beginning.
        halves.Region = new Area(new Vector2(0.75f, 0.5f), Vector2.One);

        using var picture = sample.Draw();

        // The first point lies 7 units inside the left edge, the second 13 units inside both the
        // left and the top one: border and filling keep to their sides however the frame is
        // stretched.
        Assert.Equal(SKColors.White, sample.PixelAt(picture, -93, 0));
        Assert.Equal(SKColors.Blue, sample.PixelAt(picture, -87, 37));
        // At -48 the picture is read at 0.27, at -22 at 0.53, at 20 at 0.95 and at 30 at 1.05,
        // which wraps to 0.05. Blue lies below 0.5, red above.
        Assert.Equal((SKColors.Blue, SKColors.Red, SKColors.Red, SKColors.Blue), (
            sample.PixelAt(picture, -48, 200),
            sample.PixelAt(picture, -22, 200),
            sample.PixelAt(picture, 20, 200),
            sample.PixelAt(picture, 30, 200)));
    }

    /// <summary>The white picture lies on a clear sheet, and the background has no clear part.</summary>
    [Fact]
    public void VeilsAndTintedBackgroundsAreTheSameUpToTheirEdges()
    {
        using var sheet = SKSurface.Create(new SKImageInfo(20, 20));
        using var white = new SKPaint { Color = SKColors.White };
        sheet.Canvas.DrawRect(6, 6, 8, 8, white);
        using var ground = SKSurface.Create(new SKImageInfo(20, 20, SKColorType.Rgba8888, SKAlphaType.Opaque));
        ground.Canvas.Clear(new SKColor(200, 100, 50));
        var picture = sample.Put<Picture>("Ground", Vector2.Zero, new Vector2(200));
        (picture.Image, picture.Tint) = (new Image("ground", ground.Snapshot()), new Colour(51, 255, 102));
        var veil = sample.Put<Sprite>("Veil", new Vector2(50, 0), new Vector2(100, 200));
        // The clear rim around the white square must not bleed in when 8 pixels are stretched to
        // 100 by 200.
        veil.Atlas = new Atlas("veils", [new AtlasPicture("white", new Image("veils", sheet.Snapshot()), SKRectI.Create(6, 6, 8, 8), default)]);
        (veil.Tint, veil.Depth) = (new Colour(0, 0, 0, 128), 1);

        using var drawn = sample.Draw();

        foreach (var y in (int[])[-99, 0, 99])
        {
            // The tint multiplies each channel: 200 × 51/255 = 40, 100 × 255/255 = 100, 50 ×
            // 102/255 = 20. The veil's alpha of 128 then halves these to 20, 50 and 10.
            Assert.All((int[])[-99, -50, -1], x => Assert.Equal(new SKColor(40, 100, 20), sample.PixelAt(drawn, x, y)));
            Assert.All((int[])[1, 50, 99], x => Assert.Equal(new SKColor(20, 50, 10), sample.PixelAt(drawn, x, y)));
        }
    }

    [Fact]
    public void NothingKeepsAScreenThatWasClosed()
    {
        var closed = ShowAndClose();
        GC.Collect();
        Assert.False(closed.IsAlive);
    }

    [Fact]
    public void WhoeverHoldsADestroyedWidgetHoldsNoPicture()
    {
        var (sprite, picture) = (sample.Put<Sprite>("Sprite", Vector2.Zero, new Vector2(100)), sample.Put<Picture>("Picture", Vector2.Zero, new Vector2(100)));
        picture.Image = sprite.Source;
        foreach (var widget in (Widget[])[sprite, picture])
        {
            Assert.NotNull(widget.Source);
            widget.Object.Destroy();
            sample.Tick();
            // The variables still hold both widgets, so the picture has to be dropped by the
            // widget itself, not by the collector.
            Assert.Null(widget.Source);
        }
    }

    [Fact]
    public void PicturesOutOfSightRestUntilTheyAreShownAgain()
    {
        var path = Path.GetTempFileName();
        using var png = TwoHalves().Pixels!.Encode();
        // An image loaded from a bundle can be decoded again from its bytes, which is what lets it
        // rest in between.
        File.WriteAllBytes(path, BundleFile.Write([new BundlePart("halves", AssetKind.Image, png.ToArray())]));
        var image = Bundle.Open(path)!.Load<Image>("halves")!;
        image.Prepare();
        // Decoded but on no draw list, so nothing keeps its pixels.
        Tidy();
        Assert.False(image.IsDecoded);
        var widget = sample.Put<Picture>("Halves", Vector2.Zero, new Vector2(100));
        widget.Image = image;
        foreach (var isShown in (bool[])[true, false, true])
        {
            widget.Object.Active = isShown;
            using var drawn = sample.Draw();
            // The point lies in the blue left half. The third round shows that a rested image
            // comes back when it is drawn.
            Assert.Equal(isShown ? SKColors.Blue : SKColors.Black, sample.PixelAt(drawn, -20, 0));
            Tidy();
            Assert.Equal(isShown, image.IsDecoded);
        }

        File.Delete(path);

        void Tidy()
        {
            for (var round = 0; round < 3; round++)
                PictureMemory.Tidy(sample.Stage.DrawList, most: 0);
        }
    }

    [Fact]
    public void AFullScreenAllocatesNothing()
    {
        for (var i = 0; i < 600; i++)
            sample.Put<Sprite>("Sprite", new Vector2(i % 30 * 20 - 300, i / 30 * 40 - 400), new Vector2(18)).Alpha = i % 7 == 0 ? 0.5f : 1;
        var labels = new List<Label>();
        for (var i = 0; i < 200; i++)
        {
            var label = sample.Put<Label>("Label", new Vector2(i % 10 * 60 - 270, i / 10 * 40 - 400), new Vector2(60, 30));
            (label.Text, label.HasOutline) = ($"战力{i}", i % 2 == 0);
            labels.Add(label);
        }

        // Takes the calls and paints nothing, so the count is about the engine's own work.
        using var canvas = new SKNoDrawCanvas(640, 1138);
        void Frame()
        {
            // Moving all labels keeps a frame from being a plain repeat of the last. Over 60
            // frames they shift 60 units, so the last column, from 270 to 330, still reaches into
            // the picture.
            foreach (var label in labels)
                label.Object.Position += Vector2.UnitX;
            sample.Stage.Tick(Stage.TickLength);
            sample.Stage.Draw(canvas);
        }

        // The first frames may fill caches and grow lists; the ten after them are measured, for
        // this thread alone.
        for (var i = 0; i < 50; i++)
            Frame();
        var before = GC.GetAllocatedBytesForCurrentThread();
        for (var i = 0; i < 10; i++)
            Frame();
        Assert.Equal(0, GC.GetAllocatedBytesForCurrentThread() - before);
    }

    /// <summary>
    /// Kept out of line so that its locals are gone from the stack when the caller collects;
    /// inlined, they could keep the panel alive.
    /// </summary>
    [MethodImpl(MethodImplOptions.NoInlining)]
    WeakReference ShowAndClose()
    {
        void Draw()
        {
            sample.Tick();
            sample.Draw().Dispose();
        }

        var panel = sample.PutPanel("Closed", 1);
        sample.PutArea("Fill", Vector2.Zero, new Vector2(100), panel.Object);
        Draw();
        panel.Object.Destroy();
        // Drawn once more after the destruction, so that lists left from the last frame are filled
        // anew without the panel.
        Draw();
        return new WeakReference(panel.Object);
    }

    /// <summary>A white column of 400 in a window of 200 that shows its beginning.</summary>
    Panel PutFadingText()
    {
        var panel = sample.PutPanel("Text", 1);
        (panel.Clip, panel.Fade) = (new Area(Vector2.Zero, new Vector2(200)), 40);
        sample.Put<Sprite>("Fill", new Vector2(0, -100), new Vector2(200, 400), panel.Object);
        return panel;
    }

    /// <summary>
    /// Blue on the left, red on the right, so a pixel's colour tells which half of the image was
    /// read.
    /// </summary>
    static Image TwoHalves()
    {
        using var surface = SKSurface.Create(new SKImageInfo(100, 100));
        surface.Canvas.Clear(SKColors.Blue);
        using var red = new SKPaint { Color = SKColors.Red };
        surface.Canvas.DrawRect(50, 0, 50, 100, red);
        return new Image("halves", surface.Snapshot());
    }
}
