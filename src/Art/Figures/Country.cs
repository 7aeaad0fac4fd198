/*
 * Paints the ground behind a hero's card from the hero's race, quality and id, using no random
 * source. Draw lays down light, moon and landscape first, then lets one scenery method add the
 * country's buildings or plants, and darkens the foot last. The scenery methods draw on the Easel
 * handed to them, which may already be mirrored, so they need not know which way round they are.
 */
using Sixfold.Art.Descriptions;
using Sixfold.Art.Drawing;
using Sixfold.Art.Scenes;

namespace Sixfold.Art.Figures;

/// <summary>Where the heroes of each race come from: the ground of their cards.</summary>
static class Country
{
    /// <summary>The evening light of each country; the first is the stage's own.</summary>
    static readonly SKColor[] Lights = [Palette.Lamp, new(0xe4, 0x92, 0x54), new(0x6c, 0xa8, 0xb4), new(0x9c, 0xb0, 0x60), new(0xa8, 0x78, 0xb8)];

    public static void Draw(SKCanvas canvas, float width, float height, Hero hero)
    {
        // A race outside the table takes the nearest end: -1 gets the first light and 9 the last.
        // The switch further down does not clamp, so such a race, like race 0, gets no scenery.
        var light = Lights[Math.Clamp(hero.Race, 0, Lights.Length - 1)];
        var area = SKRect.Create(0, 0, width, height);
        Paper.Lamplight(canvas, area, new(width * .5f, height * .4f), light);
        Moon(canvas, new(width * .5f, height * .38f), width * .34f, Palette.Quality(hero.Quality));
        var ink = new SKColor(0x2a, 0x22, 0x33).Mix(light, .12f);
        // The remainder depends only on the id, so a hero keeps the same value at each drawing;
        // ids 97 apart, such as 5 and 102, share it.
        Paper.Landscape(canvas, area, height * .7f, hero.Id % 97, ink);

        // Mirrored for every second hero, so that neighbours differ.
        var e = new Easel(canvas, new Row("", new Dictionary<string, string>()), width, height, .5f);
        // The mirrored easel has its origin at the right edge, so x runs leftwards from there and
        // the scenery still falls on the card.
        if (hero.Id % 2 == 1) e = e.At(width, 0, 0, 1, true);
        Air.Between(e, .38f, light.Deep(.35f), () =>
        {
            switch (hero.Race)
            {
                case 1: Beacons(e); break;
                case 2: Marsh(e, light); break;
                case 3: Ridge(e); break;
                case 4: Lanterns(e); break;
            }
        });
        // Painted after the scenery so that its base sinks into the dark too; the shade grows from
        // nothing at 78% of the height to alpha 230 at the bottom.
        using var foot = Paint.Gradient(new(0, height * .78f), new(0, height), ink.WithAlpha(0), ink.Deep(.4f).WithAlpha(230));
        canvas.DrawRect(area, foot);
    }

    /// <summary>A paper moon in a ring of the colour of the hero's quality.</summary>
    static void Moon(SKCanvas canvas, SKPoint centre, float radius, SKColor colour)
    {
        using (var glow = Paint.Glow(centre, radius * 1.6f, colour.WithAlpha(150), colour.WithAlpha(110), colour.WithAlpha(0))) canvas.DrawCircle(centre, radius * 1.6f, glow);
        using (var disc = Paint.Glow(centre, radius, Palette.Light.Lit(.3f), Palette.Light, Palette.Light.Mix(colour, .3f))) canvas.DrawCircle(centre, radius, disc);
        // The dark edge must come before the ring on the same circle: 11 wide under 7 wide leaves
        // 2 showing on either side.
        using (var edge = Paint.Line(Palette.Outline.WithAlpha(190), 11)) canvas.DrawCircle(centre, radius, edge);
        using (var ring = Paint.Line(colour, 7)) canvas.DrawCircle(centre, radius, ring);
        using var shine = Paint.Line(colour.Mix(SKColors.White, .6f).WithAlpha(190), 2);
        canvas.DrawCircle(centre, radius + 1.5f, shine);
    }

    static void Beacons(Easel e)
    {
        foreach (var (x, y, size) in new[] { (40f, 372f, 1f), (316f, 336f, .62f), (262f, 322f, .4f) })
        {
            // Each tower gets its own easel with the origin at its foot, so one set of shapes
            // serves all three sizes.
            var tower = e.At(x, y, 0, size);
            tower.Glow(0, -106, 46, new(0xff, 0x90, 0x30, 200));
            tower.Fill("M-14 -92 C-22 -112 -6 -118 -8 -138 C8 -128 4 -118 12 -122 C20 -108 18 -98 12 -92z", new(0xff, 0xb0, 0x48));
            tower.Hide("M-32 0 L-22 -76 L22 -76 L32 0z", new(0x8c, 0x5c, 0x44), Cut.Row(-18, -20, 18, -20, 4, 3));
            tower.Hide("M-28 -94 h10 v8 h8 v-8 h20 v8 h8 v-8 h10 v22 h-56z", new(0x9c, 0x6a, 0x4c));
        }

        Town.CityWall(e, 60, 380, 392, 24);
    }

    static void Marsh(Easel e, SKColor light)
    {
        using (var water = Paint.Gradient(new(0, 330), new(0, 480), light.Lit(.3f).WithAlpha(210), light.Deep(.5f)))
            e.Canvas.DrawRect(0, 336, e.Width, e.Height - 336, water);
        // The remainder scatters the ripples without chance: x runs 0, 97, 194, 291, 88 and so on,
        // while y steps down by 12 and the lengths repeat 40, 64, 88.
        for (var i = 0; i < 9; i++) e.Ink(FormattableString.Invariant($"M{i * 97 % 300} {348 + i * 12} h{40 + i % 3 * 24}"), SKColors.White.WithAlpha(110), 2);
        Town.Bridge(e, 300, 350, 150);
        for (var i = 0; i < 11; i++)
        {
            // Remainders of different lengths keep place, height, lean and size from repeating
            // together. Reed 9, for instance, stands at x 11, y 432, leans by -2 and has size .9.
            var reed = e.At(6 + i * 9 % 76, 440 - i % 4 * 8, -9 + i * 5 % 19, .9f + i % 3 * .16f);
            reed.Ink("M0 0 C2 -40 -2 -80 0 -130", new(0x3c, 0x64, 0x48), 3);
            reed.Hide("M-4 -132 C-6 -150 -4 -164 0 -168 C4 -164 6 -150 4 -132z", new(0x8a, 0x54, 0x30));
            reed.Ink("M0 -20 C12 -50 20 -66 30 -84", new(0x4c, 0x7c, 0x50), 3.4f);
        }

        Nature.Willow(e, -30, 20, .7f);
    }

    static void Ridge(Easel e)
    {
        Nature.Pine(e, 18, 424, .74f);
        Nature.Pine(e, 338, 400, .56f, true);
        Nature.Rock(e, 14, 436, .9f);
        Nature.Rock(e, 340, 414, .7f);
        // The mist comes last so that it drifts over the feet of the pines and rocks.
        foreach (var (x, y, width) in new[] { (80f, 400f, 190f), (300f, 372f, 170f), (190f, 420f, 220f) }) Nature.Mist(e, x, y, width, SKColors.White.WithAlpha(90));
    }

    static void Lanterns(Easel e)
    {
        Town.House(e, 34, 420, 130, 150, 2, new(0x4c, 0x38, 0x68));
        Town.House(e, 330, 410, 120, 96, 1, new(0x3c, 0x40, 0x6c));
        Nature.Garland(e, new(-20, 30), new(380, 60), 5, .62f);
    }
}
