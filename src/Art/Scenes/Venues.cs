/*
 * Paints whole scenes onto one easel from back to front: sky or wall first, then far things,
 * ground and near things, and in some a last shade. That order makes the depth, since later shapes
 * lie over earlier ones, so moving a call changes what hides what. FightingStage and ThroneHall
 * put a background behind parts that OpenStage and OpenThroneHall paint without one. Many helpers
 * draw in coordinates of their own, set up by At. The numbers suit a sheet 640 wide and about 1138
 * high, and scattered things take their places from the loop index, so they fall alike each time.
 */
using Sixfold.Art.Descriptions;
using Sixfold.Art.Drawing;

namespace Sixfold.Art.Scenes;

/// <summary>Where the town meets: the fighting stage, the leader's hall, the shrine on the hill, the night fair.</summary>
static class Venues
{
    static readonly SKColor Lacquer = new(0x96, 0x26, 0x22);
    /// <summary>
    /// Used with a changed alpha: as a veil at the top of the dusk, and as a shade at the foot of
    /// hill and fair. That shade starts from alpha 0 of this same colour, so the hue stays put
    /// while it thickens.
    /// </summary>
    static readonly SKColor Night = new(0x1c, 0x18, 0x38);

    /// <summary>An open stage in the lamplight; whoever wants to may climb it.</summary>
    public static void FightingStage(Easel e)
    {
        Dusk(e, new(320, 430), new(0xd8, 0x7c, 0x44));
        Air.Between(e, .5f, new(0xc0, 0x6c, 0x48), () =>
        {
            // The copy made by "with" gives these houses their own line setting; e keeps the one
            // it had for whatever comes next.
            foreach (var (x, size) in new[] { (60f, 150f), (210f, 120f), (440f, 130f), (588f, 156f) }) Town.House(e with { Line = .6f }, x, 690, size, size * .9f, 2);
        });
        // The far row comes first, smaller and higher, so that the heads of the near row overlap
        // it.
        Crowd(e, 690, 16, 1);
        Crowd(e, 724, 13, 1.25f);
        // The two garlands overlap by four units around x 320, so the chain shows no gap where
        // they meet.
        Nature.Garland(e, new(-10, 300), new(322, 400), 5, .85f);
        Nature.Garland(e, new(318, 400), new(650, 300), 5, .85f);
        OpenStage(e);
    }

    /// <summary>The stage and its gate alone: whatever lies behind is seen through it.</summary>
    public static void OpenStage(Easel e)
    {
        // Posts with a board over them.
        foreach (var x in new[] { 96f, 544 })
        {
            // The posts end at y 800, 14 below the back edge of the floor at 786. The floor is
            // painted later and lies over their feet, so they seem to stand behind it.
            e.Hide(FormattableString.Invariant($"M{x - 15} 300 h30 v500 h-30z"), Lacquer, Cut.Row(x, 420, x, 760, 9, 3.4f));
            e.Hide(FormattableString.Invariant($"M{x - 22} 330 h44 v32 h-44z"), Palette.Gold, Cut.Petals(x, 346, 9, 6));
        }

        Town.Roof(e, 320, 300, 620, 92, new(0x34, 0x42, 0x68));
        // The board spans x 206 to 434 and y 302 to 384. Its middle is (320, 343), the point given
        // to the letters, and the gold frame lies 7 inside, so the three must move together.
        e.Hide("M206 302 h228 v82 h-228z", new(0x3a, 0x18, 0x20));
        e.Ink("M213 309 h214 v68 h-214z", Palette.Gold, 3);
        Letters(e, e.Row.Text("text", "擂台"), 320, 343, 56);
        Nature.Lantern(e, 150, 330, 1.15f);
        Nature.Lantern(e, 490, 330, 1.15f);

        // The stage itself, seen from a little above.
        e.Glow(320, 850, 330, new(0xff, 0xb8, 0x68, 110));
        e.Hide("M84 786 L556 786 L660 960 L-20 960z", new(0xa8, 0x5c, 0x38));
        // Eight joints make nine planks: the back edge is 472 wide and the front 680, hence steps
        // of 52.4 and 75.5. The first runs from x 136.4 to 55.5. Invariant formatting matters
        // here, because a decimal comma would split one number of the path into two.
        for (var i = 1; i < 9; i++) e.Ink(FormattableString.Invariant($"M{84 + i * 52.4f} 788 L{-20 + i * 75.5f} 958"), new SKColor(0x4c, 0x20, 0x1c).WithAlpha(130), 2.4f);
        using (var ring = Things.Weapons.Ring(0, 0, 132, 112))
        {
            // The ring is built around (0, 0), so the scale of .4 flattens it about its own middle
            // before it moves to (320, 868). Its radius of 132 becomes 52.8 upright, which keeps
            // it between y 815 and 921, well on the floor.
            ring.Transform(new SKMatrix(1, 0, 320, 0, .4f, 868, 0, 0, 1));
            using var paint = Paint.Fill(new SKColor(0xff, 0xd8, 0x90).WithAlpha(150));
            e.Canvas.DrawPath(ring, paint);
        }

        // The front starts 2 above the lower edge of the floor, so no gap opens between them, and
        // the rail then covers the seam.
        e.Hide("M-20 958 L660 958 L660 1010 L-20 1010z", new(0x7c, 0x2c, 0x24), Cut.Fret(10, 972, 620, 24));
        Rail(e, 958);
        Air.Ground(e, 1010, new(0x2c, 0x18, 0x26), new(0x12, 0x0e, 0x1c));
        // Drums come after front and rail because they stand before them: their feet reach 906 +
        // 92 * 1.05, about y 1003, still above the ground line at 1010.
        BigDrum(e, 66, 906, 1.05f);
        BigDrum(e, 574, 906, 1.05f);
    }

