/*
 * Draws one land as a tall scroll with a winding road and ten stopping places, and again as a wide
 * cover. The row's land text picks the entry of Battleground.Lands that supplies colours and
 * objects. ChapterMap paints from back to front on one canvas: Ground, Slopes, Road, Things,
 * Place, then dark edges, so a changed order changes what covers what. The table Places feeds the
 * road, the slabs and Nearest, which keeps objects clear of them. PrizeCover paints ChapterCover
 * first and sets a large object on top.
 */
using Sixfold.Art.Descriptions;
using Sixfold.Art.Drawing;

namespace Sixfold.Art.Scenes;

/// <summary>The chapters of the campaign as hanging scrolls: a road winds up through one land, with ten places for fights.</summary>
static class Chapters
{
    /// <summary>From the picture's middle and top. Tables name the same places.</summary>
    static readonly SKPoint[] Places = [new(-140, 1330), new(60, 1250), new(180, 1120), new(10, 1010), new(-170, 900), new(-30, 770), new(160, 680), new(80, 540), new(-120, 440), new(10, 290)];

    /// <summary>land: as for battlegrounds.</summary>
    public static void ChapterMap(Easel picture)
    {
        var land = Battleground.Lands[picture.Row.Text("land")];
        var e = picture with { Line = .7f };
        Ground(e, land, new(320, 170), 74);
        Slopes(e, land);
        // The first two points start the road below the picture's foot and bend it; the places
        // must follow from the lowest to the highest, as the table has them. Adding 320 turns an
        // offset from the middle into a position on the 640 wide scroll: -140 becomes 180.
        Road(e, land, [new(300, e.Height + 20), new(230, e.Height - 60), .. Places.Select(place => new SKPoint(place.X + 320, place.Y + 10))]);
        Things(e, land);
        foreach (var place in Places) Place(e, place.X + 320, place.Y + 8, land);
        // Each pair runs from the rim inwards, so the shade is strongest outside. Math.Min finds
        // the strip's left side for both, 0 and 550.
        foreach (var (from, to) in new[] { (0, 90), (640, 550) })
            using (var edge = Paint.Gradient(new(from, 0), new(to, 0), land.Shade.WithAlpha(190), land.Shade.WithAlpha(0))) e.Canvas.DrawRect(Math.Min(from, to), 0, 90, e.Height, edge);
        using var foot = Paint.Gradient(new(0, e.Height - 120), new(0, e.Height), land.Shade.WithAlpha(0), land.Shade.WithAlpha(200));
        e.Canvas.DrawRect(0, e.Height - 120, 640, 120, foot);
    }

    /// <summary>The same land from afar, as wide as a list's row.</summary>
    public static void ChapterCover(Easel picture)
    {
        var land = Battleground.Lands[picture.Row.Text("land")];
        var e = picture with { Line = .6f };
        Ground(e, land, new(e.Width * .7f, e.Height * .36f), 40);
        var ink = land.Shade.Mix(land.Paper, .3f);
        for (var range = 0; range < 3; range++) Paper.Mountains(e.Canvas, e.Area, e.Height * (.66f + range * .13f), e.Height * (.5f - range * .1f), 3 + range * 5 + land.Things, ink.Faded(.3f + range * .2f));
        for (var i = 0; i < 9; i++)
        {
            var depth = i / 9f;
            // The remainder scatters things without chance: i = 0, 1, 2, 3 gives 0, 71, 42 and 13
            // percent of the width, the same on each drawing.
            var x = (i * 271 % 100) / 100f * e.Width;
            // The second At lifts the origin by 900 and the thing is placed at 900, so the two
            // cancel and it still stands at the chosen height.
            Air.Between(e, .45f * (1 - depth), land.Road.Lit(.3f), () => land.Thing(e.At(x, e.Height * (.78f + depth * .24f), 0, .34f + depth * .3f).At(0, -900), 0, 900, i % 2 == 1, i));
        }

        using var shade = Paint.Gradient(new(0, 0), new(e.Width * .7f, 0), Palette.Ink.WithAlpha(190), Palette.Ink.WithAlpha(90), Palette.Ink.WithAlpha(0));
        e.Canvas.DrawRect(e.Area, shade);
    }

