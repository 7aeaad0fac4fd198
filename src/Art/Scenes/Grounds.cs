/*
 * Paints broad landscapes and the single objects that belong to somebody. Orchard, CloudSea and
 * SiegeMap lay out a 640 wide picture with fixed coordinates, while PeachTree, GuildMountain and
 * Fortress draw one object around a middle of x 200. Those three choose their look from the
 * easel's quality or from the row's taken, level and kind. All paint from back to front, so moving
 * a step changes what covers what. The private helpers at the end draw the repeated parts, and
 * several use e.At to work in coordinates of their own, which then move and scale together.
 */
using Sixfold.Art.Descriptions;
using Sixfold.Art.Drawing;

namespace Sixfold.Art.Scenes;

/// <summary>Land on which things stand that belong to somebody: orchards, mountains, strongholds.</summary>
static class Grounds
{
    /// <summary>
    /// Shared by the terraces of Orchard and the mountain top in GuildMountain, so a change shows
    /// in both.
    /// </summary>
    static readonly SKColor Grass = new(0x6c, 0x9a, 0x58);

    /// <summary>Terraces for peach trees in the evening sun. The trees are pictures of their own: <see cref="PeachTree"/>.</summary>
    public static void Orchard(Easel e)
    {
        using (var sky = Paint.Gradient(new(0, 0), new(0, 620), new(0x40, 0x38, 0x6c), new(0xb0, 0x60, 0x74), new(0xff, 0xb8, 0x80), new(0xff, 0xe0, 0xa8))) e.Canvas.DrawRect(e.Area, sky);
        e.Glow(452, 330, 250, new(0xff, 0xf0, 0xc8, 190));
        using (var sun = Paint.Glow(new(452, 330), 74, new(0xff, 0xfc, 0xe8), new(0xff, 0xe0, 0x9c))) e.Canvas.DrawCircle(452, 330, 58, sun);
        foreach (var (x, y, width) in new[] { (150f, 210f, 200f), (500f, 250f, 230f), (300f, 330f, 200f) }) Nature.Mist(e, x, y, width, new SKColor(0xff, 0xe6, 0xd0).WithAlpha(80));
        Paper.Mountains(e.Canvas, e.Area, 470, 190, 6, new SKColor(0x7c, 0x4c, 0x70).WithAlpha(120));
        Paper.Mountains(e.Canvas, e.Area, 510, 130, 15, new SKColor(0x6c, 0x50, 0x64).WithAlpha(150));
        // The distant buildings and trees are painted before the terraces, so the first terrace
        // covers their feet where it overlaps them.
        Air.Between(e, .4f, new(0xe8, 0xa0, 0x80), () =>
        {
            Town.House(e with { Line = .6f }, 128, 500, 130, 96);
            Town.Pagoda(e with { Line = .6f }, 566, 506, 54, 5);
            for (var i = 0; i < 12; i++) Crown(e, 30 + i * 54, 500 + i * 29 % 13, 27, new(0xf0, 0x90, 0x98), 0);
        });
        for (var terrace = 0; terrace < 5; terrace++)
        {
            // Each terrace is 190 deep but the next begins only 128 lower, so the next one covers
            // its lower edge and no gap shows. The fifth starts at 1012 and runs to 1202, past the
            // picture's foot at 1138.
            var y = 500 + terrace * 128f;
            // The tilt changes side: an even terrace is 26 lower at the left and 26 higher at the
            // right, an odd one the reverse.
            var bend = terrace % 2 == 0 ? 26f : -26f;
            e.Hide(FormattableString.Invariant($"M-20 {y + bend} C160 {y - 24} 480 {y + 30} 660 {y - bend} L660 {y + 190} L-20 {y + 190}z"), Grass.Mix(new(0xd8, 0xa0, 0x58), .42f - terrace * .08f).Deep(terrace * .07f));
            e.Ink(FormattableString.Invariant($"M-20 {y + bend + 20} C160 {y - 4} 480 {y + 50} 660 {y - bend + 20}"), new SKColor(0x8c, 0x60, 0x40).WithAlpha(150), 7);
            for (var i = 0; i < 15; i++)
            {
                // The terrace number does not enter x, so tufts stand at the same x on all five:
                // 0, 137, 274, 411, 548, then 45. They lie 44 to 113 below y, on the part that the
                // next terrace leaves open.
                var (x, tuft) = (i * 137 % 640f, y + 44 + i * 53 % 70);
                e.Ink(FormattableString.Invariant($"M{x} {tuft} l-4 -9 M{x} {tuft} l0 -12 M{x} {tuft} l5 -8"), Grass.Deep(.3f + terrace * .06f), 2.4f);
                // Tufts 1, 5, 9 and 13 get a flower: 1 and 9 the yellow one, 5 and 13 the pink
                // one.
                if (i % 4 == 1) Nature.Blossom(e, x + 20, tuft, 4.4f, i % 8 == 1 ? new(0xff, 0xe0, 0x80) : new(0xff, 0xb0, 0xc0));
            }
        }

        // A stream along the edge of what screens show of it, where no tree stands.
        const string stream = "M70 512 C112 540 92 592 112 650 C128 700 100 762 116 830 C132 890 106 980 130 1150 L50 1150 C30 980 62 890 44 830 C28 762 58 700 42 650 C24 592 40 540 70 512z";
        // Fill and outline share one path, so the bank follows any change of the stream. The path
        // closes at 1150, below the picture's foot, which keeps its flat end out of sight.
        e.Fill(stream, new(0x6c, 0xb0, 0xb8));
        e.Ink(stream, new(0x3c, 0x64, 0x5c), 4);
        e.Ink("M78 544 C92 590 86 620 98 662 C112 710 86 766 100 834 C116 900 90 980 110 1120", SKColors.White.WithAlpha(110), 5);
        using var foot = Paint.Gradient(new(0, 1000), new(0, 1138), new SKColor(0x20, 0x1c, 0x30).WithAlpha(0), new SKColor(0x20, 0x1c, 0x30).WithAlpha(170));
        e.Canvas.DrawRect(0, 1000, 640, 138, foot);
    }