    /// <summary>The chair that everybody would like to sit on.</summary>
    public static void ThroneHall(Easel e)
    {
        using (var wall = Paint.Gradient(new(0, 0), new(0, e.Height), new(0x24, 0x12, 0x24), new(0x6c, 0x22, 0x28), new(0x8c, 0x38, 0x2c), new(0x2a, 0x12, 0x20))) e.Canvas.DrawRect(e.Area, wall);
        e.Glow(320, 470, 400, new(0xff, 0xa8, 0x50, 150));
        e.Glow(320, 440, 220, new(0xff, 0xe0, 0x98, 170));
        // Sixteen rays of 22.5 degrees close the circle. Each spreads about 6 degrees to either
        // side of its middle, less than half a step, so dark gaps remain between them.
        for (var i = 0; i < 16; i++)
        {
            var ray = e.At(320, 440, i * 22.5f);
            ray.Fill("M-16 -150 L16 -150 L58 -520 L-58 -520z", new SKColor(0xff, 0xd0, 0x80).WithAlpha(26));
        }

        // The inner pair has the smaller size, and Seat turns that into distance: thinner columns
        // whose feet stand higher.
        Seat(e, (30, 1.2f), (118, .86f), (522, .86f), (610, 1.2f));
    }

    /// <summary>The same hall without its wall: whatever lies behind is seen between the columns.</summary>
    public static void OpenThroneHall(Easel e) => Seat(e, (24, 1.1f), (616, 1.1f));

    /// <summary>Floor, throne and what stands around them.</summary>
    static void Seat(Easel e, params (float X, float Size)[] columns)
    {
        // Floor and carpet.
        using (var floor = Paint.Gradient(new(0, 760), new(0, 1138), new(0x5c, 0x28, 0x28), new(0x28, 0x14, 0x20), new(0x12, 0x0e, 0x1c))) e.Canvas.DrawRect(0, 760, 640, 378, floor);
        // Joints are 60 apart at the back and 176 at the front. Drawn on upwards, they would all
        // meet near (320, 564), which gives the floor its depth; changing one spacing alone moves
        // that point.
        for (var i = -5; i <= 5; i++) e.Ink(FormattableString.Invariant($"M{320 + i * 60} 760 L{320 + i * 176} 1138"), new SKColor(0x18, 0x0a, 0x16).WithAlpha(120), 2.4f);
        e.Hide("M236 752 L404 752 L520 1150 L120 1150z", new(0xb0, 0x2a, 0x26), Cut.Along(Cut.Svg("M250 770 L146 1140"), 34, 5), Cut.Along(Cut.Svg("M390 770 L494 1140"), 34, 5));
        foreach (var (y, size) in new[] { (850f, 20f), (950f, 27f), (1070f, 36f) })
            using (var flower = Cut.Blossom(320, y, size, 10))
            using (var gold = Paint.Fill(new SKColor(0xff, 0xc8, 0x70).WithAlpha(120))) e.Canvas.DrawPath(flower, gold);

        // Steps.
        foreach (var (y, half) in new[] { (772f, 236f), (736f, 204f), (700f, 172f) })
            e.Hide(FormattableString.Invariant($"M{320 - half} {y - 36} h{half * 2} l16 36 h{-half * 2 - 32}z"), new SKColor(0x94, 0x6c, 0x58).Lit((772 - y) * .002f), Cut.Row(320 - half + 20, y - 14, 320 + half - 20, y - 14, (int)(half / 9), 3));

        // The three steps are 36 high each and stack without a gap from y 772 up to 664. The
        // throne has its origin on that top edge and its feet reach 26 lower, so it stands on the
        // highest step.
        Throne(e, 320, 664, 1);
        // Size sets the foot as well as the width: 1.2 ends near y 796 with a half width of 40.8,
        // .86 near 759 with 29.2. The tops at y 60 stay bare until Canopy covers them, so it has
        // to follow.
        foreach (var (x, size) in columns) DragonColumn(e, x, 60, 790 * (.84f + size * .14f), 34 * size);
        Canopy(e);
        Nature.Lantern(e, 190, 250, 1.1f);
        Nature.Lantern(e, 450, 250, 1.1f);
    }

