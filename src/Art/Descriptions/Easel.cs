using Sixfold.Art.Drawing;

namespace Sixfold.Art.Descriptions;

/// <summary>What a drawing method gets: the canvas, how large the picture is in its own units, and its description.</summary>
/// <param name="Line">Thickness of outlines, holes and shadows: 1 for large pictures, more for those that are shown small.</param>
/// <param name="Moment">Of an animation, from 0 up to, but not including, 1.</param>
sealed record Easel(SKCanvas Canvas, Row Row, float Width, float Height, float Line = 1, float Moment = 0)
{
    public SKRect Area => new(0, 0, Width, Height);
    public SKPoint Centre => new(Width / 2, Height / 2);
    public int Quality => Row.Quality;

    /// <summary>Where the drawing's own coordinates lie on the canvas. Shapes are moved, not the canvas, so that the light always falls from the upper left.</summary>
    public SKMatrix Place { get; init; } = SKMatrix.Identity;

    /// <summary>The same picture in turned and scaled coordinates around a point.</summary>
    public Easel At(float x, float y, float degrees = 0, float scale = 1, bool mirrored = false)
    {
        var place = Place.PreConcat(SKMatrix.CreateTranslation(x, y)).PreConcat(SKMatrix.CreateRotationDegrees(degrees)).PreConcat(SKMatrix.CreateScale(mirrored ? -scale : scale, scale));
        return this with { Place = place, Line = Line };
    }

    /// <summary>A piece of hide in this picture's line thickness.</summary>
    public void Hide(SKPath shape, SKColor colour, params ReadOnlySpan<SKPath> cuts)
    {
        using var placed = Moved(shape);
        using var pattern = cuts.IsEmpty ? null : Cut.Join(cuts);
        pattern?.Transform(Place);
        Drawing.Hide.Draw(Canvas, placed, colour, pattern, Line);
    }

    public void Hide(string shape, SKColor colour, params ReadOnlySpan<SKPath> cuts)
    {
        using var path = Cut.Svg(shape);
        Hide(path, colour, cuts);
    }

    /// <summary>A drawn line with a dark edge, for cords, staffs and folds.</summary>
    public void Stroke(SKPath line, SKColor colour, float width)
    {
        using var placed = Moved(line);
        var size = width * Zoom;
        using (var edge = Paint.Line(Palette.Outline, size + 4.6f * Line)) Canvas.DrawPath(placed, edge);
        using (var body = Paint.Line(colour, size)) Canvas.DrawPath(placed, body);
        Canvas.Save();
        Canvas.Translate(-size * .16f, -size * .18f);
        using (var shine = Paint.Line(colour.Lit(.9f).WithAlpha(150), size * .3f)) Canvas.DrawPath(placed, shine);
        Canvas.Restore();
    }

    public void Stroke(string line, SKColor colour, float width)
    {
        using var path = Cut.Svg(line);
        Stroke(path, colour, width);
    }

    /// <summary>A plain line on a piece already drawn: folds, seams, features.</summary>
    public void Ink(string line, SKColor colour, float width)
    {
        using var path = Cut.Svg(line);
        path.Transform(Place);
        using var ink = Paint.Line(colour, width * Zoom);
        Canvas.DrawPath(path, ink);
    }

    /// <summary>A plain area on a piece already drawn.</summary>
    public void Fill(string shape, SKColor colour)
    {
        using var path = Cut.Svg(shape);
        path.Transform(Place);
        using var fill = Paint.Fill(colour);
        Canvas.DrawPath(path, fill);
    }

    public void Rivet(float x, float y, float radius = 6)
    {
        var point = Place.MapPoint(x, y);
        Drawing.Rivet.Draw(Canvas, point.X, point.Y, radius * Zoom);
    }

    /// <summary>Soft light, added to what is below it.</summary>
    public void Glow(float x, float y, float radius, SKColor colour)
    {
        var point = Place.MapPoint(x, y);
        using var glow = Paint.Glow(point, radius * Zoom, colour, colour.Faded(.45f), colour.WithAlpha(0));
        Canvas.DrawCircle(point, radius * Zoom, glow);
    }

    float Zoom => Place.MapRadius(1);

    SKPath Moved(SKPath path)
    {
        var moved = new SKPath(path);
        moved.Transform(Place);
        return moved;
    }

    /// <summary>The description's dye: a named one or #rrggbb.</summary>
    public SKColor Tone(string key = "tone", string otherwise = "gold") => Dye(Row.Text(key, otherwise));

    static SKColor Dye(string name) => name switch
    {
        "gold" => Palette.Gold,
        "silver" => Palette.Silver,
        "copper" => new(0xe0, 0x94, 0x58),
        "ember" => new(0xd4, 0x62, 0x28),
        "indigo" => new(0x3a, 0x44, 0x74),
        "red" => Palette.Red,
        "green" => Palette.Green,
        "blue" => Palette.Blue,
        "purple" => Palette.Purple,
        "grey" => new(0x6c, 0x6a, 0x72),
        "ink" => Palette.Ink,
        "paper" => Palette.Bone,
        "wood" => Palette.Wood,
        _ => SKColor.Parse(name),
    };
}
