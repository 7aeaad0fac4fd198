/*
 * Builds houses, towers, gates, bridges and walls from cut shapes on an easel. For the buildings y
 * is the foot and they rise towards smaller y; for Roof it is the line of the eaves. House and
 * Pagoda work from the ground up, each level as wall, Windows and Roof, so a higher level covers
 * the ridge below it. Gate and Bridge are drawn in units of their own, 320 and 300 wide, and
 * scaled through e.At. Other scenes also call Roof directly. The colours are the only shared data
 * and don't change.
 */
using Sixfold.Art.Descriptions;
using Sixfold.Art.Drawing;

namespace Sixfold.Art.Scenes;

/// <summary>Houses, towers and gates, cut like the figures, with lamps behind their windows. (x, y) is where they stand.</summary>
static class Town
{
    static readonly SKColor Tiles = new(0x34, 0x42, 0x68);
    static readonly SKColor Wall = new(0x8a, 0x44, 0x30);
    static readonly SKColor Post = new(0xa8, 0x30, 0x24);

    /// <summary>A house with one or more storeys; the roof hangs over on both sides.</summary>
    public static void House(Easel e, float x, float y, float width, float height, int storeys = 1, SKColor? tiles = null)
    {
        var storey = height / storeys;
        for (var level = 0; level < storeys; level++)
        {
            // Each storey loses 13 percent of the ground floor's width: 120 wide gives halves of
            // 60, 52.2 and 44.4. From a ninth storey on the result would be negative.
            var half = width / 2 * (1 - level * .13f);
            var foot = y - level * storey;
            // The wall takes 62 percent of a storey and the roof has the rest. For a storey of 50
            // that is a wall of 31 and a roof of 18, or 28 on the top storey, which has nothing
            // above it.
            var wall = storey * .62f;
            e.Hide(Box(x - half, foot - wall, half * 2, wall), Wall.Deep(level * .06f));
            Windows(e, x, foot, half, wall);
            foreach (var post in new[] { -1f, 1f }) e.Hide(Box(x + post * half * .95f - 4, foot - wall, 8, wall), Post);
            // The roof sits 2 lower than the wall's top to hide the seam, and its width of 2.55
            // halves overhangs each side by about a quarter of the half.
            Roof(e, x, foot - wall + 2, half * 2.55f, storey * (level == storeys - 1 ? .56f : .36f), tiles ?? Tiles);
        }
    }

    /// <summary>A tower of many roofs with a gold top.</summary>
    public static void Pagoda(Easel e, float x, float y, float width, int levels, SKColor? tiles = null)
    {
        var foot = y;
        for (var level = 0; level < levels; level++)
        {
            // The narrowing is shared out over the levels, so however many there are the top keeps
            // more than 38 percent of the width. Wall and roof follow from half and keep their
            // proportions.
            var half = width / 2 * (1 - level * .62f / levels);
            var wall = half * .92f;
            e.Hide(Box(x - half, foot - wall, half * 2, wall), Wall);
            Windows(e, x, foot, half, wall);
            Roof(e, x, foot - wall + 2, half * 2.9f, half * .62f, tiles ?? Tiles);
            // Rises by less than the roof's height of .62 half, so the next level stands inside
            // this roof and covers its ridge.
            foot -= wall + half * .34f;
        }

        // After the loop foot lies partway up the last roof; the gold top is drawn over that roof
        // and seems to grow out of it.
        var top = e.At(x, foot - width * .02f, 0, width / 120);
        top.Hide("M-5 8 L5 8 L3 -16 C12 -20 12 -30 4 -32 L2 -44 C7 -48 6 -54 0 -64 C-6 -54 -7 -48 -2 -44 L-4 -32 C-12 -30 -12 -20 -3 -16z", Palette.Gold);
    }