    /// <summary>A peach tree. The better it is the more it bears; one that belongs to somebody has a fence and a lamp.</summary>
    public static void PeachTree(Easel e)
    {
        // A quality below 1 counts as 1, because it picks the crown's colour and sets the number
        // of peaches.
        var (quality, taken) = (Math.Max(1, e.Quality), e.Row.Has("taken"));
        SKColor[] crowns = [new(0x8c, 0xb0, 0x68), new(0x6c, 0xac, 0x60), new(0x5c, 0xa4, 0x94), new(0xb8, 0x90, 0xd8), new(0xf0, 0x94, 0xa4), new(0xff, 0xc0, 0x58)];
        var crown = crowns[Math.Min(quality, 6) - 1];
        using (var shade = Paint.Soft(SKColors.Black.WithAlpha(110), 9)) e.Canvas.DrawOval(200, 362, 128, 22, shade);
        if (quality >= 5) e.Glow(200, 160, 190, crown.Lit(.4f).WithAlpha(130));
        e.Hide("M170 368 C186 320 182 270 150 220 L168 210 C186 232 194 240 202 246 C210 220 222 200 244 184 L258 196 C232 230 224 280 236 368z", new(0x7c, 0x4c, 0x34), Cut.Row(204, 270, 206, 346, 4, 5));
        // The last number is a signed change of brightness: -.1 becomes Deep(.1), .2 becomes
        // Lit(.2). The lower crowns are darker and painted first, the topmost is the lightest and
        // comes last.
        foreach (var (x, y, size, lit) in new[] { (112f, 190f, 62f, -.1f), (292f, 184f, 62f, -.05f), (202f, 206f, 60f, .02f), (150f, 116f, 68f, .06f), (258f, 112f, 66f, .1f), (204f, 70f, 56f, .2f) })
            Crown(e, x, y, size, lit < 0 ? crown.Deep(-lit) : crown.Lit(lit), 5);
        var peach = new SKColor(0xff, 0x80, 0x80);
        // There is one peach more than the quality, so quality 1 bears two and quality 6 uses all
        // seven places. The list must hold at least that many.
        for (var i = 0; i < 1 + quality; i++)
        {
            SKPoint[] places = [new(204, 150), new(120, 206), new(288, 204), new(152, 116), new(262, 116), new(206, 72), new(206, 226)];
            e.At(places[i].X, places[i].Y, 0, .92f).Hide("M2 -26 C22 -12 30 2 28 14 C24 30 12 34 0 34 C-14 34 -26 28 -28 12 C-30 -4 -16 -16 2 -26z", peach.Lit(i % 2 * .1f));
        }

        // What follows marks a tree that is taken. It is painted last and so stands before the
        // tree, and the rails leave x 144 to 256 open in front of the trunk.
        if (!taken) return;
        Nature.Lantern(e, 330, 196, 1.2f);
        foreach (var x in new[] { 92f, 128, 272, 308 }) e.Hide(FormattableString.Invariant($"M{x - 8} 386 V318 L{x} 306 L{x + 8} 318 V386z"), Palette.Wood.Lit(.2f));
        e.Hide("M76 336 h68 v11 h-68z M256 336 h68 v11 h-68z M76 360 h68 v11 h-68z M256 360 h68 v11 h-68z", Palette.Wood.Lit(.35f));
    }