    /// <summary>A small temple above many steps. Wishes hang in the wind.</summary>
    public static void ShrineHill(Easel e)
    {
        using (var sky = Paint.Gradient(new(0, 0), new(0, 900), new(0x14, 0x18, 0x3c), new(0x34, 0x34, 0x6c), new(0x9c, 0x5c, 0x7c), new(0xe8, 0xa0, 0x78))) e.Canvas.DrawRect(e.Area, sky);
        // Multiplying and taking the remainder scatters the stars without a random source: star 5
        // lands at (228, 305). The alpha runs from 90 to 210 and so fits the byte.
        for (var i = 0; i < 60; i++) e.Glow(i * 173 % 637, i * 61 % 330, 1.6f + i % 3, SKColors.White.WithAlpha((byte)(90 + i % 4 * 40)));
        e.Glow(478, 494, 200, new(0xff, 0xe8, 0xc0, 120));
        // The light has its middle at (470, 480), up and left of the disc's own at (478, 494),
        // which makes the moon look round.
        using (var moon = Paint.Glow(new(470, 480), 110, new(0xff, 0xfa, 0xe6), new(0xff, 0xe4, 0xb0))) e.Canvas.DrawCircle(478, 494, 60, moon);
        Paper.Mountains(e.Canvas, e.Area, 640, 220, 5, new SKColor(0x3c, 0x2c, 0x54).WithAlpha(130));
        Paper.Mountains(e.Canvas, e.Area, 700, 170, 12, new SKColor(0x30, 0x24, 0x48).WithAlpha(180));
        foreach (var (x, y, width) in new[] { (150f, 420f, 190f), (500f, 470f, 220f), (330f, 560f, 260f) }) Nature.Mist(e, x, y, width, new SKColor(0xf0, 0xd0, 0xe0).WithAlpha(56));
        Air.Between(e, .3f, new(0x5c, 0x40, 0x68), () =>
        {
            Nature.Pine(e, 96, 760, 1.15f);
            Nature.Pine(e, 560, 760, 1.2f, true);
        });

        // The hill with its stairs.
        e.Hide("M-20 1160 L-20 800 C120 720 220 690 320 690 C420 690 520 720 660 800 L660 1160z", new(0x38, 0x48, 0x50));
        for (var i = 0; i < 13; i++)
        {
            // The square term lets the steps spread towards the viewer: their tops lie at 700,
            // 716.7, 736.8 and finally 1124.8, while the width grows from 152 to 368.
            var (y, half) = (700 + i * 15 + i * i * 1.7f, 76 + i * 9f);
            e.Hide(FormattableString.Invariant($"M{320 - half} {y} h{half * 2} v{16 + i * 2.6f} h{-half * 2}z"), new SKColor(0x8c, 0x84, 0x90).Deep(i * .03f));
        }

        Town.House(e, 320, 712, 250, 220, 1, new(0x5c, 0x2c, 0x3c));
        // Painted after the house, so the light falls over its front and not behind it.
        e.Glow(320, 650, 110, new(0xff, 0xc8, 0x70, 170));
        Things.Weapons.Tassel(e, 320, 592, Palette.Red, 1.6f);
        foreach (var (x, y, size) in new[] { (150f, 800f, 1f), (490f, 800f, 1f), (96f, 940f, 1.35f), (544f, 940f, 1.35f) }) StoneLamp(e, x, y, size);
        // The two cords mirror each other about x 320 and leave the middle free for the temple; a
        // change to one needs the same in the other.
        Wishes(e, new(-20, 470), new(214, 540), 7);
        Wishes(e, new(426, 540), new(660, 470), 7);
        Nature.Plum(e, -12, 250, 1.1f);
        Nature.Plum(e, 652, 210, 1.1f, true);
        using var foot = Paint.Gradient(new(0, 960), new(0, 1138), Night.WithAlpha(0), Night.WithAlpha(230));
        e.Canvas.DrawRect(0, 960, 640, 178, foot);
    }

