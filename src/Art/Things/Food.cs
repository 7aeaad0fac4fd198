/*
 * Paints food, drink, plants and seeds as layered vector pictures, one public method to a picture,
 * straight onto the Easel that is passed in. Coordinates are written for a field about 400 units
 * wide and high, with its middle at x 200. Layers are painted in call order, so what lies behind
 * must be drawn first, and many shapes rely on a later one to cover their cut ends. Parts that
 * repeat are drawn around a local origin through e.At, which places, turns and sizes them. The
 * methods keep no state between calls and share only a leaf green, though Sushi builds on
 * SushiBoard.
 */
using Sixfold.Art.Descriptions;
using Sixfold.Art.Drawing;

namespace Sixfold.Art.Things;

/// <summary>What is eaten, drunk, grown and gathered.</summary>
static class Food
{
    /// <summary>
    /// Fixed, not taken from e.Tone(), so the leaves and stems that use it stay green whatever tone
    /// the picture is given.
    /// </summary>
    static readonly SKColor Leafy = new(0x3f, 0x9a, 0x52);

    public static void Gourd(Easel e)
    {
        var colour = e.Tone();
        e.Hide("M186 16 C200 6 216 14 214 30 L210 62 L190 62z", Palette.Wood);
        e.Hide("M200 56 C254 56 274 104 256 146 C248 166 252 176 270 190 C322 228 330 300 286 344 C246 378 154 378 114 344 C70 300 78 228 130 190 C148 176 152 166 144 146 C126 104 146 56 200 56z", colour, Cut.Blossom(200, 280, 54, 10), Cut.Petals(200, 108, 22, 6));
        // The band runs from x 146 to 254 at the waist, where the body's two bulges meet, so it
        // has to follow the body. The loose end then stops at (296, 250), and the tassel hangs
        // from almost that point; move them together.
        e.Stroke("M146 168 C170 186 230 186 254 168", Palette.Red, 15);
        e.Stroke("M246 172 C300 176 306 214 296 250", Palette.Red, 9);
        Weapons.Tassel(e, 294, 248, Palette.Red, .9f);
    }

    public static void Peach(Easel e)
    {
        // Both leaves go first because the fruit covers their inner ends. They are mirror images
        // around x 200, written out by hand: each x in the second is 400 minus its partner, as 96
        // and 304, or 60 and 340 in the row of marks. A change to one needs the same change in the
        // other.
        e.Hide("M96 318 C30 300 20 250 34 216 C84 222 118 260 130 310z", Leafy, Cut.Row(60, 244, 108, 296, 4, 5));
        e.Hide("M304 318 C370 300 380 250 366 216 C316 222 282 260 270 310z", Leafy, Cut.Row(340, 244, 292, 296, 4, 5));
        e.Hide("M214 36 C270 84 336 130 334 212 C330 300 262 346 200 346 C138 346 70 300 66 212 C64 130 140 80 214 36z", e.Tone());
        e.Glow(264, 150, 84, new SKColor(0xe8, 0x30, 0x50).WithAlpha(130));
        e.Ink("M214 44 C186 110 172 200 196 334", e.Tone().Deep(.45f), 8);
        Stones.Spark(e, 122, 176, 24);
    }

    public static void Bun(Easel e)
    {
        e.Stroke("M150 70 C130 50 170 34 150 10 M206 60 C186 40 226 24 206 4 M260 70 C240 50 280 34 260 10", SKColors.White.WithAlpha(170), 10);
        // The middle bun comes last because it is larger and must overlap its two neighbours.
        foreach (var (x, y, size) in new[] { (122f, 232f, .66f), (280f, 232f, .66f), (200f, 206f, .84f) })
        {
            var bun = e.At(x, y, 0, size);
            bun.Hide("M0 -112 C30 -112 36 -96 48 -90 C120 -70 150 0 134 60 C110 96 -110 96 -134 60 C-150 0 -120 -70 -48 -90 C-36 -96 -30 -112 0 -112z", e.Tone());
            bun.Ink("M0 -102 C-10 -60 -50 -40 -84 -30 M0 -102 C10 -60 50 -40 84 -30 M0 -102 C0 -60 -20 -20 -30 0 M0 -102 C0 -60 20 -20 30 0", Palette.Ember.WithAlpha(170), 8);
        }

        // The basket and its rim are painted over the buns to make them sit inside. The bun shape
        // reaches about 87 below its origin, so the outer ones end near 232 + 87 * .66 = 289, well
        // below the rim's top at 256.
        e.Hide("M34 270 L366 270 L348 356 C330 374 70 374 52 356z", new(0xb0, 0x7a, 0x3c), Cut.Fret(64, 296, 272, 42));
        e.Hide("M24 256 L376 256 L376 288 L24 288z", new(0xc8, 0x94, 0x50));
    }