    /// <summary>Peaks above a sea of clouds, at the end of the day.</summary>
    public static void CloudSea(Easel e)
    {
        using (var sky = Paint.Gradient(new(0, 0), new(0, e.Height), new(0x2c, 0x34, 0x68), new(0x7c, 0x60, 0x8c), new(0xf0, 0xa8, 0x88), new(0xf8, 0xd8, 0xb0), new(0x90, 0x98, 0xb8), new(0x3c, 0x44, 0x70))) e.Canvas.DrawRect(e.Area, sky);
        e.Glow(320, 250, 240, new(0xff, 0xf0, 0xd0, 170));
        using (var sun = Paint.Glow(new(320, 250), 70, new(0xff, 0xfa, 0xe6), new(0xff, 0xd8, 0x98))) e.Canvas.DrawCircle(320, 250, 52, sun);
        for (var i = 0; i < 7; i++) City.Bird(e, 400 + i * 18, 190 - i * 8 + i % 2 * 11, 9);
        var mist = new SKColor(0xf4, 0xe0, 0xd8);
        for (var row = 0; row < 5; row++)
        {
            var y = 430 + row * 165f;
            // The first argument falls from .62 for the farthest row to .10 for the nearest, so
            // the haze thins towards the viewer.
            Air.Between(e, .62f - row * .13f, new(0xd8, 0xa8, 0xa8), () =>
            {
                // Even rows have two peaks and odd rows three at other x values, so peaks show in
                // the gaps of the row in front. Adding row * 16 makes nearer ones taller.
                foreach (var (x, height) in row % 2 == 0 ? new[] { (90f, 210f), (560f, 240f) } : [(300f, 180f), (650f, 200f), (-10f, 190f)]) Peak(e, x, y, height + row * 16);
                // The band ends at y + 70, before the peaks' flat undersides. The smallest peak is
                // 180 + 16 = 196 high and reaches 196 / 240 * 90 = 73.5 below y; one under about
                // 187 would end inside the band.
                Air.FadeFoot(e, y - 20, y + 70);
            });
            // This mist lies over its own row and behind the next. Its alpha rises from 110 to
            // 174, which fits a byte.
            for (var i = 0; i < 6; i++) Nature.Mist(e, i * 131 + row * 47 % 90 - 20, y + 20 + i % 3 * 18, 230 + row * 24, mist.WithAlpha((byte)(110 + row * 16)));
        }

        using var foot = Paint.Gradient(new(0, 900), new(0, 1138), new SKColor(0x20, 0x24, 0x48).WithAlpha(0), new SKColor(0x20, 0x24, 0x48).WithAlpha(190));
        e.Canvas.DrawRect(0, 900, 640, 238, foot);
    }