    /// <summary>The fair after dark: a big wheel of lanterns, stalls, fireworks.</summary>
    public static void NightFair(Easel e)
    {
        using (var sky = Paint.Gradient(new(0, 0), new(0, 860), new(0x16, 0x12, 0x38), new(0x3c, 0x20, 0x58), new(0x8c, 0x38, 0x58), new(0xe0, 0x84, 0x50))) e.Canvas.DrawRect(e.Area, sky);
        for (var i = 0; i < 70; i++) e.Glow(i * 211 % 637, i * 73 % 420, 1.6f + i % 3, SKColors.White.WithAlpha((byte)(80 + i % 4 * 40)));
        foreach (var (x, y, size, hue) in new[] { (120f, 210f, 92f, 0), (520f, 170f, 110f, 1), (356f, 96f, 70f, 2) }) Burst(e, x, y, size, hue);
        // The legs of the wheel reach 520 + 214 * 1.36, about y 811. The ground starts at 792 and
        // is painted later, so it covers their ends.
        LanternWheel(e, 320, 520, 214);
        Air.Between(e, .34f, new(0x8c, 0x40, 0x58), () =>
        {
            Town.House(e, 60, 800, 170, 170, 2);
            Town.House(e, 580, 800, 170, 170, 2);
        });
        Air.Ground(e, 792, new(0x7c, 0x40, 0x44), new(0x34, 0x1c, 0x34), new(0x12, 0x0e, 0x20));
        Crowd(e, 806, 15, 1.05f);
        foreach (var (x, y, size, cloth) in new[] { (116f, 930f, 2.1f, new SKColor(0xc8, 0x38, 0x2e)), (524f, 930f, 2.1f, new SKColor(0x2c, 0x6f, 0xa6)) }) Booth(e, x, y, size, cloth);
        Nature.Garland(e, new(-10, 660), new(650, 660), 9, .8f);
        // The shade begins at y 930, the line on which the stalls stand, so it darkens the ground
        // before them and leaves the stalls bright.
        using var foot = Paint.Gradient(new(0, 930), new(0, 1138), Night.WithAlpha(0), Night.WithAlpha(235));
        e.Canvas.DrawRect(0, 930, 640, 208, foot);
    }

    /// <summary>An old mine: props, a lamp, red light in the rock.</summary>
    public static void Mine(Easel e)
    {
        using (var rock = Paint.Gradient(new(0, 0), new(0, e.Height), new(0x18, 0x12, 0x22), new(0x3c, 0x24, 0x38), new(0x24, 0x16, 0x28), new(0x10, 0x0c, 0x18))) e.Canvas.DrawRect(e.Area, rock);
        e.Glow(320, 500, 330, new(0xd8, 0x40, 0x50, 110));
        e.Glow(320, 420, 150, new(0xff, 0xb0, 0x70, 130));
        Air.Between(e, .34f, new(0x5c, 0x28, 0x3c), () => Prop(e, 320, 820, 1.15f));
        Air.Ground(e, 860, new(0x3c, 0x26, 0x34), new(0x10, 0x0c, 0x18));
        for (var i = 0; i < 26; i++)
        {
            var side = i % 2 == 0;
            // Even stones line the left wall at x 10 to 99, odd ones the right at 541 to 630, each
            // 36 lower than the one before. Stone 3 stands at (597, 218).
            var (x, y) = (side ? 10 + i * 37 % 90 : 630 - i * 41 % 90, 110 + i * 36f);
            Nature.Rock(e, x, y, 1.1f + i % 4 * .2f, new SKColor(0x4c, 0x38, 0x50).Deep(i % 3 * .16f));
            // Every third index is even and odd in turn, so the crystals change sides too. The 62
            // moves them from the stone towards the middle of the shaft.
            if (i % 3 == 0) Gems(e, x + (side ? 62 : -62), y - 10, .8f + i % 4 * .14f, side);
        }

        // Each rail starts at .3 of its distance from the middle and ends at 2.1 times that
        // distance: the left one runs from x 285.8 to 80.6.
        foreach (var x in new[] { 206f, 434 }) e.Stroke(FormattableString.Invariant($"M{320 + (x - 320) * .3f} 850 L{x + (x - 320) * 1.1f} 1138"), Palette.Iron, 8);
        for (var i = 0; i < 8; i++)
        {
            // The spacing grows by 6 from one sleeper to the next, 21, 27, 33 and so on, as they
            // come nearer.
            var (y, half) = (866 + i * 18 + i * i * 3f, 46 + i * 19f);
            e.Hide(FormattableString.Invariant($"M{320 - half} {y} h{half * 2} v{8 + i * 2f} h{-half * 2}z"), Palette.Wood.Deep(.2f));
        }

        // At this size the beam spans about y 293 to 350, so the lantern placed at 300 hangs from
        // it. Change the two together.
        Prop(e, 320, 950, 1.9f);
        Nature.Lantern(e, 320, 300, 1.7f);
        // One dark colour at three strengths leaves the middle clear and closes in towards the
        // edges. It comes last because it has to dim stones, props and rails alike.
        using var shade = Paint.Glow(new(320, 560), 660, new SKColor(0x08, 0x06, 0x10).WithAlpha(0), new SKColor(0x08, 0x06, 0x10).WithAlpha(60), new SKColor(0x08, 0x06, 0x10).WithAlpha(230));
        e.Canvas.DrawRect(e.Area, shade);
    }

