/*
 * Paints small treasures on an Easel, one public method for each, in a field about 400 units wide
 * and high. Apart from the pendant, which has fixed colours, they all ask Suit.Of for the metal,
 * trim, cloth and gem that go with the Quality, so one drawing serves every rank. Shapes are laid
 * from back to front, and later ones hide the joints of earlier ones. The private helpers at the
 * end build circle and petal paths for the mirror and for the flowers in the vase.
 */
using Sixfold.Art.Descriptions;
using Sixfold.Art.Drawing;

namespace Sixfold.Art.Things;

/// <summary>Small precious things: jade, mirrors, bells, vases; and what awakens heroes.</summary>
static class Keepsakes
{
    public static void Pendant(Easel e)
    {
        e.Stroke("M200 20 C160 60 170 90 200 110 C230 90 240 60 200 20", Palette.Red, 10);
        // The two rows with equal start and end and a count of 1 are single dots. They sit 72
        // above and below the ring's centre at y 204, as the clouds sit 54 to its left and right.
        e.Hide(Weapons.Ring(200, 204, 98, 34), Palette.Jade, Cut.Cloud(146, 204, 26), Cut.Cloud(254, 204, 26), Cut.Row(200, 132, 200, 132, 1, 7), Cut.Row(200, 276, 200, 276, 1, 7));
        Weapons.Tassel(e, 200, 302, Palette.Red, 1.3f);
        e.Rivet(200, 108, 14);
    }

    public static void Mirror(Easel e)
    {
        var suit = Suit.Of(e.Quality);
        // The handle goes first: it starts at y 280, and the disc, reaching down to 166 + 138 =
        // 304, covers the join.
        e.Hide("M178 280 L222 280 L216 372 C206 384 194 384 184 372z", suit.Metal, Cut.Row(200, 310, 200, 352, 3, 6));
        // The petals lie 114 from the centre with a size of 9, so they fill 105 to 123, inside the
        // metal band left between the glass at 88 and the rim at 138.
        e.Hide(Round(200, 166, 138), suit.Metal, Petals(200, 166, 114, 16, 9));
        // The bright point lies up and to the left of the glass's centre. The farthest edge of the
        // glass is about 149 away from it, so the 150 given here lets the darkest colour arrive
        // just at the lower right.
        using (var glass = Paint.Glow(new(160, 120), 150, SKColors.White, new(0xb8, 0xd8, 0xe8), new(0x4c, 0x78, 0x9c))) e.Canvas.DrawCircle(200, 166, 88, glass);
        using (var edge = Paint.Line(Palette.Outline, 6)) e.Canvas.DrawCircle(200, 166, 88, edge);
        e.Ink("M146 184 C142 140 170 110 206 106 M158 210 L154 202", SKColors.White.WithAlpha(220), 9);
        Weapons.Gem(e, 200, 48, 16, suit.Gem);
        Weapons.Tassel(e, 200, 360, suit.Cloth, .7f);
    }

    public static void Bell(Easel e)
    {
        var suit = Suit.Of(e.Quality);
        e.Hide(Weapons.Ring(200, 50, 32, 14), suit.Metal);
        // The clapper is painted before the bell, which hides its upper part; only what hangs
        // below the mouth, at about y 333 in the middle, remains visible.
        e.Hide("M184 330 C184 316 216 316 216 330 C220 352 208 372 200 372 C192 372 180 352 184 330z", suit.Trim.Deep(.2f));
        e.Hide("M200 74 C268 74 278 130 284 200 C290 262 304 288 328 314 C286 340 114 340 72 314 C96 288 110 262 116 200 C122 130 132 74 200 74z", suit.Metal, Cut.Blossom(200, 200, 46, 10), Cut.Along(Cut.Svg("M98 302 C150 316 250 316 302 302"), 25, 7), Cut.Along(Cut.Svg("M142 118 C170 130 230 130 258 118"), 22, 6));
        e.Stroke("M170 40 C120 40 96 70 70 60 M230 40 C280 40 304 70 330 60", suit.Cloth, 12);
    }

    public static void Vase(Easel e)
    {
        var suit = Suit.Of(e.Quality);
        // Twigs and flowers come before the vase, whose collar, from y 78 to 104, then covers the
        // lower ends of the twigs at 90.
        e.Stroke("M206 90 C190 50 214 30 240 14 M204 90 C214 60 250 60 276 52", new(0x5a, 0x3a, 0x24), 8);
        foreach (var (x, y) in new[] { (240f, 22f), (222f, 46f), (272f, 52f), (250f, 66f) }) Blossom(e, x, y);
        e.Hide("M164 92 L236 92 C232 120 232 134 240 150 C290 178 306 230 290 284 C280 322 254 348 240 360 L160 360 C146 348 120 322 110 284 C94 230 110 178 160 150 C168 134 168 120 164 92z", suit.Cloth, Cut.Blossom(200, 246, 56, 12), Cut.Row(150, 338, 250, 338, 6, 6));
        e.Hide("M152 78 L248 78 L244 104 L156 104z", suit.Metal);
        e.Hide("M150 346 L250 346 L262 380 L138 380z", suit.Metal, Cut.Row(164, 364, 236, 364, 5, 5));
        Weapons.Gem(e, 200, 246, 18, suit.Gem);
    }