    /// <summary>Somebody's mountain: level 1 has a hut, 2 a tower, 3 a palace in the clouds.</summary>
    public static void GuildMountain(Easel e)
    {
        // Levels 1 and 2 have branches of their own and the last branch takes any other number,
        // while the glow asks for exactly 3.
        var level = e.Row.Number("level", 1);
        if (level == 3) e.Glow(200, 150, 200, new(0xff, 0xd0, 0x70, 170));
        e.Hide("M20 372 C60 300 84 262 120 206 C136 186 150 176 172 168 L232 164 C256 176 276 200 290 232 C320 282 350 330 384 372 C300 392 100 392 20 372z", new(0x6c, 0x78, 0x80), Cut.Row(110, 330, 290, 330, 6, 5));
        e.Ink("M120 210 C138 250 112 290 132 340 M232 170 C214 226 246 270 226 350 M290 236 C282 280 304 310 300 350", new SKColor(0x3c, 0x40, 0x50).WithAlpha(190), 8);
        // The green top is painted over the cracks where they reach into it, and before the
        // buildings, whose feet stand on it at 190 to 200.
        e.Hide("M172 168 L232 164 C256 176 270 190 278 206 C250 222 226 202 204 214 C180 226 150 214 124 206 C140 184 152 176 172 168z", Grass.Lit(level * .06f));
        if (level == 1) Town.House(e, 202, 190, 110, 96);
        else if (level == 2)
        {
            Town.House(e, 158, 194, 96, 84);
            Town.Pagoda(e, 236, 192, 62, 5);
        }
        else
        {
            Town.Pagoda(e, 128, 200, 46, 4, new(0xb0, 0x78, 0x28));
            Town.Pagoda(e, 280, 200, 46, 4, new(0xb0, 0x78, 0x28));
            Town.House(e, 204, 196, 140, 150, 2, new(0xc0, 0x84, 0x2c));
        }

        Nature.Pine(e, 78, 330, .44f);
        Nature.Pine(e, 322, 326, .4f, true);
        // Mist comes last so that it lies over the mountain's foot.
        foreach (var (x, y, width) in new[] { (90f, 356f, 190f), (310f, 364f, 200f), (200f, 376f, 240f) }) Nature.Mist(e, x, y, width, new SKColor(0xff, 0xf4, 0xe8).WithAlpha(170));
    }

