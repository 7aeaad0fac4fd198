/*
 * Paints weapons and the parts they share, such as gems, tassels, grips and shafts. Except for the
 * bow, a weapon is described upright around (0, 0) with its tip at negative y, and Lying turns,
 * scales and widens it onto the picture. Within a weapon the parts go from back to front: blade or
 * shaft first, then the guards and collars that hide the joints. Metal, cloth, trim and gem
 * colours come from the suit of the easel's quality, while the wooden sword uses fixed ones. Gem,
 * Tassel and Ring also serve other drawings, so a change to them shows beyond this class.
 */
using Sixfold.Art.Descriptions;
using Sixfold.Art.Drawing;

namespace Sixfold.Art.Things;

/// <summary>One weapon for each quality. All are drawn upright, some 460 long, and lie across the picture from the lower left to the upper right.</summary>
static class Weapons
{
    /// <summary>
    /// Two grain lines in the weapon's own coordinates; they end at y 30, above the guard.
    /// </summary>
    const string Grain = "M-4 -150 C-8 -90 2 -40 -5 20 M7 -130 C2 -80 9 -30 6 30";

    public static void WoodenSword(Easel picture)
    {
        // The extra 6 degrees make the wooden sword lie at 51 instead of 45.
        var e = Lying(picture, 6);
        e.Hide("M-24 96 L-24 -150 C-24 -186 -10 -206 0 -218 C10 -206 24 -186 24 -150 L24 96z", new(0xc0, 0x8a, 0x4c));
        e.Ink(Grain, new SKColor(0x5c, 0x34, 0x18).WithAlpha(150), 4);
        Grip(e, 96, 190, new(0x7a, 0x45, 0x22), Palette.Bone);
        // The guard comes after blade and grip because it covers the place where both end, at y
        // 96.
        e.Hide("M-62 84 C-66 72 -56 66 -44 70 L44 70 C56 66 66 72 62 84 C66 98 56 106 44 102 L-44 102 C-56 106 -66 98 -62 84z", new(0x8c, 0x54, 0x28), Cut.Row(-40, 86, 40, 86, 3, 7));
        e.Stroke("M0 204 C14 218 -8 226 8 240", Palette.Red, 7);
    }

    public static void Sabre(Easel picture)
    {
        var (e, suit) = (Lying(picture), Suit.Of(picture.Quality));
        e.Hide("M-16 100 C-24 10 -22 -90 -4 -214 C26 -190 36 -150 34 -96 C32 -20 28 40 22 100z", Palette.Silver);
        e.Ink("M18 92 C24 10 26 -70 14 -176", Palette.Iron, 6);
        e.Ink("M8 92 C13 10 15 -70 8 -160", SKColors.White.WithAlpha(170), 4);
        Grip(e, 96, 186, suit.Cloth, suit.Trim);
        e.Hide("M-46 84 C-50 70 -34 66 -24 74 L24 74 C40 64 56 72 50 88 C48 102 32 104 24 98 L-24 98 C-34 104 -46 98 -46 84z", suit.Metal, Cut.Petals(0, 86, 12, 6));
        // The ring reaches from y 181 to 231 and so overlaps the grip's end at 186. The tassel at
        // 228 then hangs from its lower rim.
        e.Hide(Ring(0, 206, 25, 12), suit.Metal);
        Tassel(e, 0, 228, suit.Cloth, .8f);
    }

    public static void Spear(Easel picture)
    {
        var (e, suit) = (Lying(picture), Suit.Of(picture.Quality));
        Shaft(e, -90, 252, new(0x8a, 0x4a, 0x26), suit.Metal);
        // The red hair follows the shaft and hides its upper end at y -90. The collar painted last
        // covers the foot of the blade at -110.
        e.Hide("M-26 -104 C-48 -62 -34 -34 -62 0 C-34 -4 -22 -24 -14 -44 C-12 -18 -22 4 -8 34 C2 6 4 -16 4 -40 C12 -14 24 8 46 12 C32 -14 46 -56 24 -104z", Palette.Red, Cut.Row(-26, -70, -40, -16, 4, 5), Cut.Row(12, -70, 24, -14, 4, 5));
        e.Hide("M0 -250 C34 -204 40 -166 14 -110 L-14 -110 C-40 -166 -34 -204 0 -250z", Palette.Silver, Cut.Svg("M0 -212 C10 -184 10 -164 0 -142 C-10 -164 -10 -184 0 -212z"));
        e.Hide("M-22 -114 L22 -114 L17 -92 L-17 -92z", suit.Metal, Cut.Row(-9, -103, 9, -103, 2, 4));
    }