    /// <summary>A seal of office.</summary>
    public static void Seal(Easel e)
    {
        var suit = Suit.Of(e.Quality);
        // Knob, plate, block and red foot are stacked downwards, each overlapping the one before
        // by 4 to 6 units, so no gap opens between them. When one is moved, keep that overlap.
        e.Hide("M128 166 C100 120 130 60 176 76 C190 40 240 40 250 80 C300 70 316 130 276 166z", suit.Metal, Cut.Cloud(200, 118, 44));
        e.Ink("M150 110 C170 92 180 120 164 128 M250 110 C230 92 220 120 236 128", suit.Metal.Deep(.6f), 7);
        e.Hide("M84 160 L316 160 L330 214 L70 214z", suit.Metal.Lit(.1f), Cut.Row(104, 188, 296, 188, 9, 7));
        e.Hide("M76 210 L324 210 L316 330 L84 330z", suit.Gem.Mix(suit.Cloth, .55f), Cut.Fret(100, 240, 200, 52));
        e.Hide("M70 326 L330 326 L336 366 L64 366z", new(0xc0, 0x28, 0x20), Cut.Row(90, 348, 310, 348, 10, 5));
    }

    /// <summary>A censer with a curl of smoke.</summary>
    public static void Incense(Easel e)
    {
        var suit = Suit.Of(e.Quality);
        // The smoke begins at y 150, below the top of the lid that is painted later, so it seems
        // to rise from behind it.
        e.Stroke("M200 150 C150 120 250 90 200 58 C170 38 210 20 220 8", suit.Gem.Mix(SKColors.White, .4f).WithAlpha(210), 12);
        // The middle leg is last and so stands in front. All points are reckoned from x: for 200
        // the leg is 40 wide at the top and 48 at the foot. Invariant formatting keeps the numbers
        // readable as path data under any culture. The bowl then hides the tops.
        foreach (var x in new[] { 110f, 290, 200 }) e.Hide(FormattableString.Invariant($"M{x - 20} 300 L{x + 20} 300 C{x + 12} 330 {x + 14} 350 {x + 24} 376 L{x - 24} 376 C{x - 14} 350 {x - 12} 330 {x - 20} 300z"), suit.Metal.Deep(.15f));
        foreach (var side in new[] { false, true }) e.At(200, 200, 0, 1, side).Stroke("M-112 20 C-170 0 -170 -60 -130 -60", suit.Metal, 18);
        e.Hide("M66 200 L334 200 C340 280 290 326 200 326 C110 326 60 280 66 200z", suit.Metal, Cut.Blossom(200, 258, 42, 10), Cut.Cloud(120, 254, 30), Cut.Cloud(280, 254, 30));
        e.Hide("M92 184 C100 150 150 138 200 138 C250 138 300 150 308 184z", suit.Cloth, Cut.Row(130, 166, 270, 166, 7, 7));
        e.Hide("M54 180 L346 180 L346 212 L54 212z", suit.Trim, Cut.Row(74, 196, 326, 196, 12, 6));
        Weapons.Gem(e, 200, 132, 16, suit.Gem);
    }

    /// <summary>A small god of bronze on a lotus seat.</summary>
    public static void Statue(Easel e)
    {
        var suit = Suit.Of(e.Quality);
        e.Glow(200, 130, 130, suit.Gem.WithAlpha(150));
        // The halo lies behind everything solid; body and head cover its inner part, and the seat
        // at the end covers the lower edge of the body.
        e.Hide(Weapons.Ring(200, 104, 84, 12), suit.Metal.Lit(.3f));
        e.Hide("M200 150 C260 150 292 196 300 250 C346 262 352 300 330 318 L70 318 C48 300 54 262 100 250 C108 196 140 150 200 150z", suit.Metal, Cut.Row(120, 290, 280, 290, 8, 6), Cut.Cloud(200, 214, 34));
        e.Hide("M148 100 C148 40 252 40 252 100 C252 142 226 164 200 164 C174 164 148 142 148 100z", suit.Metal.Lit(.15f));
        e.Hide("M176 52 C176 20 224 20 224 52z", suit.Trim);
        e.Ink("M170 104 C176 112 186 112 192 104 M208 104 C214 112 224 112 230 104 M184 132 C192 140 208 140 216 132", suit.Metal.Deep(.65f), 7);
        e.Hide("M56 314 L344 314 C338 360 300 380 200 380 C100 380 62 360 56 314z", suit.Cloth, Cut.Row(92, 344, 308, 344, 9, 7));
    }