    /// <summary>A land as on a general's table: four towns at its corners, the palace in the middle, roads between them.</summary>
    public static void SiegeMap(Easel e)
    {
        var paper = new SKColor(0xd8, 0xb0, 0x78);
        using (var ground = Paint.Glow(new(320, 540), 760, paper.Lit(.3f), paper, paper.Deep(.35f), new(0x4c, 0x2c, 0x28))) e.Canvas.DrawRect(e.Area, ground);
        using (var fibres = new SKPaint { Shader = SKShader.CreatePerlinNoiseFractalNoise(.012f, .02f, 4, 7), BlendMode = SKBlendMode.SoftLight, Color = SKColors.White.WithAlpha(120) }) e.Canvas.DrawRect(e.Area, fibres);

        // Two rivers, and hills where no road goes.
        foreach (var (line, width) in new[] { ("M-20 330 C120 350 160 470 90 560 C40 640 130 740 -20 880", 30f), ("M660 250 C540 300 560 430 600 520 C640 620 520 700 610 840 C640 900 600 1000 660 1060", 34f) })
        {
            // Three strokes on one line make a river: the dark one is 7 wider and leaves a bank of
            // 3.5 on each side, and a thin light one runs down the middle. Both rivers start and
            // end outside the picture, at -20 or 660.
            e.Ink(line, new(0x4c, 0x6c, 0x84), width + 7);
            e.Ink(line, new(0x84, 0xb4, 0xc0), width);
            e.Ink(line, SKColors.White.WithAlpha(90), 4);
        }

        foreach (var (x, y, size) in new[] { (300f, 150f, 1.2f), (210f, 180f, .8f), (420f, 176f, .9f), (60f, 470f, .9f), (590f, 600f, 1f), (320f, 1010f, 1.3f), (230f, 1040f, .9f), (420f, 1040f, .9f) }) Hill(e, x, y, size);

        // Roads: from each town to a stronghold, from each stronghold to the palace.
        foreach (var (x, y) in new[] { (128f, 300f), (512f, 300f), (128f, 800f), (512f, 800f) })
        {
            // The stronghold lies a little over half way out from the palace at (320, 550). The
            // town at (128, 300) gives (212.48, 420), and the other three mirror it because their
            // distances from the palace are the same.
            var (midX, midY) = (320 + (x - 320) * .56f, 550 + (y - 550) * .52f);
            // Two curves meet at the stronghold. The control point before it shares its x, and the
            // last control point shares the palace's x, so the road arrives upright at both. For
            // the town at (128, 300) these are (212.48, 384) and (320, 498).
            Road(e, FormattableString.Invariant($"M{x} {y} C{x + (320 - x) * .1f} {y + (550 - y) * .3f} {midX} {midY + (y - midY) * .3f} {midX} {midY} C{midX + (320 - midX) * .2f} {midY + (550 - midY) * .4f} 320 {550 + (midY - 550) * .4f} 320 550"));
            // Both grounds follow their road, so they cover its start and the joint of its two
            // curves.
            Place(e, x, y, 78);
            Place(e, midX, midY, 46);
        }

        // The palace ground waits until the loop is done, so that it covers the point where all
        // four roads meet.
        Place(e, 320, 550, 108);
        foreach (var (x, y) in new[] { (250f, 330f), (396f, 340f), (60f, 640f), (580f, 440f), (250f, 800f), (400f, 780f), (36f, 960f), (600f, 930f) }) Nature.Pine(e with { Line = .6f }, x, y, .26f, x > 320);
        Compass(e, 560, 1040);
        // The dark rim is painted over the finished map. Its alpha goes from 0 in the middle
        // through 20 to 200, so the towns' surroundings darken but the palace stays clear.
        using var edge = Paint.Glow(new(320, 560), 700, new SKColor(0x2a, 0x14, 0x14).WithAlpha(0), new SKColor(0x2a, 0x14, 0x14).WithAlpha(20), new SKColor(0x2a, 0x14, 0x14).WithAlpha(200));
        e.Canvas.DrawRect(e.Area, edge);
    }