    /// <summary>A land with something large in its moonlight, for what is fought for there. thing: the method that draws it.</summary>
    public static void PrizeCover(Easel e)
    {
        ChapterCover(e);
        var size = e.Height * 1.02f;
        e.Canvas.Save();
        // The left side lies 1.24 sizes from the right edge, which leaves .24 of a size free
        // there. A height of 100 gives a size of 102 and a gap of about 24.
        e.Canvas.Translate(e.Width - size * 1.24f, e.Height / 2 - size / 2);
        e.Canvas.Save();
        // The wheel's box is 1.6 sizes wide, so moving it back by .3 puts its middle at .5, the
        // middle of the prize. The inner Save and Restore undo only this shift.
        e.Canvas.Translate(-size * .3f, -size * .3f);
        Interface.Lights.RayWheel(e with { Width = size * 1.6f, Height = size * 1.6f, Row = e.Row.With("tone", "#ffd27a") });
        e.Canvas.Restore();
        e.Canvas.Scale(size / 400);
        Hands.Draw(new Easel(e.Canvas, e.Row with { Kind = e.Row.Text("thing") }, 400, 400, 1.7f));
        e.Canvas.Restore();
    }

    public static void Ground(Easel e, Battleground.Land land, SKPoint moon, float size)
    {
        using (var sky = Paint.Gradient(new(0, 0), new(0, e.Height), land.Shade.Mix(land.Paper, .35f), land.Paper.Lit(.5f).Mix(Palette.Lamp, .4f), land.Paper.Lit(.24f), land.Paper, land.Paper.Deep(.12f))) e.Canvas.DrawRect(e.Area, sky);
        e.Glow(moon.X, moon.Y, size * 3.4f, new(0xff, 0xe8, 0xb0, 190));
        using (var disc = Paint.Glow(new(moon.X - size * .2f, moon.Y - size * .3f), size * 1.6f, new(0xff, 0xfc, 0xe8), new(0xff, 0xec, 0xb8), new(0xff, 0xd4, 0x88))) e.Canvas.DrawCircle(moon, size, disc);
        // A low frequency across and a high one down stretch the noise into horizontal streaks;
        // the fixed seed repeats them on each drawing.
        using var fibres = new SKPaint { Shader = SKShader.CreatePerlinNoiseFractalNoise(.011f, .3f, 3, 7), BlendMode = SKBlendMode.SoftLight, Color = SKColors.White.WithAlpha(80) };
        e.Canvas.DrawRect(e.Area, fibres);
    }

    // One hillside before the other, each foot lost in mist, the near ones darker.
    public static void Slopes(Easel e, Battleground.Land land)
    {
        // A height of 1440 gives 1264 / 158 = 8 hillsides with feet from 300 to 1406. It takes two
        // of them, and so a height of 492, for near to run from 0 to 1.
        var count = (int)((e.Height - 176) / 158);
        for (var i = 0; i < count; i++)
        {
            var foot = 300 + i * 158f;
            var near = i / (count - 1f);
            Paper.Mountains(e.Canvas, SKRect.Create(0, 0, 640, e.Height), foot, 190 - i * 7, 2 + i * 3, land.Shade.Mix(land.Paper, .42f + near * .2f).Faded(.42f + near * .2f));
            for (var k = 0; k < 4; k++) Nature.Mist(e, (k * 211 + i * 97) % 640, foot - 6 + k % 2 * 22, 190, land.Road.Lit(.9f).WithAlpha(54));
        }
    }