    public static void Pill(Easel e)
    {
        var colour = e.Tone();
        e.Glow(200, 150, 150, colour.Shade(.4f).WithAlpha(150));
        e.Hide("M56 264 C66 216 334 216 344 264 C344 330 290 368 200 368 C110 368 56 330 56 264z", Palette.Gold, Cut.Along(Cut.Svg("M76 300 C120 350 280 350 324 300"), 26, 6.5f));
        // The dark opening spans roughly y 232 to 280 in the middle. The ball drawn next ends at
        // 168 + 96 = 264, between those two, which is what makes it look set into the bowl instead
        // of floating above it.
        e.Hide("M64 256 C84 224 316 224 336 256 C316 288 84 288 64 256z", new(0x6a, 0x20, 0x28));
        Stones.Ball(e, 200, 168, 96, colour);
        using var swirl = Cut.Cloud(206, 184, 56);
        using var light = Paint.Fill(SKColors.White.WithAlpha(110));
        e.Canvas.DrawPath(swirl, light);
    }

    public static void Jar(Easel e)
    {
        var colour = e.Tone();
        e.Hide("M148 108 L252 108 C330 140 342 240 300 312 C280 346 252 368 240 370 L160 370 C148 368 120 346 100 312 C58 240 70 140 148 108z", colour, Cut.Along(Cut.Svg("M104 150 C150 176 250 176 296 150"), 24, 6));
        e.Hide("M130 112 C126 70 150 36 200 34 C250 36 274 70 270 112 C230 130 170 130 130 112z", Palette.Red, Cut.Row(158, 74, 242, 74, 4, 6));
        // Covers the seam where the red lid, ending at y 112, overlaps the shoulders of the jar,
        // which start at 108.
        e.Stroke("M128 112 C160 130 240 130 272 112", Palette.Gold, 13);
        e.Hide("M200 176 L270 246 L200 316 L130 246z", Palette.Red.Lit(.1f));
        // The sign is turned into a path and centred on (200, 246), the middle of the red diamond
        // above. It must be moved along with the diamond.
        using var wine = Lettering.Shape("酒", 200, 246, 78, "brush");
        using var gold = Paint.Fill(Palette.PaleGold);
        e.Canvas.DrawPath(wine, gold);
    }

    public static void Tea(Easel e)
    {
        e.Stroke("M170 96 C150 70 194 50 170 18 M222 96 C202 70 246 50 222 18", SKColors.White.WithAlpha(180), 11);
        e.Hide("M64 150 L336 150 C338 250 286 316 232 326 L168 326 C114 316 62 250 64 150z", e.Tone(), Cut.Blossom(200, 236, 54, 10));
        e.Hide("M56 138 C100 112 300 112 344 138 C300 172 100 172 56 138z", Palette.Bone);
        // The tea is kept inside the pale oval of the rim: it runs from x 84 to 316 against 56 to
        // 344, which leaves 28 units of rim showing at either side.
        e.Fill("M84 140 C120 124 280 124 316 140 C280 158 120 158 84 140z", new(0x8a, 0x9a, 0x3c));
        e.Hide("M110 330 C150 318 250 318 290 330 C300 360 100 360 110 330z", Palette.Gold, Cut.Row(134, 342, 266, 342, 8, 5));
    }

