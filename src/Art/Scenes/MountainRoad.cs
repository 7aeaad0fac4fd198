/*
 * Stacks three lands into one tall picture and lays a single road over them. ExpeditionRoad paints
 * from the top part down, each land in a layer of its own whose upper end FadeTop makes
 * transparent, so the land above shows through. Wall, gate, road and places follow only when the
 * lands are done, which keeps the road whole across the seams.
 */
using Sixfold.Art.Descriptions;
using Sixfold.Art.Drawing;

namespace Sixfold.Art.Scenes;

/// <summary>The road of the expedition, 640 x 2960: from the woods through a pass up to the gate in the snow, past twelve guards.</summary>
static class MountainRoad
{
    const int Parts = 3;
    const float Part = 920;

    /// <summary>From the middle of the road and the foot of each part: where the chest stands, then the guard.</summary>
    static readonly SKPoint[] Places = [new(-150, 86), new(120, 34), new(146, 324), new(-135, 282), new(-195, 560), new(130, 486), new(163, 800), new(-143, 722)];

    public static void ExpeditionRoad(Easel picture)
    {
        var e = picture with { Line = .7f };
        // The order is that of the parts, from the lowest up.
        var lands = new[] { "forest", "pass", "snow" }.Select(name => Battleground.Lands[name]).ToArray();
        for (var part = Parts - 1; part >= 0; part--)
        {
            using var layer = new SKPaint();
            // Without its own layer, the mask in FadeTop would also wipe out the lands painted
            // before.
            e.Canvas.SaveLayer(layer);
            Country(e, lands[part], part);
            if (part < Parts - 1) FadeTop(e, e.Height - (part + 1) * Part);
            e.Canvas.Restore();
        }

        Town.CityWall(e, -20, 660, 262, 96);
        Town.Gate(e, 320, 270, 300, "天门");
        // The first chest of part 1 lands at x 320 - 150 = 170 and y 2960 - 920 - 86 = 1954.
        var turns = Enumerable.Range(0, Parts).SelectMany(part => Places.Select(place => new SKPoint(320 + place.X, e.Height - part * Part - place.Y))).ToList();
        Chapters.Road(e, lands[1], [new(330, e.Height + 30), new(140, e.Height - 10), .. turns, new(320, 300)], 40);
        foreach (var (index, place) in turns.Index())
            if (index % 2 == 1) Chapters.Place(e, place.X, place.Y, lands[1]);
            else e.Glow(place.X, place.Y, 60, new(0xff, 0xd0, 0x80, 90));
        foreach (var (from, to) in new[] { (0, 70), (640, 570) })
            using (var edge = Paint.Gradient(new(from, 0), new(to, 0), lands[2].Shade.WithAlpha(170), lands[2].Shade.WithAlpha(0))) e.Canvas.DrawRect(Math.Min(from, to), 0, 70, e.Height, edge);
    }

    static void Country(Easel e, Battleground.Land land, int part)
    {
        // Only the top land has this point inside the picture; for the others it lies far above.
        Chapters.Ground(e, land, new(470, part == Parts - 1 ? 110 : -900), 58);
        Chapters.Slopes(e, land);
        var foot = e.Height - part * Part;
        for (var i = 0; i < 16; i++)
        {
            var y = foot - Part + 40 + i * 58f;
            var right = i % 2 == 0;
            // The shift by -900 and the foot at 900 cancel out, so the thing stands on y.
            Air.Between(e, .22f, land.Road.Lit(.3f), () => land.Thing(e.At(right ? 640 - i * 53 % 60 : i * 67 % 60, y, 0, .62f).At(0, -900), 0, 900, right, i));
        }

        foreach (var (x, y, size) in new[] { (320f, 140f, .8f), (300f, 600f, .9f) }) Nature.Lantern(e, x, foot - y - 80, size);
    }

    // What lies above belongs to the next country.
    static void FadeTop(Easel e, float y)
    {
        // DstIn keeps what is painted and multiplies it by the mask's alpha; the mask's colour
        // does not matter. Clamp carries 0 on above the gradient and full alpha below it.
        using var mask = new SKPaint { BlendMode = SKBlendMode.DstIn };
        mask.Shader = SKShader.CreateLinearGradient(new(0, y - 110), new(0, y + 130), [SKColors.White.WithAlpha(0), SKColors.White], SKShaderTileMode.Clamp);
        e.Canvas.DrawRect(e.Area, mask);
    }
}