    /// <summary>An honorary gate over the street.</summary>
    public static void Gate(Easel e, float x, float y, float width, string name)
    {
        var g = e.At(x, y, 0, width / 320);
        foreach (var post in new[] { -146f, -62, 62, 146 })
        {
            g.Hide(FormattableString.Invariant($"M{post - 9} -172 h18 v166 h-18z"), Post, Cut.Row(post, -150, post, -30, 7, 1.8f));
            g.Hide(FormattableString.Invariant($"M{post - 17} -20 h34 l4 20 h-42z"), new(0x8c, 0x84, 0x80));
        }

        g.Hide("M-162 -180 h324 v20 h-324z", Tiles.Mix(Palette.Green, .5f), Cut.Row(-150, -170, 150, -170, 28, 2.4f));
        Roof(g, -116, -180, 132, 34, Tiles);
        Roof(g, 116, -180, 132, 34, Tiles);
        // Drawn after the side roofs, whose inner ends at 50 reach behind this board's edge at 88.
        g.Hide("M-88 -226 h176 v50 h-176z", new(0x3a, 0x1c, 0x24));
        g.Ink("M-83 -221 h166 v40 h-166z", Palette.Gold, 2);
        using (var letters = Lettering.Shape(name, 0, -201, 33, "brush", 7))
        {
            // The letters are in the gate's units but go straight to the canvas, which knows
            // nothing of the easel's place. Without this step they would land near the picture's
            // corner at the wrong size.
            letters.Transform(g.Place);
            using var gold = Paint.Fill(Palette.Gold.Lit(.4f));
            e.Canvas.DrawPath(letters, gold);
        }

        Roof(g, 0, -224, 232, 56, Tiles);
        foreach (var lamp in new[] { -104f, 104 }) Nature.Lantern(g, lamp, -150, .62f);
    }

    /// <summary>An arched bridge of light stone.</summary>
    public static void Bridge(Easel e, float x, float y, float width)
    {
        var b = e.At(x, y, 0, width / 300);
        b.Hide("M-150 0 C-110 -20 -70 -58 0 -60 C70 -58 110 -20 150 0 L150 18 L74 18 C64 -26 -64 -26 -74 18 L-150 18z", new(0xa0, 0x8c, 0x80), Cut.Along(Cut.Svg("M-130 -4 C-90 -22 -60 -46 0 -48 C60 -46 90 -22 130 -4"), 15, 2.4f));
        // The square of i bends the row of posts along the arch: tops at -78 in the middle and
        // -18.8 at i = 4. The rail follows and crosses them.
        for (var i = -4; i <= 4; i++) b.Hide(FormattableString.Invariant($"M{i * 32 - 3} {-78 + i * i * 3.7f} h6 v22 h-6z"), new(0xb0, 0x9c, 0x90));
        b.Stroke("M-140 -16 C-100 -38 -70 -72 0 -74 C70 -72 100 -38 140 -16", new(0xb0, 0x9c, 0x90), 5);
    }

    /// <summary>A crenellated city wall between two edges.</summary>
    public static void CityWall(Easel e, float left, float right, float y, float height)
    {
        using var wall = new SKPathBuilder();
        var tooth = height * .2f;
        wall.MoveTo(left, y);
        wall.LineTo(left, y - height);
        // One turn draws a tooth and the gap after it: at height 100 they are 20 wide each, so a
        // length of 400 holds ten. Height must be above zero, since x advances by it.
        for (var x = left; x < right; x += tooth * 2)
        {
            wall.LineTo(x, y - height - tooth);
            wall.LineTo(x + tooth, y - height - tooth);
            wall.LineTo(x + tooth, y - height);
            wall.LineTo(x + tooth * 2, y - height);
        }

        wall.LineTo(right, y);
        wall.Close();
        using var shape = wall.Detach();
        e.Hide(shape, new(0x6c, 0x5c, 0x62), Cut.Row(left + 14, y - height * .72f, right - 14, y - height * .72f, (int)((right - left) / 26), 2.6f));
    }

