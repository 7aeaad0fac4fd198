/*
 * Paints a lamplit screen in two moving scenes, Theatre and FirstLight. Both turn e.Moment into a
 * sine wave that drives glow and swing, so a run from 0 to 1 ends where it began and can repeat
 * without a jump. Theatre goes from back to front: paper light, the picture from Play, floor,
 * Rail, Curtains, then the lanterns, each covering the edges of what came before. FirstLight uses
 * neither Play nor the curtains and hangs one large lantern before dark hills.
 */
using Sixfold.Art.Descriptions;
using Sixfold.Art.Drawing;

namespace Sixfold.Art.Scenes;

/// <summary>The theatre itself: a lamplit screen between curtains. Start-up, login, loading and the choice of a character happen here.</summary>
static class Stage
{
    /// <summary>The whole stage. play="mountains" or "none" says what stands on the screen.</summary>
    public static void Theatre(Easel e)
    {
        var lamp = new SKPoint(320, 470);
        Paper.Lamplight(e.Canvas, e.Area, lamp, Palette.Lamp);
        var wave = MathF.Sin(e.Moment * MathF.Tau);
        // With wave between -1 and 1 the radius stays within 316 to 344 and the alpha within 116
        // to 184, inside the byte's range.
        e.Glow(lamp.X, lamp.Y, 330 + 14 * wave, new(0xff, 0xf0, 0xc4, (byte)(150 + 34 * wave)));
        Play(e, wave);
        // The floor's upper edge at 912 is hidden by the rail, which Rail draws later from 892 to
        // 926.
        using (var floor = Paint.Gradient(new(0, 900), new(0, 1138), new(0x6a, 0x34, 0x26), new(0x34, 0x18, 0x20), new(0x14, 0x10, 0x20))) e.Canvas.DrawRect(0, 912, 640, 226, floor);
        // The gaps grow by 14 from line to line (934, 947, 974, 1015), so the boards seem to lie
        // flat.
        for (var i = 0; i < 6; i++) e.Ink(FormattableString.Invariant($"M0 {934 + i * i * 7 + i * 6} L640 {934 + i * i * 7 + i * 6}"), new SKColor(0x18, 0x0c, 0x14).WithAlpha(130), 2);
        e.Glow(320, 930, 300, new(0xff, 0xb0, 0x60, 70));
        Rail(e, 892);
        Curtains(e);
        // The easel's origin is moved to each lantern's place and the lantern drawn at 0, 0, so it
        // turns about that point instead of the picture's corner.
        foreach (var (x, y, size) in new[] { (92f, 214f, 1.15f), (548f, 214f, 1.15f) }) Nature.Lantern(e.At(x, y, 4 * wave), 0, 0, size);
    }

    /// <summary>The screen before the play: one lamp, far hills.</summary>
    public static void FirstLight(Easel e)
    {
        using (var dark = Paint.Gradient(new(0, 0), new(0, e.Height), new(0x16, 0x18, 0x30), new(0x2a, 0x1e, 0x38), new(0x10, 0x10, 0x20))) e.Canvas.DrawRect(e.Area, dark);
        var wave = MathF.Sin(e.Moment * MathF.Tau);
        e.Glow(320, 470, 420 + 16 * wave, new(0xe8, 0x90, 0x48, (byte)(120 + 20 * wave)));
        e.Glow(320, 470, 210 + 8 * wave, new(0xff, 0xd8, 0x90, (byte)(130 + 30 * wave)));
        Paper.Mountains(e.Canvas, e.Area, 720, 220, 4, new SKColor(0x2a, 0x1c, 0x34).WithAlpha(150));
        Paper.Mountains(e.Canvas, e.Area, 800, 170, 9, new SKColor(0x20, 0x18, 0x30).WithAlpha(200));
        Air.Ground(e, 820, new SKColor(0x14, 0x12, 0x26).WithAlpha(0), new(0x10, 0x10, 0x20));
        // The pivot lies 60 above the picture. Cord and lantern are drawn on the same turned easel
        // and therefore swing as one pendulum.
        var swinging = e.At(320, -60, 2.4f * wave);
        swinging.Ink("M0 0 L0 390", Palette.Gold.Deep(.3f), 9.6f);
        Nature.Lantern(swinging, 0, 432, 3.2f);
    }