    public static void Herb(Easel e)
    {
        var colour = e.Tone();
        e.Stroke("M200 376 C196 290 204 200 200 60", colour.Deep(.25f), 12);
        // Leaves come in pairs with opposite turns, and one upright leaf ends the stem. Each shape
        // grows from (0, 0) up to y -156, so turning it swings the leaf around its joint on the
        // stem. Only a turn above zero keeps the plain tone; the left-hand partners and the
        // upright leaf, with turn 0, are lightened.
        foreach (var (y, turn, size) in new[] { (330f, 62f, .8f), (330f, -62f, .8f), (260f, 54f, 1f), (260f, -54f, 1f), (186f, 44f, .94f), (186f, -44f, .94f), (110f, 0f, .8f) })
            e.At(200, y, turn, size).Hide("M0 0 C-52 -40 -46 -110 0 -156 C46 -110 52 -40 0 0z", colour.Lit(turn > 0 ? 0 : .2f), Cut.Row(0, -112, 0, -34, 4, 6));
        foreach (var (x, y) in new[] { (172f, 112f), (228f, 104f), (200f, 76f) }) Stones.Ball(e, x, y, 15, new(0xe8, 0x40, 0x40));
    }

    public static void Ginseng(Easel e)
    {
        var colour = e.Tone();
        e.Hide("M196 92 C160 60 120 70 96 40 C130 20 180 26 200 70z", Leafy, Cut.Row(128, 44, 180, 68, 3, 5));
        e.Hide("M204 92 C240 60 280 70 304 40 C270 20 220 26 200 70z", Leafy, Cut.Row(272, 44, 220, 68, 3, 5));
        Stones.Ball(e, 200, 50, 18, new(0xe8, 0x30, 0x28));
        // The roots are strokes in the body's own colour and are drawn before it, so their blunt
        // upper ends merge into the body. Drawn afterwards, they would lie on top of it.
        e.Stroke("M166 266 C130 310 150 340 110 376 M222 280 C246 320 226 350 266 380 M146 180 C90 200 84 240 50 250 M254 180 C310 204 312 240 350 246 M196 290 C190 330 204 350 190 380", colour, 13);
        e.Hide("M180 84 C200 74 220 78 226 90 C262 110 272 160 256 206 C254 250 236 300 214 320 C190 300 156 290 150 240 C128 190 136 110 180 84z", colour);
        e.Ink("M160 136 C180 144 200 144 214 138 M240 170 C224 180 206 180 194 176 M162 220 C180 228 200 226 210 220", colour.Deep(.5f), 7);
    }

    public static void Mushroom(Easel e)
    {
        var colour = e.Tone();
        e.Hide("M178 200 C190 260 170 320 150 372 L230 372 C220 320 236 260 226 200z", new(0xc8, 0x90, 0x58), Cut.Row(196, 256, 190, 340, 4, 6));
        // The cap's underside hangs to y 214 in the middle and so hides the flat top of the stem
        // at 200.
        e.Hide("M40 190 C30 110 110 50 200 50 C290 50 370 110 360 190 C330 232 270 214 200 214 C130 214 70 232 40 190z", colour);
        e.Ink("M76 176 C90 120 140 92 200 92 C260 92 310 120 324 176 M118 184 C126 150 160 132 200 132 C240 132 274 150 282 184", Palette.Gold, 10);
        e.Hide("M226 290 C240 256 300 246 330 270 C340 300 290 314 238 314z", colour.Lit(.1f), Cut.Row(262, 284, 306, 284, 3, 5));
    }

    public static void Seeds(Easel e)
    {
        var colour = e.Tone();
        e.Hide("M60 190 L340 190 C344 300 300 366 200 366 C100 366 56 300 60 190z", new(0xb8, 0x8c, 0x50), Cut.Fret(92, 256, 216, 44));
        // Fifteen seeds lie in two rows on the mouth of the sack: 0 to 7 in the lower row, 8 to 14
        // in the upper one, which is painted later and overlaps the first.
        for (var i = 0; i < 15; i++)
        {
            // Columns are 33 apart, and the upper row is shifted by 16 to lie over the gaps. Seed
            // 7 lands at 84 + 7 * 33 = 315, y 186; seed 8 starts again at column 0, at 84 + 16 =
            // 100, y 154.
            var (x, y) = (84 + i % 8 * 33f + (i > 7 ? 16 : 0), i > 7 ? 154f : 186f);
            // The turn looks random but is the same at every drawing, so the picture does not
            // flicker. It stays between -30 and 29 degrees: seed 1 gives 37 - 30 = 7, seed 2 gives
            // 74 % 60 - 30 = -16.
            e.At(x, y, i * 37 % 60 - 30).Hide("M0 -24 C18 -10 18 12 0 24 C-18 12 -18 -10 0 -24z", i % 3 == 0 ? colour.Lit(.4f) : colour);
        }

        e.Stroke("M204 150 C200 110 206 90 200 70", Leafy, 10);
        e.Hide("M200 76 C160 76 134 50 138 18 C178 20 204 40 200 76z", Leafy.Lit(.2f));
        e.Hide("M200 76 C240 76 266 50 262 18 C222 20 196 40 200 76z", Leafy);
    }