    /// <summary>
    /// Backdrop of the fighting stage. The dark veil over the lamplight is gone by y 420, and the
    /// mountains follow the stars so that they stand before the sky.
    /// </summary>
    static void Dusk(Easel e, SKPoint lamp, SKColor tint)
    {
        Paper.Lamplight(e.Canvas, e.Area, lamp, tint);
        using (var dark = Paint.Gradient(new(0, 0), new(0, 420), Night.WithAlpha(235), new SKColor(0x4a, 0x2a, 0x48).WithAlpha(140), SKColors.Transparent)) e.Canvas.DrawRect(0, 0, e.Width, 420, dark);
        // Stars fade towards the horizon: the alpha drops by .6 for each unit of y. With y from 0
        // to 239 it stays between 170 and 26, inside the byte; star 3 at y 183 gets 60.
        for (var i = 0; i < 40; i++) e.Glow(i * 173 % 637, i * 61 % 240, 1.6f + i % 3, SKColors.White.WithAlpha((byte)(170 - i * 61 % 240 * .6f)));
        Paper.Mountains(e.Canvas, e.Area, 620, 200, 7, new SKColor(0x5a, 0x2c, 0x38).WithAlpha(110));
    }

    /// <summary>Heads of those who look on, with a lamp here and there.</summary>
    static void Crowd(Easel e, float y, int count, float size)
    {
        var coat = new SKColor(0x2c, 0x16, 0x28);
        for (var i = 0; i < count; i++)
        {
            // Each head gets an equal share of the 640 and is then shifted by up to 7 sideways and
            // 8 up or down, so the row looks uneven. With 16 heads, head 1 moves from x 60 to 67
            // and 5 up.
            var (x, lift) = ((i + .5f) * 640 / count + i * 29 % 15 - 7, i * 37 % 17 - 8f);
            var p = e.At(x, y + lift, 0, size);
            p.Fill("M-26 60 C-28 22 -16 10 0 10 C16 10 28 22 26 60z", coat.Lit(i % 3 * .06f));
            p.Fill("M0 -16 C10 -16 14 -7 13 2 C12 11 6 15 0 15 C-6 15 -12 11 -13 2 C-14 -7 -10 -16 0 -16z", coat.Lit(.05f));
            p.Fill(i % 3 == 0 ? "M-20 -6 L0 -24 L20 -6z" : "M-6 -14 C-7 -26 7 -26 6 -14z", coat);
            // The lantern is drawn on e and not on p, so its offsets and its size have to be
            // multiplied by size here.
            if (i % 5 == 2) Nature.Lantern(e, x + 20 * size, y + lift - 34 * size, .42f * size);
        }
    }

    /// <summary>
    /// The stand comes first, then the shell and the skin, each over the last. The coordinates are
    /// the drum's own, with the middle of the skin at (0, -8).
    /// </summary>
    static void BigDrum(Easel e, float x, float y, float size)
    {
        var d = e.At(x, y, 0, size);
        d.Hide("M-52 60 L-34 40 L34 40 L52 60 L60 92 L-60 92z", Palette.Wood, Cut.Row(-36, 76, 36, 76, 6, 3));
        d.Hide("M0 -74 C46 -74 74 -44 74 -8 C74 30 46 58 0 58 C-46 58 -74 30 -74 -8 C-74 -44 -46 -74 0 -74z", Lacquer);
        d.Hide("M0 -58 C36 -58 58 -36 58 -8 C58 22 36 42 0 42 C-36 42 -58 22 -58 -8 C-58 -36 -36 -58 0 -58z", Palette.Bone, Cut.Blossom(0, -8, 26, 7));
        for (var i = 0; i < 16; i++)
        {
            var (sin, cos) = MathF.SinCos(i * MathF.Tau / 16);
            // The rivets sit halfway between the skin, 58 by 50, and the edge of the shell, 74 by
            // 66: hence 66 and 58. A change to either oval needs new numbers here.
            d.Rivet(cos * 66, -8 + sin * 58, 4);
        }
    }

