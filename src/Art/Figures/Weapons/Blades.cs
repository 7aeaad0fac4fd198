/*
 * Draws edged weapons, edged tools and a whip in a figure's hands. Each public method gives
 * InFront or InBoth a lambda that draws around the grip at (0, 0), with negative y running from
 * the grip towards the tip. Pieces are painted in call order, so bands, hilts and pins that hide a
 * joint come after the parts they cover. Where a weapon can be shortened its length comes from
 * Room or Carried; elsewhere it is fixed in the path text.
 */
using Sixfold.Art.Drawing;

namespace Sixfold.Art.Figures.Weapons;

static partial class Arms
{
    public static void Sword(Figure f) => InFront(f, () =>
    {
        Blade(f, f.Room(true, true, 186), 7, Palette.Silver);
        Hilt(f, Palette.Gold, f.Third());
        Tassel(f, 0, 32, f.Third().Lit(.1f), .7f);
    });

    public static void LightSword(Figure f) => InFront(f, () =>
    {
        var length = f.Room(true, true, 230);
        // The glow goes down before the blade, so the blade stays clear on top. Steps of 34 with a
        // radius of 40 make the discs overlap into one band: a length of 230 gives six, centred
        // from -40 to -210.
        for (var y = 40f; y < length; y += 34) Aura(f, -y, 40, Palette.PaleGold.Faded(.55f));
        Blade(f, length, 10, Palette.PaleGold);
        // These marks are painted in the third colour instead of being handed to Piece as cuts, so
        // the path is owned and disposed here. At length 230 the row runs from -36 to -180.
        using (var runes = Cut.Row(0, -36, 0, -length + 50, 6, 3.4f))
        using (var red = Paint.Fill(f.Third())) f.Canvas.DrawPath(runes, red);
        f.At(0, 0, 0, 1.25f, () => Hilt(f, Palette.Gold, f.Main));
        Tassel(f, 0, 38, f.Third().Lit(.1f), .8f);
    });

    public static void TwinSwords(Figure f) => InBoth(f, () =>
    {
        Blade(f, 168, 7, Palette.Silver);
        Hilt(f, Palette.Gold, f.Second);
        Tassel(f, 0, 32, f.Second.Lit(.1f), .6f);
    });

    public static void Scimitar(Figure f) => InFront(f, () =>
    {
        f.Piece("M-7 -12 C-10 -60 0 -110 44 -156 C40 -110 40 -60 12 -12z", Palette.Silver, Cut.Row(6, -40, 22, -96, 4, 2.6f));
        Hilt(f, Palette.Gold, f.Second);
    });

    public static void Sabre(Figure f) => InFront(f, () =>
    {
        f.Piece("M-7 -12 C-12 -70 -6 -130 24 -172 C22 -120 22 -60 9 -12z", Palette.Iron.Lit(.35f), Cut.Row(2, -40, 10, -110, 5, 2.2f));
        Hilt(f, f.Third(), f.Main);
        Tassel(f, 0, 32, f.Third(), .7f);
    });

    public static void Cleaver(Figure f) => InFront(f, () =>
    {
        // A row of one mark needs no span, so both ends are the same point.
        f.Piece("M-8 -12 L-10 -96 C10 -104 30 -100 40 -92 L36 -16z", Palette.Silver, Cut.Row(28, -80, 28, -80, 1, 5));
        f.Piece("M-6 -14 L7 -14 L6 26 L-6 26z", Palette.Wood);
    });

    public static void Knife(Figure f) => InFront(f, () =>
    {
        f.Piece("M-7 -10 L-6 -58 L4 -82 L9 -10z", Palette.Silver);
        f.Piece("M-8 -12 L9 -12 L7 22 L-6 22z", Palette.Wood);
    });

    public static void Daggers(Figure f) => InBoth(f, () =>
    {
        f.Piece("M-8 -12 C-14 -50 -6 -80 0 -104 C6 -80 14 -50 8 -12z", Palette.Silver, Cut.Svg("M0 -80 L3 -44 L0 -28 L-3 -44z"));
        f.Piece("M-16 -14 L16 -14 L12 -4 L-12 -4z", f.Third());
        f.Piece("M-5 -6 L5 -6 L5 24 L-5 24z", f.Main.Deep(.3f));
    });

    public static void Claws(Figure f) => InBoth(f, () =>
    {
        // The values are the centres of the three blade bases, and the other x values are offsets
        // from them: -13 gives a base from -18 to -8 and a tip at 3.
        foreach (var x in (ReadOnlySpan<int>)[-13, 0, 13])
            f.Piece($"M{x - 5} -12 C{x - 8} -40 {x} -62 {x + 16} -78 C{x + 14} -52 {x + 10} -30 {x + 5} -12z", Palette.Silver.Lit(.1f));
        // Drawn last, because the bar from -22 to 22 hides the bases, which lie between -18 and
        // 18.
        f.Piece("M-22 -18 L22 -18 L20 -6 L-20 -6z", f.Third(), Cut.Row(-12, -12, 12, -12, 4, 2));
    });