    public static void Mooncake(Easel e)
    {
        var colour = e.Tone();
        using var edge = new SKPathBuilder();
        // Twelve scallops of radius 42 stand 30 degrees apart on a circle of radius 126.
        // Neighbouring centres are about 65 apart, less than the 84 of one diameter, so the rim
        // has no gaps. The outermost reach is 126 + 42 = 168 from the centre.
        for (var i = 0; i < 12; i++)
        {
            var (sin, cos) = MathF.SinCos(i * MathF.Tau / 12);
            edge.AddCircle(200 + cos * 126, 190 + sin * 126, 42);
        }

        edge.AddCircle(200, 190, 130);
        // Simplify joins the thirteen overlapping circles into one outline; without it their inner
        // arcs would remain part of the path.
        using var cake = edge.Detach().Simplify();
        // A copy is needed because Transform changes the path in place, and the unmoved cake is
        // still to be drawn. The copy, 36 lower and darker, is painted first, so only its lower
        // edge shows, as the side of the cake.
        using var low = new SKPath(cake);
        low.Transform(SKMatrix.CreateTranslation(0, 36));
        e.Hide(low, colour.Deep(.3f));
        e.Hide(cake, colour, Cut.Blossom(200, 190, 110, 12));
        using var moon = Lettering.Shape("月", 200, 190, 92, "brush");
        using var dark = Paint.Fill(colour.Deep(.65f));
        e.Canvas.DrawPath(moon, dark);
    }

    public static void Dumpling(Easel e)
    {
        var colour = e.Tone();
        e.Hide("M200 40 C230 40 350 270 356 308 C350 350 50 350 44 308 C50 270 170 40 200 40z", colour, Cut.Row(110, 322, 290, 322, 7, 5));
        // The lighter leaf starts at the same tip, (200, 40), as the whole shape and covers its
        // left side, leaving the plain tone as the right face. The strings follow last because
        // they bind both.
        e.Hide("M200 40 C230 40 262 110 290 170 C240 220 180 290 70 336 C40 330 40 310 48 294 C70 240 170 40 200 40z", colour.Lit(.25f));
        e.Ink("M190 70 C160 160 110 250 70 316 M224 80 C200 180 150 260 96 326", colour.Deep(.4f), 6);
        e.Stroke("M100 216 C160 246 250 240 308 208 M76 270 C150 306 260 300 334 262", Palette.Red, 11);
        e.Stroke("M206 236 C240 260 230 290 250 310 M206 236 C190 260 196 290 180 312", Palette.Red, 9);
    }

    /// <summary>What lies on the counter when nothing is served.</summary>
    public static void SushiBoard(Easel e)
    {
        // The feet go first, and the board overlaps their top 8 units. Sushi rests its pieces on
        // the board's upper edge at y 276, so raising or lowering that edge means moving them too.
        e.Hide("M70 318 L110 318 L110 356 L70 356z M290 318 L330 318 L330 356 L290 356z", new(0x8a, 0x58, 0x2c));
        e.Hide("M22 276 L378 276 L368 326 L32 326z", new(0xc8, 0x94, 0x50), Cut.Row(64, 302, 336, 302, 9, 4));
    }