    /// <summary>A gold chair with a dragon's back.</summary>
    public static void Throne(Easel e, float x, float y, float size)
    {
        var t = e.At(x, y, 0, size);
        t.Glow(0, -150, 190, new(0xff, 0xd8, 0x88, 150));
        t.Hide("M0 -340 C26 -318 52 -322 78 -332 C84 -300 104 -282 134 -276 C118 -244 120 -214 138 -186 L126 -60 L-126 -60 L-138 -186 C-120 -214 -118 -244 -134 -276 C-104 -282 -84 -300 -78 -332 C-52 -322 -26 -318 0 -340z", Palette.Gold,
            Cut.Blossom(0, -270, 24, 8), Cut.Cloud(-70, -256, 26), Cut.Cloud(70, -256, 26), Cut.Row(-118, -176, -110, -84, 5, 4), Cut.Row(118, -176, 110, -84, 5, 4));
        t.Hide("M-84 -226 C-50 -246 50 -246 84 -226 L84 -64 L-84 -64z", new(0xa8, 0x24, 0x24), Cut.Blossom(0, -150, 36, 9), Cut.Row(-66, -84, 66, -84, 9, 3));
        foreach (var side in new[] { false, true })
        {
            // Arm and foot are written once, for positive x, and the second pass draws them
            // mirrored.
            var half = t.At(0, 0, 0, 1, side);
            half.Hide("M88 -112 C116 -124 154 -120 160 -96 C162 -78 148 -70 138 -78 L134 -8 L98 -8z", Palette.Gold.Lit(.1f), Cut.Row(116, -62, 116, -22, 3, 3.6f));
            half.Hide("M96 -12 L138 -12 L146 26 L90 26z", Palette.Gold.Deep(.1f));
            half.Rivet(146, -98, 8);
        }

        // The seat reaches out to x 112 while the arms begin at 88, so it has to follow them to
        // cover their inner ends.
        t.Hide("M-104 -70 C-60 -88 60 -88 104 -70 L112 -34 L-112 -34z", new(0xc8, 0x34, 0x2c), Cut.Row(-88, -50, 88, -50, 11, 3));
        t.Hide("M-112 -36 h224 v50 h-224z", Palette.Gold, Cut.Fret(-100, -22, 200, 22));
        Things.Weapons.Gem(t, 0, -312, 13, new(0xe8, 0x30, 0x38));
    }

    /// <summary>
    /// Top and foot are heights on the sheet, while half is half the width and the measure for all
    /// ornament. It must be above zero, since the number of turns is divided by it.
    /// </summary>
    static void DragonColumn(Easel e, float x, float top, float foot, float half)
    {
        e.Hide(FormattableString.Invariant($"M{x - half} {top} h{half * 2} V{foot} h{-half * 2}z"), Lacquer);
        // A gold body winds round it.
        var turns = (int)((foot - top) / (half * 3.4f));
        for (var i = 0; i < turns; i++)
        {
            // A turn takes 3.4 half widths, and their number is rounded down, so the last band
            // ends above the foot. The column of size 1.2 has room for 5.3 and gets 5, the first
            // at y 157.
            var y = top + (i + .7f) * half * 3.4f;
            e.Hide(FormattableString.Invariant($"M{x - half} {y} C{x - half * .3f} {y - half * 1.3f} {x + half * .4f} {y - half * 1.2f} {x + half} {y - half * 1.9f} L{x + half} {y - half * 1.1f} C{x + half * .5f} {y - half * .4f} {x - half * .2f} {y - half * .4f} {x - half} {y + half * .8f}z"), Palette.Gold.Deep(.08f), Cut.Row(x - half * .6f, y - half * .1f, x + half * .7f, y - half * 1.2f, 5, half * .09f));
        }

        e.Hide(FormattableString.Invariant($"M{x - half * 1.3f} {foot - half} h{half * 2.6f} l{half * .3f} {half * 1.3f} h{-half * 3.2f}z"), new(0x6c, 0x62, 0x64));
    }

    static void Canopy(Easel e)
    {
        for (var i = 0; i < 7; i++)
        {
            // Seven cloths, 97 wide and 97.2 apart, cover x -20 to 660. Tassels hang at the seams
            // between them, which is why the first cloth has none at its left.
            var x = -20 + i * 97.2f;
            e.Hide(FormattableString.Invariant($"M{x} 90 L{x + 97} 90 C{x + 94} 150 {x + 70} 176 {x + 48.5f} 178 C{x + 27} 176 {x + 3} 150 {x} 90z"), i % 2 == 0 ? new SKColor(0xd8, 0x9c, 0x3c) : new SKColor(0xb0, 0x2a, 0x26), Cut.Blossom(x + 48.5f, 128, 16, 7));
            if (i > 0) Things.Weapons.Tassel(e, x, 130, Palette.Gold, .8f);
        }

        // The board reaches down to y 98 and the cloths start at 90, so it hides their upper edge;
        // the rail then covers its own.
        e.Hide("M-10 -10 h660 v108 h-660z", new(0x5c, 0x1c, 0x22), Cut.Fret(8, 66, 624, 22), Cut.Cloud(150, 34, 44), Cut.Blossom(320, 30, 26, 7), Cut.Cloud(490, 34, 44));
        Rail(e, 96);
    }