    public static void Sickle(Figure f) => InFront(f, () => SickleShape(f));

    public static void TwinSickles(Figure f) => InBoth(f, () => SickleShape(f));

    /// <summary>
    /// Shared by the single and the paired sickles, so a change here alters both.
    /// </summary>
    static void SickleShape(Figure f)
    {
        f.Piece("M-5 40 L-4 -44 L5 -44 L5 40z", Palette.Wood);
        f.Piece("M-7 -38 C-10 -78 24 -104 66 -86 C36 -84 16 -70 10 -38z", Palette.Silver, Cut.Row(6, -62, 30, -84, 4, 2));
    }

    public static void Scissors(Figure f) => InFront(f, () =>
    {
        var length = f.Room(true, true, 200);
        foreach (var side in (ReadOnlySpan<int>)[-1, 1])
            f.At(0, -40, side * 11, 1, () =>
            {
                // Coordinates start at the pivot, 40 above the hand, so a length of 200 puts the
                // tip at -160 here. The sign in side mirrors the x values. The row of cuts ends at
                // -length + 80, so a length under 100 would run it backwards.
                f.Piece($"M{-side * 8} 12 L{side * 8} 10 C{side * 12} -60 {side * 6} {-length + 60} {-side * 2} {-length + 40} L{-side * 6} -20z", Palette.Silver, Cut.Row(side * 2, -20, side * 2, -length + 80, 4, 2.4f));
                Loop(f, side * 14, 52, 19, f.Main.Lit(.1f), 8);
            });
        // Covers the crossing, so it has to follow both halves.
        f.Pin(0, -40, 9);
    });

    public static void Axe(Figure f) => InFront(f, () =>
    {
        // Holds back 30 of the room for the head, then caps the result: 170 gives 140, cut to 130,
        // while 140 gives 110.
        var (top, bottom) = (Math.Min(130, f.Room(true, true, 170) - 30), 70f);
        Shaft(f, top + 20, bottom, Palette.Wood, 6);
        f.At(0, -top, 0, 1, () =>
        {
            f.Piece("M4 -22 C24 -26 38 -40 50 -58 C74 -28 74 28 50 56 C38 38 24 24 4 20z", Palette.Silver, Cut.Join(Cut.Row(54, -28, 54, 28, 5, 2.6f), Cut.Petals(26, 0, 10, 6)));
            f.Piece("M-4 -18 C-20 -22 -28 -32 -36 -42 C-48 -20 -48 20 -36 40 C-28 30 -20 20 -4 16z", Palette.Silver.Deep(.1f));
            // Hides where both blades meet the shaft; its top at -24 also covers the shaft's end,
            // which is at -20 here.
            f.Piece("M-10 -24 L10 -24 L10 22 L-10 22z", Palette.Gold);
        });
    });

    public static void Hatchet(Figure f) => InFront(f, () =>
    {
        var length = Carried(f, 124);
        Shaft(f, length, 40, Palette.Wood, 5);
        // The head's path is written for a handle of 124, so a shorter one slides the head down by
        // the difference: a length of 100 moves it by 24.
        f.At(0, 124 - length, 0, 1.2f, () =>
        {
            f.Piece("M3 -102 C20 -104 34 -116 44 -124 C54 -102 52 -74 44 -60 C34 -68 20 -74 3 -74z", Palette.Silver);
            f.Piece("M-12 -102 L6 -102 L6 -74 L-12 -74z", Palette.Iron);
        });
    });

    public static void Pickaxe(Figure f) => InFront(f, () =>
    {
        var length = Carried(f, 150);
        Shaft(f, length, 50, Palette.Wood, 5.5f);
        f.At(0, 150 - length, 0, 1, () => f.Piece("M-74 -112 C-50 -150 50 -150 74 -112 C44 -130 24 -134 14 -132 L12 -118 L-12 -118 L-14 -132 C-24 -134 -44 -130 -74 -112z", Palette.Iron.Lit(.2f)));
    });

    public static void Whip(Figure f) => InFront(f, () =>
    {
        // Turning by minus Grip cancels the hand's tilt, so the lash falls the same way in any
        // pose. The handle is drawn outside this block and keeps the tilt.
        f.At(0, 0, -f.Pose.Grip, 1, () =>
        {
            const string lash = "M0 0 C10 -90 90 -110 110 -40 C124 20 60 50 70 110 C76 150 110 150 124 120";
            f.Stroke(lash, Palette.Outline, 11);
            f.Stroke(lash, f.Main.Lit(.2f), 6.5f);
            using var line = Cut.Svg(lash);
            using var knots = Cut.Along(line, 22, 3, 20);
            using var gold = Paint.Fill(Palette.PaleGold);
            f.Canvas.DrawPath(knots, gold);
        });
        f.Piece("M-6 -20 L6 -20 L6 34 L-6 34z", f.Third(), Cut.Row(0, -10, 0, 26, 4, 2));
    });
}