    /// <param name="turns">Where it begins, the point that its first bend leans to, and the places it leads through.</param>
    public static void Road(Easel e, Battleground.Land land, IReadOnlyList<SKPoint> turns, float width = 22)
    {
        using var road = new SKPathBuilder();
        road.MoveTo(turns[0]);
        road.QuadTo(turns[1], turns[2]);
        for (var i = 3; i < turns.Count; i++)
        {
            var (from, to) = (turns[i - 1], turns[i]);
            // The bend changes side at each place, which makes the road swing. At i = 3, from
            // (180, 1340) to (380, 1260), the controls are (146, 1308) and (346, 1292).
            var bend = (i % 2 == 0 ? 1 : -1) * 34;
            road.CubicTo(from.X + bend, from.Y - (from.Y - to.Y) * .4f, to.X + bend, to.Y + (from.Y - to.Y) * .4f, to.X, to.Y);
        }

        using var path = road.Detach();
        // One path is stroked from wide to narrow. The default width gives a blurred shadow of 40,
        // an edge of 27 that shows 2.5 on each side, and the earth of 22.
        using (var soft = Paint.Line(land.Shade.WithAlpha(110), width + 18))
        {
            soft.MaskFilter = SKMaskFilter.CreateBlur(SKBlurStyle.Normal, 7);
            e.Canvas.DrawPath(path, soft);
        }

        using (var edge = Paint.Line(land.Road.Deep(.5f), width + 5)) e.Canvas.DrawPath(path, edge);
        using (var earth = Paint.Line(land.Road.Lit(.34f), width)) e.Canvas.DrawPath(path, earth);
        using var steps = Paint.Line(land.Road.Deep(.3f).WithAlpha(150), 3);
        steps.PathEffect = SKPathEffect.CreateDash([3, 15], 0);
        e.Canvas.DrawPath(path, steps);
    }

    // Left and right of the road, never on it; the far ones small and pale.
    static void Things(Easel e, Battleground.Land land)
    {
        for (var i = 0; i < 40; i++)
        {
            var y = 232 + i * 31f;
            var near = (y - 232) / 1210;
            // Landmarks are tied to the row number and skip the distance test below. Changing 232
            // or 31 moves them away from their places: row 2 lies at 294, beside the place at 290.
            if (Landmark(i) is { } mark) Air.Between(e, .4f * (1 - near), land.Road.Lit(.3f), () => mark(e, y, .36f + near * .3f));
            var right = i % 2 == 0;
            var x = right ? 640 - i * 53 % 120 : i * 67 % 120f;
            // Nearest gives an offset from the middle, hence the 320. Row 28 has y 1100 and x 596;
            // its nearest place is at 500, only 96 away, so the thing is left out.
            if (MathF.Abs(x - 320 - Nearest(y).X) < 118) continue;
            // Water begins where a thing stands high up on its scroll.
            const float low = 900;
            Air.Between(e, .4f * (1 - near), land.Road.Lit(.3f), () => land.Thing(e.At(x, y, 0, .46f + near * .34f).At(0, -low), 0, low, right, i));
        }
    }

    // Where people live beside the road; the tower on the last hill is the goal.
    static Action<Easel, float, float>? Landmark(int row) => row switch
    {
        2 => (e, y, size) => Town.Pagoda(e, 474, y + 10, 150 * size, 6),
        9 => (e, y, size) => Town.House(e, 236, y - 6, 150 * size, 90 * size, 2),
        17 => (e, y, size) => Town.House(e, 150, y + 4, 170 * size, 84 * size),
        18 => (e, y, size) => Nature.Lantern(e, 222, y - 40, size * .8f),
        25 => (e, y, size) => Town.Pagoda(e, 524, y + 4, 110 * size, 4),
        33 => (e, y, size) => Town.House(e, 534, y + 26, 180 * size, 130 * size, 2),
        34 => (e, y, size) => Nature.Lantern(e, 446, y - 60, size),
        _ => null,
    };

    static SKPoint Nearest(float y) => Places.MinBy(place => MathF.Abs(place.Y - y));

    public static void Place(Easel e, float x, float y, Battleground.Land land)
    {
        e.Glow(x, y, 70, new(0xff, 0xd0, 0x80, 150));
        using (var dark = Paint.Fill(land.Road.Deep(.6f))) e.Canvas.DrawOval(x, y, 43, 19, dark);
        // The stone sits 2 higher than the dark oval, so 5 of the dark shows below and 1 above,
        // which gives the slab its thickness.
        using (var stone = Paint.Fill(land.Road.Lit(.5f))) e.Canvas.DrawOval(x, y - 2, 39, 16, stone);
        using var ring = Paint.Line(land.Road.Deep(.35f), 2);
        e.Canvas.DrawOval(x, y - 2, 30, 11, ring);
    }
}