    public static void Sword(Easel picture)
    {
        var (e, suit) = (Lying(picture), Suit.Of(picture.Quality));
        e.Hide("M-21 90 L-17 -176 L0 -236 L17 -176 L21 90z", Palette.Silver.Mix(suit.Gem, .14f));
        // Only the right half, from x 0 outwards, is darkened. With the bright line along the
        // middle this gives the blade two faces.
        e.Fill("M0 -228 L15 -174 L18 88 L0 88z", new SKColor(0x50, 0x58, 0x78).WithAlpha(90));
        e.Ink("M0 -226 L0 86", SKColors.White.WithAlpha(190), 4);
        e.Hide(Cut.Join(Cut.Svg("M-7 60 L-7 -40 L0 -70 L7 -40 L7 60z")), suit.Cloth, Cut.Row(0, 44, 0, -34, 4, 4));
        Grip(e, 96, 184, suit.Cloth, suit.Trim);
        CloudGuard(e, suit);
        e.Hide("M-20 184 C-24 206 -10 218 0 226 C10 218 24 206 20 184z", suit.Metal, Cut.Row(0, 200, 0, 200, 1, 6));
        Tassel(e, 0, 226, suit.Cloth, 1);
    }

    public static void Halberd(Easel picture)
    {
        var (e, suit) = (Lying(picture), Suit.Of(picture.Quality));
        Shaft(e, -80, 252, new(0x6a, 0x2c, 0x24), suit.Metal);
        e.Hide("M22 -150 C46 -152 64 -176 66 -216 C94 -180 100 -120 66 -66 C60 -92 44 -110 22 -112z", Palette.Silver, Cut.Row(64, -168, 72, -118, 3, 6));
        // The mirror image of the blade above, with the sign of every x changed; edit both
        // together. The inner edges at 22 from the middle disappear under the collar, which
        // reaches at least 28.
        e.Hide("M-22 -150 C-46 -152 -64 -176 -66 -216 C-94 -180 -100 -120 -66 -66 C-60 -92 -44 -110 -22 -112z", Palette.Silver, Cut.Row(-64, -168, -72, -118, 3, 6));
        e.Hide("M0 -256 C30 -216 30 -180 16 -130 L-16 -130 C-30 -180 -30 -216 0 -256z", Palette.Silver.Lit(.2f), Cut.Svg("M0 -222 L8 -190 L0 -154 L-8 -190z"));
        e.Hide("M-32 -158 L32 -158 L28 -104 L-28 -104z", suit.Metal, Cut.Blossom(0, -131, 19, 6));
        e.Hide("M-22 -104 C-44 -70 -30 -44 -50 -14 C-24 -20 -16 -40 -10 -56 C-8 -30 -4 -16 6 2 C10 -22 10 -36 14 -54 C22 -36 34 -20 50 -20 C34 -48 42 -74 22 -104z", suit.Cloth, Cut.Row(-22, -74, -32, -36, 3, 5));
    }

    public static void CrescentBlade(Easel picture)
    {
        var (e, suit) = (Lying(picture), Suit.Of(picture.Quality));
        Shaft(e, -20, 252, new(0x3a, 0x22, 0x2a), suit.Metal);
        e.Hide("M-20 -30 C-30 -100 -36 -170 -8 -250 C56 -216 98 -138 74 -46 C66 -66 54 -74 40 -72 C40 -52 32 -40 20 -28z", Palette.Silver, Cut.Svg("M-2 -60 C-10 -120 -8 -160 6 -196 C24 -160 26 -110 18 -62z"));
        e.Ink("M4 -238 C58 -196 84 -130 68 -70", SKColors.White.WithAlpha(200), 6);
        e.Hide("M-20 -170 C-44 -170 -54 -190 -50 -212 C-36 -206 -26 -204 -18 -206z", suit.Metal);
        // The collar covers both the blade's foot at about y -30 and the shaft's top at -20, so it
        // has to follow them.
        e.Hide("M-42 -34 C-52 -60 -30 -76 -14 -62 C-8 -76 14 -76 20 -62 C38 -74 56 -56 44 -34 C52 -22 40 -6 24 -8 L20 16 L-20 16 L-24 -8 C-40 -6 -50 -20 -42 -34z", suit.Metal, Cut.Row(-20, -38, 22, -38, 2, 8), Cut.Row(-12, -10, 12, -10, 3, 4));
        e.Hide("M-18 18 C-52 40 -40 74 -72 96 C-44 98 -28 80 -18 62 C-14 84 -14 100 2 116 C8 92 6 74 8 58 C18 78 30 86 52 86 C32 64 40 40 18 18z", suit.Cloth, Cut.Row(-28, 50, -46, 84, 3, 5));
    }