    public static void Lotus(Easel e)
    {
        var suit = Suit.Of(e.Quality);
        e.Glow(200, 180, 170, suit.Gem.WithAlpha(130));
        e.Hide("M40 300 C90 250 310 250 360 300 C320 360 80 360 40 300z", new(0x3c, 0x8a, 0x5a), Cut.Row(90, 308, 310, 308, 9, 6));
        // Petals run from the outermost pair to the middle one, so each pair overlaps the last.
        // The tone sets the share of cloth colour mixed into the gem: .6 outside, then .45 and .3.
        // The negative tone is only a mark for the middle petal, which takes the lightened gem
        // colour instead.
        foreach (var (turn, scale, tone) in new[] { (-74f, .95f, .3f), (74f, .95f, .3f), (-44f, 1.05f, .15f), (44f, 1.05f, .15f), (-18f, 1.1f, 0f), (18f, 1.1f, 0f), (0f, 1.12f, -.1f) })
            e.At(200, 296, turn, scale).Hide("M0 0 C-62 -60 -54 -150 0 -212 C54 -150 62 -60 0 0z", tone < 0 ? suit.Gem.Lit(.2f) : suit.Gem.Mix(suit.Cloth, .3f + tone), Cut.Row(0, -160, 0, -70, 4, 6));
        Weapons.Gem(e, 200, 250, 22, Palette.Gold.Lit(.5f));
    }

    public static void Lantern(Easel e)
    {
        var suit = Suit.Of(e.Quality);
        e.Stroke("M200 10 L200 70", Palette.Gold, 9);
        e.Hide("M132 64 C160 44 240 44 268 64 L278 92 L122 92z", suit.Metal, Cut.Row(146, 76, 254, 76, 6, 6));
        e.Hide("M126 88 L274 88 C330 140 330 240 274 292 L126 292 C70 240 70 140 126 88z", suit.Cloth.Lit(.2f), Cut.Blossom(200, 190, 54, 12));
        // The light is laid over the cloth to make it shine from within; the ribs are drawn after
        // it and so stay dark.
        e.Glow(200, 190, 120, Palette.Light.WithAlpha(190));
        e.Ink("M158 90 C124 150 124 230 158 290 M242 90 C276 150 276 230 242 290", suit.Cloth.Deep(.45f), 6);
        e.Hide("M122 288 L278 288 L266 316 L134 316z", suit.Metal, Cut.Row(148, 302, 252, 302, 6, 6));
        Weapons.Tassel(e, 200, 318, suit.Cloth.Lit(.3f), 1.1f);
        Weapons.Tassel(e, 150, 314, suit.Trim, .7f);
        Weapons.Tassel(e, 250, 314, suit.Trim, .7f);
    }

    static void Blossom(Easel e, float x, float y)
    {
        // The same flower is filled three times, each smaller: dark, pink, then the light heart. A
        // petal reaches radius * 1.15 from the middle, so 21 gives about 24 and 17 about 20, which
        // leaves a dark edge of some 4 to 5 units. The circles are larger than their distance from
        // the middle, so no hole stays open there.
        foreach (var (radius, colour) in new[] { (21f, Palette.Outline), (17f, new SKColor(0xff, 0x9a, 0xb0)), (6f, Palette.Light) })
        {
            using var petals = Petals(x, y, radius * .55f, 5, radius * .6f);
            using var fill = Paint.Fill(colour);
            e.Canvas.DrawPath(petals, fill);
        }
    }

    static SKPath Round(float x, float y, float radius)
    {
        using var path = new SKPathBuilder();
        path.AddCircle(x, y, radius);
        // Detach hands the finished path over, so it stays valid when the builder is disposed on
        // return.
        return path.Detach();
    }

    static SKPath Petals(float x, float y, float radius, int count, float size)
    {
        using var path = new SKPathBuilder();
        // Spreads the circles evenly over a full turn, starting at the right of the centre. Five
        // of them stand 72 degrees apart; a count of zero gives an empty path. They are not
        // merged, so overlapping ones keep their inner arcs.
        for (var i = 0; i < count; i++)
        {
            var (sin, cos) = MathF.SinCos(i * MathF.Tau / count);
            path.AddCircle(x + cos * radius, y + sin * radius, size);
        }

        return path.Detach();
    }
}
