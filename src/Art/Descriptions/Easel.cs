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

    /// <summary>A piece of hide in this picture's line thickness.</summary>
    public void Hide(SKPath shape, SKColor colour, params ReadOnlySpan<SKPath> cuts)
    {
        if (cuts.IsEmpty) Drawing.Hide.Draw(Canvas, shape, colour, null, Line);
        else Drawing.Hide.Draw(Canvas, shape, colour, Cut.Join(cuts), Line);
    }

    public void Hide(string shape, SKColor colour, params ReadOnlySpan<SKPath> cuts) => Hide(Cut.Svg(shape), colour, cuts);

    /// <summary>A drawn line with a dark edge, for cords, staffs and folds.</summary>
    public void Stroke(SKPath line, SKColor colour, float width)
    {
        using (var edge = Paint.Line(Palette.Outline, width + 2.6f * Line)) Canvas.DrawPath(line, edge);
        using (var body = Paint.Line(colour, width)) Canvas.DrawPath(line, body);
        Canvas.Save();
        Canvas.Translate(-width * .16f, -width * .18f);
        using (var shine = Paint.Line(colour.Lit(.9f).WithAlpha(150), width * .3f)) Canvas.DrawPath(line, shine);
        Canvas.Restore();
    }

    public void Stroke(string line, SKColor colour, float width) => Stroke(Cut.Svg(line), colour, width);

    public void Rivet(float x, float y, float radius = 6) => Drawing.Rivet.Draw(Canvas, x, y, radius);

    /// <summary>Soft light, added to what is below it.</summary>
    public void Glow(float x, float y, float radius, SKColor colour)
    {
        using var glow = Paint.Glow(new(x, y), radius, colour, colour.Faded(.45f), colour.WithAlpha(0));
        Canvas.DrawCircle(x, y, radius, glow);
    }

    /// <summary>Draws in turned, scaled units around a point.</summary>
    public void Around(float x, float y, float degrees, float scale, Action draw)
    {
        Canvas.Save();
        Canvas.Translate(x, y);
        Canvas.RotateDegrees(degrees);
        Canvas.Scale(scale);
        draw();
        Canvas.Restore();
    }

    /// <summary>The description's dye: a named one or #rrggbb.</summary>
    public SKColor Tone(string key = "tone", string otherwise = "gold") => Dye(Row.Text(key, otherwise));

    static SKColor Dye(string name) => name switch
    {
        "gold" => Palette.Gold,
        "silver" => Palette.Silver,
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