    public static void Bow(Easel picture)
    {
        // The bow does not use Lying: it turns the other way and is not widened.
        var (e, suit) = (picture.At(178, 222, -45, .88f), Suit.Of(picture.Quality));
        // A dark line of 9 beneath a light one of 4 leaves an outline of 2.5 on each side of the
        // string.
        e.Ink("M-96 -196 L-96 196", Palette.Outline, 9);
        e.Ink("M-96 -196 L-96 196", Palette.Light, 4);
        e.Hide("M-106 -214 C-118 -188 -86 -178 -64 -164 C4 -136 48 -84 52 -16 L30 -10 C20 -70 -20 -112 -70 -140 C-100 -156 -122 -176 -106 -214z", suit.Cloth, Cut.Along(Cut.Svg("M-80 -162 C-20 -134 24 -90 38 -36"), 22, 5));
        e.Hide("M-106 214 C-118 188 -86 178 -64 164 C4 136 48 84 52 16 L30 10 C20 70 -20 112 -70 140 C-100 156 -122 176 -106 214z", suit.Cloth, Cut.Along(Cut.Svg("M-80 162 C-20 134 24 90 38 36"), 22, 5));
        // side mirrors the wings: it flips the sign of the offsets and turns, so both halves of
        // the bow share one description.
        foreach (var side in new[] { -1, 1 })
        {
            var wing = e.At(10, side * 92, side * -34);
            // For side 1 the three feathers are turned by 12, -2 and -16 degrees, each 26 units
            // further along. The middle one takes the trim colour, the outer two the gem's.
            for (var feather = 0; feather < 3; feather++)
                wing.At(0, side * feather * -26, side * (12 - feather * 14)).Hide("M-6 0 C14 -16 54 -18 84 0 C58 12 24 16 -6 8z", feather == 1 ? suit.Trim : suit.Gem, Cut.Row(16, 0, 56, 0, 3, 4));
        }

        e.Hide("M26 -36 C44 -30 62 -24 62 0 C62 24 44 30 26 36 C32 12 32 -12 26 -36z", suit.Metal, Cut.Blossom(44, 0, 12, 6));
        // The arrow is drawn upright and turned by 90 degrees, so its tip (0, -204) comes to (204,
        // 0) on the bow. With the bow's own -45 it points to the upper right.
        var arrow = e.At(0, 0, 90);
        arrow.Stroke("M0 150 L0 -150", new(0xc8, 0x9a, 0x5c), 10);
        arrow.Hide("M0 -204 L22 -146 L0 -158 L-22 -146z", Palette.Silver);
        arrow.Hide("M0 96 C-10 104 -26 112 -26 130 L-26 168 L0 150 L26 168 L26 130 C26 112 10 104 0 96z", suit.Trim);
    }

    public static void DragonSword(Easel picture)
    {
        var (e, suit) = (Lying(picture), Suit.Of(picture.Quality));
        // The glow is put on the picture, not on e, so that it stays round and centred; it comes
        // first to lie behind the sword.
        picture.Glow(200, 200, 195, suit.Gem.WithAlpha(130));
        e.Hide("M-26 84 C-36 20 -14 -10 -26 -70 C-34 -120 -14 -170 0 -244 C14 -170 34 -120 26 -70 C14 -10 36 20 26 84z", suit.Metal, Cut.Scales(new(-13, -130, 13, 60), 13));
        e.Ink("M0 -226 L0 -150", SKColors.White.WithAlpha(210), 5);
        Grip(e, 96, 184, suit.Trim, suit.Metal);
        e.Hide("M0 54 C14 58 22 66 40 60 C64 54 78 36 104 40 C92 50 94 60 84 68 C96 70 100 80 96 92 C84 84 72 88 62 98 C44 112 18 108 0 116 C-18 108 -44 112 -62 98 C-72 88 -84 84 -96 92 C-100 80 -96 70 -84 68 C-94 60 -92 50 -104 40 C-78 36 -64 54 -40 60 C-22 66 -14 58 0 54z", suit.Metal.Deep(.1f), Cut.Row(-46, 82, 46, 82, 4, 5));
        Gem(e, 0, 84, 17, suit.Trim);
        e.Hide("M-22 184 C-30 206 -14 216 0 230 C14 216 30 206 22 184z", suit.Metal);
        Gem(e, 0, 200, 9, suit.Trim);
        Tassel(e, 0, 228, suit.Trim, 1.1f);
    }