    static void Rail(Easel e, float y)
    {
        using var gold = Interface.Gilt.Metal(new SKRect(0, y, 640, y + 6), Palette.Gold, 4);
        e.Canvas.DrawLine(0, y, 640, y, gold);
    }

    static void StoneLamp(Easel e, float x, float y, float size)
    {
        var l = e.At(x, y, 0, size);
        // The light has its middle at y -62, the middle of the window cut further down between -73
        // and -51. Move them together.
        l.Glow(0, -62, 62, new(0xff, 0xb8, 0x60, 180));
        var stone = new SKColor(0x84, 0x80, 0x90);
        l.Hide("M-26 0 L26 0 L20 -14 L-20 -14z M-8 -14 h16 v-24 h-16z M-24 -38 h48 v-8 h-48z", stone);
        l.Hide("M-19 -46 h38 v-32 h-38z", stone, Cut.Svg("M-12 -73 h24 v22 h-24z"));
        l.Hide("M-32 -76 C-14 -84 -8 -92 0 -104 C8 -92 14 -84 32 -76z", stone.Deep(.2f));
    }

    /// <summary>Red slips with wishes on a cord.</summary>
    static void Wishes(Easel e, SKPoint from, SKPoint to, int count)
    {
        e.Ink(FormattableString.Invariant($"M{from.X} {from.Y} Q{(from.X + to.X) / 2} {(from.Y + to.Y) / 2 + 26} {to.X} {to.Y}"), Palette.Outline, 3);
        for (var i = 0; i < count; i++)
        {
            var share = (i + .5f) / count;
            // The cord's control point lies 26 below the middle of its ends, which makes it sag by
            // 52 * share * (1 - share), 13 at the centre. The slips use the same formula to stay
            // on the cord, so 26 and 52 must change together.
            var slip = e.At(from.X + (to.X - from.X) * share, from.Y + (to.Y - from.Y) * share + 52 * share * (1 - share), i * 37 % 22 - 11);
            slip.Hide("M-10 2 h20 v54 l-10 -8 l-10 8z", i % 3 == 1 ? Palette.Gold : new SKColor(0xd0, 0x38, 0x30));
            slip.Ink("M0 12 v6 M-4 24 h8 M0 30 v8", Palette.Light.WithAlpha(200), 2.4f);
        }
    }

    /// <summary>
    /// The hue is an index into the three colours, 0 to 2; another value throws. It also turns the
    /// burst by 7 degrees a step, so that no two look alike.
    /// </summary>
    static void Burst(Easel e, float x, float y, float size, int hue)
    {
        SKColor[] colours = [new(0xff, 0xc8, 0x58), new(0xff, 0x78, 0x90), new(0x78, 0xc8, 0xff)];
        e.Glow(x, y, size * 1.1f, colours[hue].WithAlpha(90));
        for (var i = 0; i < 18; i++)
        {
            var ray = e.At(x, y, i * 20 + hue * 7);
            // Reaches of .8, .92 and 1.04 times the size take turns, which gives the burst a
            // ragged edge.
            var reach = size * (.8f + i % 3 * .12f);
            ray.Ink(FormattableString.Invariant($"M0 {-size * .2f} C2 {-reach * .5f} 0 {-reach * .8f} 0 {-reach}"), colours[hue].WithAlpha(190), 2.4f);
            ray.Glow(0, -reach, 6, SKColors.White);
        }
    }