    public static void Roof(Easel e, float x, float y, float width, float height, SKColor tiles)
    {
        var r = e.At(x, y);
        var (w, h) = (width / 2, height);
        // The right slope, from the ridge to the raised tip. The left one is written out below in
        // reverse, because the outline runs from the tip back up.
        string Half(int s) => FormattableString.Invariant($"C{s * w * .5f} {-h * .42f} {s * w * .76f} {-h * .16f} {s * w} {-h * .34f}");
        r.Hide(FormattableString.Invariant($"M{-w * .46f} {-h} L{w * .46f} {-h} {Half(1)} C{w * .95f} {h * .02f} {w * .86f} {h * .1f} {w * .72f} {h * .1f} L{-w * .72f} {h * .1f} C{-w * .86f} {h * .1f} {-w * .95f} {h * .02f} {-w} {-h * .34f} C{-w * .76f} {-h * .16f} {-w * .5f} {-h * .42f} {-w * .46f} {-h}z"), tiles,
            Cut.Row(-w * .78f, -h * .02f, w * .78f, -h * .02f, Math.Max(5, (int)(w / 6)), Math.Clamp(h * .045f, .8f, 3)));
        // At least 5, which gives four ribs with shares -.6, -.2, .2 and .6; the ends are left
        // out. Ribs spread from .43 of the half width at the top to .78 at the eaves.
        var lines = Math.Max(5, (int)(w / 8));
        for (var i = 1; i < lines; i++)
        {
            var share = i * 2f / lines - 1;
            r.Ink(FormattableString.Invariant($"M{share * w * .43f} {-h * .88f} Q{share * w * .5f} {-h * .4f} {share * w * .78f} {-h * .12f}"), tiles.Deep(.5f).WithAlpha(170), Math.Clamp(h * .03f, .5f, 2));
        }

        // The ridge goes on last and covers the roof's straight upper edge; its ends rise by this
        // much.
        var curl = h * .26f;
        r.Hide(FormattableString.Invariant($"M{-w * .52f} {-h - curl} C{-w * .5f} {-h - curl * .2f} {-w * .46f} {-h - curl * .5f} {-w * .4f} {-h - curl * .5f} L{w * .4f} {-h - curl * .5f} C{w * .46f} {-h - curl * .5f} {w * .5f} {-h - curl * .2f} {w * .52f} {-h - curl} L{w * .5f} {-h + curl * .3f} L{-w * .5f} {-h + curl * .3f}z"), tiles.Mix(Palette.Gold, .35f));
    }

    // Paper windows, the lamp behind them, with lattice bars.
    static void Windows(Easel e, float x, float foot, float half, float wall)
    {
        // One window for each 24 units or three quarters of the wall's height, whichever is more,
        // but at least one. A wall 120 wide and 62 high gets 120 / 46.5, so 2.
        var count = Math.Max(1, (int)(half * 2 / Math.Max(24, wall * .75f)));
        var step = half * 1.8f / count;
        for (var i = 0; i < count; i++)
        {
            var left = x - half * .9f + i * step + step * .12f;
            var (top, width, height) = (foot - wall * .8f, step * .76f, wall * .62f);
            // The canvas needs picture coordinates, while Ink below takes the easel's own. MapRect
            // returns an upright box, so light and bars match as long as the easel isn't turned.
            var place = e.Place.MapRect(SKRect.Create(left, top, width, height));
            using (var light = Paint.Gradient(new(0, place.Top), new(0, place.Bottom), new(0xff, 0xe0, 0x90), new(0xff, 0xb0, 0x4c), new(0xd8, 0x6a, 0x2c))) e.Canvas.DrawRect(place, light);
            var bar = FormattableString.Invariant($"M{left} {top} h{width} v{height} h{-width}z M{left + width * .33f} {top} v{height} M{left + width * .67f} {top} v{height} M{left} {top + height * .36f} h{width} M{left} {top + height * .72f} h{width}");
            e.Ink(bar, new(0x4c, 0x1c, 0x18), Math.Clamp(width * .05f, .8f, 2.6f));
        }
    }

    /// <summary>
    /// Here y is the upper edge, which is why callers pass foot minus wall.
    /// </summary>
    static SKPath Box(float x, float y, float width, float height)
    {
        using var path = new SKPathBuilder();
        path.AddRect(SKRect.Create(x, y, width, height));
        return path.Detach();
    }
}