    /// <summary>What stands on that map. kind: town, stronghold, palace.</summary>
    public static void Fortress(Easel e)
    {
        // Only palace and stronghold are compared; any other text falls through to the town at the
        // end.
        var kind = e.Row.Text("kind");
        using (var shade = Paint.Soft(SKColors.Black.WithAlpha(130), 9)) e.Canvas.DrawOval(200, 350, 170, 26, shade);
        if (kind == "palace")
        {
            e.Glow(200, 190, 195, new(0xff, 0xc8, 0x68, 150));
            Town.CityWall(e, 24, 376, 356, 70);
            Town.House(e, 200, 306, 230, 220, 2, new(0xc0, 0x84, 0x2c));
            Town.Pagoda(e, 60, 306, 46, 4, new(0xb0, 0x78, 0x28));
            Town.Pagoda(e, 340, 306, 46, 4, new(0xb0, 0x78, 0x28));
            Arch(e, 200, 356, 1.1f);
            return;
        }

        if (kind == "stronghold")
        {
            e.Hide("M70 356 L92 180 L308 180 L330 356z", new(0x6c, 0x5c, 0x62), Cut.Row(110, 250, 290, 250, 7, 6), Cut.Row(106, 300, 294, 300, 7, 6));
            // Five battlements, 32 wide and 16 apart, run from 84 to 308. They start at 186, which
            // is 6 below the wall's top edge at 180, so no gap opens between them.
            for (var i = 0; i < 5; i++) e.Hide(FormattableString.Invariant($"M{84 + i * 48} 186 v-34 h32 v34z"), new(0x7c, 0x6c, 0x70));
            Arch(e, 200, 356, 1.1f);
            Pennant(e, 200, 154, new(0xc8, 0x34, 0x2c));
            return;
        }

        Town.House(e, 204, 300, 150, 160, 2);
        Town.House(e, 92, 310, 100, 90, 1, new(0x3c, 0x5a, 0x58));
        Town.House(e, 314, 310, 100, 90, 1, new(0x58, 0x38, 0x4c));
        // Here the wall follows the houses and covers what it overlaps of them. For the palace the
        // order is the reverse, and the buildings stand before the wall.
        Town.CityWall(e, 32, 368, 356, 56);
        Arch(e, 200, 356, .9f);
    }

    /// <summary>A round crown of leaves. holes: how many the lamp shines through.</summary>
    static void Crown(Easel e, float x, float y, float radius, SKColor colour, int holes)
    {
        using var shape = new SKPathBuilder();
        for (var i = 0; i < 8; i++)
        {
            // The crown's x serves as a starting angle in radians, so crowns at different places
            // are turned differently, yet each looks the same on every drawing.
            var (sin, cos) = MathF.SinCos(i * MathF.Tau / 8 + x);
            shape.AddCircle(x + cos * radius * .66f, y + sin * radius * .52f, radius * .4f);
        }

        shape.AddCircle(x, y, radius * .7f);
        // Simplify merges the eight outer circles and the middle one into a single outline.
        // Without it their inner edges would remain part of the shape.
        using var crown = shape.Detach().Simplify();
        // Any number of holes above 0 cuts the same two flowers, so 1 and 5 look alike; 0 leaves
        // the crown whole.
        e.Hide(crown, colour, holes > 0 ? [Cut.Petals(x - radius * .3f, y - radius * .1f, radius * .16f, 5), Cut.Petals(x + radius * .4f, y + radius * .12f, radius * .12f, 5)] : []);
    }

    static void Peak(Easel e, float x, float y, float height)
    {
        // A height of 240 draws the figure at its own size. The tip is 196 units above y and the
        // foot 90 below, so a height of 210 gives a scale of .875, with 171.5 above and 78.75
        // below.
        var p = e.At(x, y, 0, height / 240);
        p.Hide("M-130 90 C-110 20 -84 -30 -62 -84 C-50 -120 -30 -150 -6 -196 C16 -170 26 -140 44 -110 C66 -70 84 -40 96 -4 C110 30 124 60 136 90z", new(0x5c, 0x68, 0x88));
        p.Ink("M-6 -190 C-20 -130 10 -80 -14 -10 M44 -106 C36 -60 60 -20 50 30 M-60 -80 C-52 -40 -76 0 -66 50", new SKColor(0x34, 0x3a, 0x5c).WithAlpha(170), 6);
        p.Fill("M-6 -196 C16 -170 26 -140 40 -116 C22 -124 14 -108 2 -118 C-10 -106 -22 -120 -40 -126 C-28 -150 -18 -172 -6 -196z", new SKColor(0xff, 0xf4, 0xe8).WithAlpha(190));
        // The pines are drawn on p and not on e, so they move and scale with the peak.
        Nature.Pine(p, 58, -56, .34f);
        Nature.Pine(p, -66, -40, .3f, true);
    }