    public static void Sushi(Easel e)
    {
        SushiBoard(e);
        // The middle piece is last in the list because it overlaps the other two: a piece reaches
        // about 66 to either side, and the centres are only 108 apart.
        foreach (var (x, topping) in new[] { (92f, new SKColor(0xf6, 0x8a, 0x4a)), (308f, new SKColor(0xd8, 0x3c, 0x3c)), (200f, new SKColor(0xf8, 0xc8, 0x3c)) })
        {
            // The rice ends 48 * 1.06 = 51 below the origin, so y 224 puts its bottom at 275, just
            // on the board.
            var piece = e.At(x, 224, 0, 1.06f);
            piece.Hide("M-52 48 C-62 8 -44 -8 0 -8 C44 -8 62 8 52 48z", Palette.Bone.Lit(.5f));
            piece.Hide("M-62 20 C-64 -30 -34 -52 4 -50 C46 -48 66 -26 62 22 C30 2 -30 2 -62 20z", topping, Cut.Row(-34, -18, 34, -18, 4, 4));
            // Picks the middle piece by its place in the list above. The exact comparison holds
            // because the same literal is passed through unchanged; if that x is edited, the dark
            // band disappears unless this number follows.
            if (x == 200)
                piece.Stroke("M0 -38 L0 36", new(0x1e, 0x34, 0x2c), 17);
        }
    }

    public static void Flower(Easel e)
    {
        var colour = e.Tone();
        e.Stroke("M200 376 C190 320 210 270 200 220", Leafy, 13);
        e.Hide("M198 340 C140 340 96 310 90 260 C150 256 194 290 198 340z", Leafy.Lit(.1f), Cut.Row(120, 278, 178, 318, 4, 5));
        e.Hide("M204 326 C260 326 300 296 308 250 C250 246 206 276 204 326z", Leafy, Cut.Row(282, 266, 224, 304, 4, 5));
        // Two rings of six petals, 60 degrees apart. The second ring is turned by 30 to fall
        // between the petals of the first, is smaller and lighter, and lies on top. The gem drawn
        // afterwards covers the point where all the petals meet.
        for (var ring = 0; ring < 2; ring++)
            for (var i = 0; i < 6; i++)
                e.At(200, 150, i * 60 + ring * 30, ring == 0 ? 1f : .66f).Hide("M0 0 C-62 -30 -64 -110 -22 -134 C-10 -140 -4 -128 0 -120 C4 -128 10 -140 22 -134 C64 -110 62 -30 0 0z", ring == 0 ? colour : colour.Lit(.5f), Cut.Row(0, -92, 0, -50, 2, 6));
        Weapons.Gem(e, 200, 150, 20, Palette.Gold.Lit(.4f));
    }

    public static void Fish(Easel e)
    {
        var colour = e.Tone();
        e.Hide("M96 250 C60 230 40 250 16 236 C24 276 40 290 40 310 C36 330 20 350 24 372 C70 372 100 336 120 304z", colour.Lit(.2f), Cut.Row(44, 262, 92, 290, 3, 6));
        e.Hide("M196 118 C170 80 190 50 160 24 C220 20 270 56 280 110z", colour.Lit(.2f), Cut.Row(196, 48, 244, 96, 4, 5));
        // The body comes after the tail and the back fin to hide their roots. The side fin,
        // further down, belongs on its surface and is therefore drawn later.
        e.Hide("M86 290 C90 190 190 96 300 104 C350 108 382 140 378 176 C350 270 220 344 110 316 C96 312 88 302 86 290z", colour, Cut.Scales(new(110, 150, 280, 300), 30));
        e.Fill("M286 108 C340 104 380 136 374 178 C362 210 340 236 314 254 C280 220 270 160 286 108z", Palette.Bone);
        e.Hide("M250 240 C230 280 246 310 224 340 C270 340 300 300 296 252z", colour.Lit(.2f), Cut.Row(250, 318, 272, 266, 3, 5));
        Stones.Ball(e, 330, 158, 15, new(0x30, 0x20, 0x24));
        e.Stroke("M366 190 C386 206 380 226 392 240 M354 208 C370 226 360 244 372 262", colour, 6);
    }

    public static void Water(Easel e)
    {
        e.Glow(200, 220, 180, e.Tone().Shade(.4f).WithAlpha(120));
        e.Hide("M200 24 C250 110 318 170 318 254 C318 324 264 372 200 372 C136 372 82 324 82 254 C82 170 150 110 200 24z", e.Tone(), Cut.Cloud(200, 274, 70));
        e.Fill("M120 250 C122 200 160 160 184 120 C176 180 150 210 148 262 C146 290 124 284 120 250z", SKColors.White.WithAlpha(170));
    }
}