    static void Play(Easel e, float wave)
    {
        var ink = new SKColor(0x6a, 0x34, 0x34);
        // Just the exact word "none" leaves the screen to the mist; another value gives the
        // mountains and birds.
        if (e.Row.Text("play") == "none")
        {
            foreach (var (x, y, width) in new[] { (150f, 380f, 190f), (500f, 330f, 210f), (330f, 600f, 260f), (110f, 690f, 200f), (540f, 700f, 200f) })
                Nature.Mist(e, x, y, width, new SKColor(0xc0, 0x64, 0x38).WithAlpha(60));
            return;
        }

        Paper.Mountains(e.Canvas, e.Area, 690, 270, 5, ink.Faded(.3f));
        Paper.Mountains(e.Canvas, e.Area, 770, 210, 11, ink.Faded(.45f));
        // The sign sends mist left of 320 one way and mist right of it the other: at wave 1, 170
        // moves to 158 and 500 to 512.
        foreach (var (x, y, width) in new[] { (170f, 560f, 190f), (500f, 610f, 220f), (300f, 700f, 250f), (470f, 780f, 260f), (130f, 800f, 230f) })
            Nature.Mist(e, x + 12 * wave * MathF.Sign(x - 320), y, width, new SKColor(0xff, 0xe0, 0xa8).WithAlpha(64));
        // Each beats its wings twice while the flock rises and sinks once.
        for (var i = 0; i < 7; i++) City.Bird(e, 400 + i * 17, 330 - i * 8 + i % 2 * 11 - 5 * wave, 9 - 3 * MathF.Sin(e.Moment * 2 * MathF.Tau) * (i % 2 * 2 - 1));
    }

    static void Rail(Easel e, float y)
    {
        e.Hide(FormattableString.Invariant($"M-10 {y} h660 v34 h-660z"), new(0x7c, 0x34, 0x24), Cut.Fret(10, y + 8, 620, 18));
        using var gold = Gilt(new SKRect(0, y, 640, y + 6), 3);
        e.Canvas.DrawLine(0, y + 2, 640, y + 2, gold);
        e.Canvas.DrawLine(0, y + 33, 640, y + 33, gold);
    }

    static void Curtains(Easel e)
    {
        var silk = new SKColor(0x9c, 0x22, 0x24);
        foreach (var side in new[] { false, true })
        {
            // Both curtains use one set of shapes measured from the middle at 320; the second pass
            // mirrors them. Local -330 lies at -10 on the left and 650 on the right.
            var half = e.At(320, 0, 0, 1, side);
            half.Hide("M-330 -10 L-206 -10 C-216 120 -226 250 -262 380 C-276 430 -292 470 -330 486z", silk.Deep(.1f));
            half.Hide("M-330 420 L-276 430 C-262 560 -254 760 -238 940 L-330 940z", silk.Deep(.18f));
            half.Ink("M-232 -4 C-240 150 -260 300 -300 440 M-262 -4 C-268 140 -286 290 -320 420 M-294 -4 C-298 130 -310 260 -328 360 M-296 450 C-286 600 -280 780 -268 936 M-314 450 C-308 600 -304 780 -298 936", new SKColor(0x4c, 0x0c, 0x18).WithAlpha(200), 5);
            half.Ink("M-208 0 C-218 130 -228 250 -264 384 M-240 936 C-256 760 -264 560 -278 430", Palette.Gold, 4);
            // The gold tie covers the place where the upper and lower silk overlap, so it follows
            // both.
            half.Hide("M-334 404 C-300 396 -276 398 -258 408 L-262 440 C-282 432 -306 432 -334 440z", Palette.Gold, Cut.Row(-320, 420, -274, 420, 4, 3.4f));
            Things.Weapons.Tassel(half, -266, 436, Palette.Gold, 1.3f);
        }

        // the valance: nine swags of silk with gold fringes
        for (var i = 0; i < 7; i++)
        {
            // Swags are 97 wide at steps of 97.2, from -20 to 660.2, and so pass both sides of the
            // picture.
            var x = -20 + i * 97.2f;
            e.Hide(FormattableString.Invariant($"M{x} 60 L{x + 97} 60 C{x + 94} 130 {x + 70} 158 {x + 48.5f} 160 C{x + 27} 158 {x + 3} 130 {x} 60z"), i % 2 == 0 ? silk.Lit(.1f) : silk, Cut.Blossom(x + 48.5f, 104, 17, 8));
            e.Ink(FormattableString.Invariant($"M{x + 3} 96 C{x + 12} 138 {x + 30} 154 {x + 48.5f} 155 C{x + 67} 154 {x + 85} 138 {x + 94} 96"), Palette.Gold.Lit(.1f), 5);
            // Tassels hang on the seams between two swags; the first swag has no neighbour on its
            // left.
            if (i > 0) Things.Weapons.Tassel(e, x, 104, Palette.Gold, .8f);
        }

        // Reaches down to 68 and hides the swags' straight upper edge at 60.
        e.Hide("M-10 -10 h660 v78 h-660z", new(0x6c, 0x2a, 0x20), Cut.Fret(8, 30, 624, 24));
        using var gold = Gilt(new SKRect(0, 0, 640, 70), 4);
        e.Canvas.DrawLine(0, 66, 640, 66, gold);
        e.Canvas.DrawLine(0, 18, 640, 18, gold);
    }

    /// <summary>
    /// The caller owns the paint; Rail and Curtains each hold it in a using.
    /// </summary>
    static SKPaint Gilt(SKRect area, float width) => Interface.Gilt.Metal(area, Palette.Gold, width);
}