    static void Hill(Easel e, float x, float y, float size)
    {
        // The point x, y is near the hill's foot, which lies 20 units lower; the top is 66 units
        // above.
        var h = e.At(x, y, 0, size);
        h.Hide("M-70 20 C-50 -20 -30 -50 0 -66 C26 -48 50 -16 72 20z", new(0xa8, 0x7c, 0x58));
        h.Ink("M0 -60 C-6 -30 10 -10 2 14 M30 -34 C26 -14 36 0 32 14", new SKColor(0x6c, 0x44, 0x38).WithAlpha(190), 4);
    }

    static void Road(Easel e, string line)
    {
        // The dark stroke is 8 wider than the light one and must come first, which leaves a border
        // of 4 on each side.
        e.Ink(line, new SKColor(0x6c, 0x40, 0x30).WithAlpha(150), 26);
        e.Ink(line, new(0xec, 0xcc, 0x94), 18);
    }

    /// <summary>
    /// The radius is half the width, and half the height is .56 of it, as if seen at a slant. A
    /// radius of 78 gives an oval of 78 by 43.7 with the dashed line at 72 by 38.7. The radius must
    /// be above 9, or the inner line has no height left.
    /// </summary>
    static void Place(Easel e, float x, float y, float radius)
    {
        e.Glow(x, y, radius * 1.5f, new(0xff, 0xe0, 0x98, 150));
        using (var ground = Paint.Fill(new(0xe4, 0xc0, 0x88))) e.Canvas.DrawOval(x, y, radius, radius * .56f, ground);
        using var line = Paint.Line(new SKColor(0x8a, 0x4c, 0x30).WithAlpha(190), 3);
        line.PathEffect = SKPathEffect.CreateDash([8, 8], 0);
        e.Canvas.DrawOval(x, y, radius - 6, radius * .56f - 5, line);
    }

    static void Compass(Easel e, float x, float y)
    {
        // The needles turn in steps of 45 degrees. The four even ones reach 50, past the ring at
        // 34; the odd ones are scaled by .66, reach 33 and end just inside it.
        for (var i = 0; i < 8; i++)
            e.At(x, y, i * 45, i % 2 == 0 ? 1 : .66f).Fill("M0 -50 L9 -9 L0 0 L-9 -9z", i % 2 == 0 ? new(0x8a, 0x34, 0x28) : new SKColor(0x5c, 0x34, 0x2c).WithAlpha(190));
        using var ring = Paint.Line(new SKColor(0x5c, 0x34, 0x2c).WithAlpha(190), 2.4f);
        e.Canvas.DrawCircle(x, y, 34, ring);
    }

    /// <summary>
    /// The point x, y is the middle of the threshold. The dark opening is 14 narrower on each side
    /// and 16 lower than the stone, which leaves the frame, and the glow comes last to light the
    /// opening.
    /// </summary>
    static void Arch(Easel e, float x, float y, float size)
    {
        var a = e.At(x, y, 0, size);
        a.Hide("M-40 2 V-46 C-40 -74 -22 -86 0 -86 C22 -86 40 -74 40 -46 V2z", new(0x8c, 0x7c, 0x78));
        a.Fill("M-26 0 V-44 C-26 -62 -14 -70 0 -70 C14 -70 26 -62 26 -44 V0z", new(0x3a, 0x18, 0x18));
        a.Glow(0, -20, 34, new(0xff, 0xa8, 0x50, 190));
    }

    /// <summary>
    /// The point x, y is the foot of a pole 120 high, and the cloth flies to the right of it. The
    /// rivet is added last, over the pole's upper end.
    /// </summary>
    static void Pennant(Easel e, float x, float y, SKColor colour)
    {
        var f = e.At(x, y);
        f.Hide("M-5 0 h10 v-120 h-10z", Palette.Wood);
        f.Hide("M5 -116 C34 -128 56 -104 92 -114 L76 -86 L92 -58 C56 -48 34 -70 5 -60z", colour, Cut.Blossom(38, -88, 14, 6));
        f.Rivet(0, -124, 7);
    }
}