    /// <summary>A cut stone in a gold rim.</summary>
    public static void Gem(Easel e, float x, float y, float radius, SKColor colour)
    {
        // Circles go straight to the canvas, so middle and radius are mapped by hand. MapRadius
        // gives one mean radius, which keeps the stone round on a widened weapon: there 17 becomes
        // about 17.7.
        var middle = e.Place.MapPoint(x, y);
        var size = e.Place.MapRadius(radius);
        // The rims are added to the radius instead of scaling with it: 5 line units of dark under
        // 3 of gold leave 2 dark and 3 gold visible round any stone.
        using (var dark = Paint.Fill(Palette.Outline)) e.Canvas.DrawCircle(middle, size + 5 * e.Line, dark);
        using (var gold = Paint.Fill(Palette.Gold.Lit(.2f))) e.Canvas.DrawCircle(middle, size + 3 * e.Line, gold);
        // The light is centred up and to the left by about 0.53 of the radius. The farthest point
        // of the stone is thus 1.53 radii away, within the gradient's 1.6.
        using (var light = Paint.Glow(new(middle.X - size * .35f, middle.Y - size * .4f), size * 1.6f, colour.Shade(.75f), colour.Shade(.1f), colour.Shade(-.4f))) e.Canvas.DrawCircle(middle, size, light);
        using var shine = Paint.Fill(SKColors.White.WithAlpha(210));
        e.Canvas.DrawCircle(middle.X - size * .35f, middle.Y - size * .38f, size * .22f, shine);
    }

    /// <summary>Threads that hang from (x, y).</summary>
    public static void Tassel(Easel e, float x, float y, SKColor colour, float scale)
    {
        var t = e.At(x, y, 0, scale);
        t.Hide("M-13 10 C-24 32 -16 42 -26 62 C-12 60 -8 50 -4 44 C-4 56 -2 62 4 70 C8 58 8 50 8 42 C14 52 20 56 28 56 C20 40 24 26 13 10z", colour);
        // The threads start at y 10, and the rivet at 6 covers their upper ends, so it must come
        // second.
        t.Rivet(0, 6, 11);
    }

    public static SKPath Ring(float x, float y, float outer, float inner)
    {
        // Under the even-odd rule a point inside both circles is outside the shape, which makes
        // the hole. Detach hands the finished path to the caller before the builder is released.
        using var ring = new SKPathBuilder { FillType = SKPathFillType.EvenOdd };
        ring.AddCircle(x, y, outer);
        ring.AddCircle(x, y, inner);
        return ring.Detach();
    }

    // A little stout: thin blades get lost in small pictures.
    static Easel Lying(Easel e, float turn = 0)
    {
        var lying = e.At(203, 197, 45 + turn, .94f);
        // PreConcat applies the widening first, along the weapon's own x, and the turn afterwards.
        // The other way round it would stretch the picture's x and skew the slanting weapon. With
        // the scale of .94, a length of 460 becomes about 432, while a width of 100 becomes about
        // 115.
        return lying with { Place = lying.Place.PreConcat(SKMatrix.CreateScale(1.22f, 1)) };
    }

    /// <summary>
    /// The guard spans about y 52 to 104 and hides the blade's foot at 90 and the grip's start at
    /// 96, so Sword calls it after both.
    /// </summary>
    static void CloudGuard(Easel e, Suit suit) =>
        e.Hide("M0 60 C12 68 26 70 40 62 C54 52 78 58 76 76 C74 90 58 90 56 80 C50 92 46 102 30 104 L-30 104 C-46 102 -50 92 -56 80 C-58 90 -74 90 -76 76 C-78 58 -54 52 -40 62 C-26 70 -12 68 0 60z", suit.Metal, Cut.Blossom(0, 84, 15, 6));

    static void Grip(Easel e, float top, float bottom, SKColor cloth, SKColor cord)
    {
        e.Hide(FormattableString.Invariant($"M-13 {top} L13 {top} L13 {bottom} L-13 {bottom}z"), cloth);
        // Crosses of cord stand 18 apart, starting 12 below the top. A grip from 96 to 184 gets
        // four, at 108, 126, 144 and 162; one down to 190 has room for a fifth at 180.
        for (var y = top + 12; y < bottom - 8; y += 18) e.Ink(FormattableString.Invariant($"M-12 {y} L12 {y + 10} M12 {y} L-12 {y + 10}"), cord, 4);
    }

    static void Shaft(Easel e, float top, float bottom, SKColor wood, SKColor metal)
    {
        e.Hide(FormattableString.Invariant($"M-9 {top} L9 {top} L9 {bottom} L-9 {bottom}z"), wood);
        e.Hide(FormattableString.Invariant($"M-12 {bottom - 34} L12 {bottom - 34} L8 {bottom - 6} L0 {bottom + 6} L-8 {bottom - 6}z"), metal);
        // The rings start at a fixed y of 60, whatever the top is. With a bottom of 252 they stand
        // at 60, 122 and 184, and the limit of bottom - 40 keeps them off the metal foot, which
        // begins at 218.
        for (var y = 60; y < bottom - 40; y += 62) e.Hide(FormattableString.Invariant($"M-12 {y} h24 v11 h-24z"), metal);
    }
}
