/*
 * Builds a small stage for the tests and drives it by hand. The constructor makes a root whose
 * units are those of the picture, the Put methods hang widgets, touch areas and panels under it,
 * and the input methods move or press and then tick, so that the stage has handled the input when
 * they return. Hit and Draw look at the outcome.
 */
using SkiaSharp;

namespace Sixfold.Tests;

/// <summary>A stage with an interface root in units of the picture, and quick ways to put things there.</summary>
sealed class Sample
{
    public readonly Stage Stage = new();
    public readonly SceneObject Root;

    public Sample()
    {
        // The picture is 2 world units high, so half of Screen.Height under the root is 1 in the
        // world. Hit uses the same factor.
        Root = new SceneObject("UI") { Scale = new Vector2(2f / Screen.Height) };
        Root.Add<Panel>().IsRoot = true;
    }

    /// <summary>A white picture "white" of 20 × 20 and a "frame" with borders of 10.</summary>
    public static Atlas Atlas { get; } = MakeAtlas();

    public T Put<T>(string name, Vector2 position, Vector2 size, SceneObject? parent = null) where T : Widget, new()
    {
        // Without a parent the widget goes directly under the root.
        var widget = new SceneObject(name, parent ?? Root) { Position = position }.Add<T>();
        widget.Size = size;
        if (widget is Sprite sprite)
            (sprite.Atlas, sprite.Picture) = (Atlas, "white");
        return widget;
    }

    public SceneObject PutArea(string name, Vector2 position, Vector2 size, SceneObject? parent = null)
    {
        var place = Put<Sprite>(name, position, size, parent).Object;
        place.Add<TouchArea>();
        return place;
    }

    public Panel PutPanel(string name, int depth, int order = 0, SceneObject? parent = null)
    {
        var panel = new SceneObject(name, parent ?? Root).Add<Panel>();
        (panel.Depth, panel.Order) = (depth, order);
        return panel;
    }

    public void Tick(int count = 1)
    {
        for (var i = 0; i < count; i++)
            Stage.Tick(Stage.TickLength);
    }

    /// <summary>Points are relative to the middle of the picture, as objects under the root are.</summary>
    public void MoveTo(float x, float y)
    {
        // Input counts from a corner with Y upwards, hence the added halves.
        Stage.Input.MoveTo(new Vector2(Screen.Width / 2f + x, Screen.Height / 2f + y));
        Tick();
    }

    public void Press(float x, float y)
    {
        MoveTo(x, y);
        Stage.Input.Press();
        Tick();
    }

    public void Release()
    {
        Stage.Input.Release();
        Tick();
    }

    /// <summary>
    /// Takes three ticks: one each for moving, pressing and releasing.
    /// </summary>
    public void Click(float x, float y)
    {
        Press(x, y);
        Release();
    }

    public string? Hit(float x, float y) => Stage.Input.TargetAt(new Vector2(x, y) * (2f / Screen.Height))?.Name;

    /// <summary>
    /// Rows of a bitmap count downwards, so Y is subtracted here.
    /// </summary>
    public SKColor PixelAt(SKBitmap picture, float x, float y) => picture.GetPixel((int)(Screen.Width / 2f + x), (int)(Screen.Height / 2f - y));

    /// <summary>
    /// The caller owns the bitmap, which outlives the image disposed here.
    /// </summary>
    public SKBitmap Draw()
    {
        using var image = Snapshot.TakeImage(Stage);
        return SKBitmap.FromImage(image);
    }

    static Atlas MakeAtlas()
    {
        using var surface = SKSurface.Create(new SKImageInfo(64, 32));
        surface.Canvas.Clear(SKColors.White);
        using var blue = new SKPaint { Color = SKColors.Blue };
        // The blue square is exactly the middle of "frame": 32 + 10 across and 0 + 10 down, inside
        // borders of 10.
        surface.Canvas.DrawRect(42, 10, 10, 10, blue);
        var sheet = new Image("sheet", surface.Snapshot());
        return new Atlas("Sample", [
            new AtlasPicture("white", sheet, SKRectI.Create(2, 2, 20, 20), default),
            new AtlasPicture("frame", sheet, SKRectI.Create(32, 0, 30, 30), new Borders(10, 10, 10, 10)),
        ]);
    }
}
