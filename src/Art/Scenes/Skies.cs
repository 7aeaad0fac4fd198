using Sixfold.Art.Descriptions;
using Sixfold.Art.Drawing;

namespace Sixfold.Art.Scenes;

/// <summary>Skies that move sideways without end, in three layers: what leaves on one side comes in on the other.</summary>
static class Skies
{
    const float width = 1280;

    /// <summary>The light itself, with stars and the farthest clouds. It has no holes, so nothing behind it needs to be drawn.</summary>
    public static void DriftingSky(Easel e)
    {
        var tone = Tone(e);
        using (var sky = Paint.Gradient(new(0, 0), new(0, e.Height), tone.Deep(.55f), tone, tone.Lit(.16f).Mix(new(0xc8, 0x78, 0x60), .3f), tone.Lit(.2f).Mix(new(0xc8, 0x78, 0x60), .5f))) e.Canvas.DrawRect(e.Area, sky);
        for (var i = 0; i < 110; i++) e.Glow((i * i * 97 + i * 31) % 1240 + 20, (i * i * 53 + i * 137) % 860 + 10, 2 + i % 3, SKColors.White.WithAlpha((byte)(70 + i % 5 * 34)));
        if (e.Row.Has("moon")) Moon(e, 900, 330, 62, tone);
        for (var i = 0; i < 6; i++) Cloud(e, i * width / 6 + i % 2 * 70, 210 + i * 331 % 700, 250 + i % 3 * 70, tone.Lit(.7f), .2f);
    }

    /// <summary>Curled clouds with the light on their backs, and lanterns that somebody has let go.</summary>
    public static void DriftingClouds(Easel e)
    {
        var tone = Tone(e);
        for (var i = 0; i < 5; i++) Cloud(e, 90 + i * width / 5 + i % 2 * 50, 250 + i * 397 % 560, 340 + i % 3 * 60, tone.Lit(.85f), .42f);
        if (e.Row.Has("lanterns"))
            foreach (var (x, y, size) in new[] { (170f, 470f, .62f), (420f, 690f, .8f), (560f, 300f, .42f), (760f, 560f, .55f), (1040f, 740f, .74f), (1150f, 400f, .46f) })
                Around(shift => Nature.Lantern(e, x + shift, y, size, new(0xf0, 0x98, 0x40)));
        else
            Around(shift => Geese(e, 420 + shift, 430));
    }

    /// <summary>What a traveller passes below: mountains in their mist, and before them a lit town, a forest or lonely trees.</summary>
    public static void DriftingLand(Easel e)
    {
        var tone = Tone(e);
        for (var range = 0; range < 3; range++) Mountains(e, 1050 + range * 62, 170 - range * 34, range, tone.Deep(.3f + range * .2f).WithAlpha((byte)(150 + range * 45)));
        var land = e.Row.Text("land");
        // Windows shine through the mist, trees sink into it.
        foreach (var (row, far) in land == "town" ? [(0, .68f), (1, .5f)] : new[] { (0, .88f), (1, .78f) })
            Air.Between(e, far, tone.Deep(.35f), () =>
            {
                for (var i = 0; i < 8; i++)
                    Around(shift => Standing(e, land, i, row, i * 160 + row * 80 + i * 53 % 34 + shift, 1202 + row * 30));
            });
    }

    static void Standing(Easel e, string land, int i, int row, float x, float y)
    {
        if (land == "hills" && (i + row) % 4 > 0) return;
        if (land != "town") Nature.Pine(e, x, y + 24, .44f + i * 7 % 5 * .07f + row * .1f, i % 3 == 0);
        else if (row == 0 && i % 4 == 1) Town.Pagoda(e, x, y, 84, 6);
        else Town.House(e, x, y, 118 + i * 37 % 44, 96 + i * 29 % 40 + row * 8, 1 + (i + row) % 2);
    }

    static void Moon(Easel e, float x, float y, float radius, SKColor tone)
    {
        e.Glow(x, y, radius * 4.6f, new(0xff, 0xe8, 0xb8, 74));
        using var moon = Paint.Glow(new(x - radius * .2f, y - radius * .24f), radius * 1.7f, new(0xff, 0xf8, 0xe0), new SKColor(0xf4, 0xdc, 0xa8).Mix(tone, .12f));
        e.Canvas.DrawCircle(x, y, radius, moon);
    }

    /// <summary>Cut from thin paper: light where the moon touches it, nearly nothing at its foot.</summary>
    static void Cloud(Easel e, float x, float y, float size, SKColor colour, float thickness) => Around(shift =>
    {
        using var cloud = Cut.Cloud(x + shift, y, size / 2);
        using (var paper = Paint.Gradient(new(0, y - size * .32f), new(0, y + size * .16f), colour.Faded(thickness), colour.Faded(thickness * .25f))) e.Canvas.DrawPath(cloud, paper);
        e.Canvas.Save();
        e.Canvas.ClipPath(cloud, antialias: true);
        using (var edge = Paint.Line(Palette.Light.Faded(thickness * .5f), 3)) e.Canvas.DrawPath(cloud, edge);
        e.Canvas.Restore();
    });

    static void Geese(Easel e, float x, float y)
    {
        for (var i = -3; i <= 3; i++)
        {
            var bird = e.At(x + Math.Abs(i) * 34, y + i * 24, 0, .8f + i % 2 * .1f);
            bird.Ink("M-18 -8 C-10 -10 -4 -6 0 0 C4 -8 12 -12 20 -9", new(0x18, 0x1a, 0x26, 190), 3.4f);
        }
    }

    /// <summary>A range that meets itself at the picture's sides, its foot in mist.</summary>
    static void Mountains(Easel e, float foot, float height, int seed, SKColor ink)
    {
        using var outline = new SKPathBuilder();
        outline.MoveTo(0, e.Height);
        for (var x = 0f; x <= width; x += 2) outline.LineTo(x, foot - Ridge(x / width * MathF.PI, seed) * height);
        outline.LineTo(width, e.Height);
        outline.Close();
        using var range = outline.Detach();
        using var fill = Paint.Gradient(new(0, foot - height), new(0, foot + height * .9f), ink, ink.Faded(.55f));
        e.Canvas.DrawPath(range, fill);
    }

    static float Ridge(float turn, int seed)
    {
        float height = 0, weight = .5f;
        foreach (var waves in new[] { 3, 7, 13, 29, 61 })
        {
            height += weight * MathF.Abs(MathF.Sin(turn * (waves + seed) + seed * 1.7f + waves));
            weight *= .5f;
        }

        return height;
    }

    static void Around(Action<float> draw)
    {
        foreach (var shift in new[] { -width, 0, width }) draw(shift);
    }

    static SKColor Tone(Easel e) => e.Tone(otherwise: "#2a3560");
}