    /// <summary>A wheel as high as a house, with a lamp in every boat.</summary>
    static void LanternWheel(Easel e, float x, float y, float radius)
    {
        e.Glow(x, y, radius * 1.4f, new(0xff, 0xa0, 0x50, 90));
        e.Stroke(FormattableString.Invariant($"M{x} {y} L{x - radius * .62f} {y + radius * 1.36f} M{x} {y} L{x + radius * .62f} {y + radius * 1.36f}"), Palette.Wood, 13);
        foreach (var share in new[] { 1f, .84f })
            using (var ring = Things.Weapons.Ring(x, y, radius * share, radius * share - 9)) e.Hide(ring, Lacquer);
        for (var i = 0; i < 12; i++)
        {
            // The small turn of .13, about 7 degrees, keeps the spokes off the upright and the
            // level. The lanterns below repeat this angle to hang at the spoke ends, so both lines
            // must agree.
            var (sin, cos) = MathF.SinCos(i * MathF.Tau / 12 + .13f);
            e.Stroke(FormattableString.Invariant($"M{x + cos * 26} {y + sin * 26} L{x + cos * radius * .98f} {y + sin * radius * .98f}"), Palette.Gold.Deep(.1f), 5);
        }

        for (var i = 0; i < 12; i++)
        {
            var (sin, cos) = MathF.SinCos(i * MathF.Tau / 12 + .13f);
            Nature.Lantern(e, x + cos * radius, y + sin * radius + 4, .78f, i % 3 == 0 ? new SKColor(0xf0, 0x98, 0x30) : i % 3 == 1 ? null : new SKColor(0xd8, 0x50, 0x88));
        }

        // The spokes start 26 from the middle and the hub has a size of 42, so it is painted after
        // them to cover their inner ends.
        using var hub = Cut.Blossom(x, y, 42, 8);
        e.Hide(hub, Palette.Gold);
        Things.Weapons.Gem(e, x, y, 14, new(0xe8, 0x30, 0x38));
    }

    static void Booth(Easel e, float x, float y, float size, SKColor cloth)
    {
        var s = e.At(x, y, 0, size);
        s.Glow(0, -34, 52, new(0xff, 0xb8, 0x60, 150));
        s.Hide("M-40 -52 h5 v52 h-5z M35 -52 h5 v52 h-5z", Palette.Wood);
        s.Hide("M-46 -26 L46 -26 L42 0 L-42 0z", Palette.Wood.Lit(.1f), Cut.Row(-34, -12, 34, -12, 7, 2));
        for (var i = 0; i < 5; i++)
        {
            // The fruit is drawn on e, so its place is mapped from the stall's coordinates and its
            // radius scaled by hand. At y -32 with radius 6 it rests on the counter at -26.
            var middle = s.Place.MapPoint(-30 + i * 15, -32);
            Things.Stones.Ball(e with { Line = .8f }, middle.X, middle.Y, 6 * size, i % 2 == 0 ? new(0xf0, 0x8a, 0x30) : new(0x8a, 0xc0, 0x4c));
        }

        s.Hide("M-52 -52 C-40 -70 40 -70 52 -52 L48 -42 L36 -50 L24 -42 L12 -50 L0 -42 L-12 -50 L-24 -42 L-36 -50 L-48 -42z", cloth, Cut.Row(-38, -57, 38, -57, 7, 1.8f));
    }

    /// <summary>
    /// The origin lies on the ground between the two posts. They end at y -330 and the beam reaches
    /// down to -316, so it comes last and covers their tops.
    /// </summary>
    static void Prop(Easel e, float x, float y, float size)
    {
        var p = e.At(x, y, 0, size);
        p.Hide("M-140 0 L-128 -330 L-104 -330 L-112 0z", Palette.Wood, Cut.Row(-122, -40, -116, -290, 6, 3));
        p.Hide("M140 0 L128 -330 L104 -330 L112 0z", Palette.Wood, Cut.Row(122, -40, 116, -290, 6, 3));
        p.Hide("M-160 -346 L160 -346 L156 -316 L-156 -316z", Palette.Wood.Lit(.1f), Cut.Row(-140, -331, 140, -331, 12, 3));
    }

    /// <summary>Crystals that grow out of the wall.</summary>
    static void Gems(Easel e, float x, float y, float size, bool isLeft)
    {
        // Left clusters turn by 38 degrees and right ones by -38, so both lean into the shaft. The
        // longest crystal is listed last to stand before the other two.
        var g = e.At(x, y, isLeft ? 38 : -38, size);
        g.Glow(0, -30, 74, new(0xff, 0x50, 0x68, 130));
        foreach (var (dx, turn, length) in new[] { (-20f, -24f, 52f), (20f, 26f, 46f), (0f, 0f, 76f) })
            g.At(dx, 0, turn).Hide(FormattableString.Invariant($"M-12 0 L-13 {-length * .7f} L0 {-length} L13 {-length * .7f} L12 0z"), new(0xe8, 0x3c, 0x58));
    }

    static void Letters(Easel e, string text, float x, float y, float size)
    {
        // The text becomes a path that is filled like any other shape; path and paint hold native
        // memory and are released on return.
        using var letters = Lettering.Shape(text, x, y, size, "brush", size * .16f);
        using var gold = Paint.Fill(Palette.Gold.Lit(.4f));
        e.Canvas.DrawPath(letters, gold);
    }
}
