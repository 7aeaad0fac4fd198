/*
 * Draws the human head in profile, facing right, and offers the box, neck and eye that the beasts
 * share. Human sets the skin colour at once, but its shapes are queued: In moves the box's point
 * (46, 115) to the layer's origin, and Neck goes to a layer of its own that Figure.Draw runs
 * before the head. When the head layer runs, the profile comes first, and cheek, ear, eye, brow
 * and mouth are painted over it. Rolls of Hero.Chance pick among the variants.
 */
using Sixfold.Art.Drawing;

namespace Sixfold.Art.Figures.Heads;

/// <summary>Human heads in profile. All heads are drawn in a box of some 100 by 120 whose point (46, 115) is the neck.</summary>
static partial class Faces
{
    /// <summary>
    /// The profiles share one box, and the features are placed at nearly fixed points in it. A
    /// changed outline must keep its mouth near (90, 87) and its eye near (69, 58), or they drift
    /// off the face.
    /// </summary>
    const string Woman = "M60 8 C76 10 86 24 87 40 C87.4 46 86 50 86.2 54 C87.4 60 91.2 66 94.8 70.4 C95.8 73 93.4 75.2 90 75.8 C89 77.4 89 79 90.2 80.6 C91.2 82 90.6 83.6 88.8 84.8 C90.4 86.2 90 88 88.2 89.4 C87.4 92 88.8 95 87.2 98.8 C84.4 104.6 76 106 66 101.5 C54 95 42 88 36 80 C14 76 4 58 8 36 C13 12 38 2 60 8z";
    const string Man = "M62 8 C78 11 88 25 89 39 C90 45 87 49 87.5 53 C90 59 95.5 66.5 98 72 C98.8 75.5 96 77.3 92.3 77.8 C91.4 79.4 92.4 81 93.4 82.6 C94.4 84.6 93.4 86.2 91.4 87.2 C93.2 89 92.8 91.6 91 93.2 C91.2 98 91 103 87 107.4 C81 112.6 71 111.4 62 106.4 C52 101 42 94 36 85 C14 80 2 61 6 37 C12 12 40 2 62 8z";
    const string BroadMan = "M62 8 C80 10 90 22 90 38 C93 44 89 49 88 53 C90 58 98 66 100 72 C101 77 97 79.5 92 79.6 C91 81 92.6 82.4 94 84 C95.4 86 94 87.6 91.6 88.6 C94 90.4 93.6 93.4 91.4 95 C94 100 94 107 89 111.5 C82 116.5 70 115.4 60 110 C48 103 41 95 36 85 C14 80 2 61 6 37 C12 12 40 2 62 8z";
    const string KeenMan = "M62 9 C76 10 85 24 87 38 C88 44 86.6 48 87.6 52 C93 57 101 66 103 74.5 C102 77.6 97 77.6 91.6 77.4 C90.8 79 91.4 80.6 92.4 82 C93.2 84 92.2 85.8 90.4 86.8 C92 88.4 91.6 90.8 90 92.4 C90 97 91 102 87.6 106.6 C82 111 72 108.6 62 103.4 C52 98 42 92 36 84 C14 80 2 61 6 37 C12 13 40 3 62 9z";
    const string RoundWoman = "M60 8 C79 9 89 24 89 41 C89 47 87.4 51 87.4 55 C88.4 60 91.6 64.6 94 68.6 C95 72 92.8 74.4 89.8 75 C89 76.6 89.2 78.4 90.4 80 C91.4 81.6 90.6 83.2 88.8 84.4 C90.4 85.8 90 87.8 88 89.2 C87.6 93 88 96.6 85.6 100 C81 106 70 106 60 101 C49 95 40 88 35 80 C13 76 3 58 7 36 C12 12 38 2 60 8z";
    const string LongWoman = "M60 7 C74 8 84 22 85.4 38 C86 45 85.6 49 86.4 53 C88.6 60 93.6 67 96.8 72.6 C97.4 75.4 95 77 91 77.4 C90 79 90.2 80.6 91.2 82.2 C92 83.8 91.4 85.4 89.6 86.6 C91 88 90.6 90 88.8 91.4 C88.2 94 89.6 97 88 101 C85 107 76 108 66 103 C54 96 42 89 36 80 C14 76 4 58 8 36 C13 12 38 2 60 7z";
    const string Elder = "M62 6 C80 8 90 24 90 40 C92 46 88 50 88 54 C93 60 101 70 103 78 C103 82 99 84 93 83 C90.5 85 91 88 90.5 90 C89 92 90 94 91 96 C96 101 97 107 92 112 C85 117 72 115 62 110 C50 104 42 96 36 88 C12 82 2 62 6 38 C12 10 40 0 62 6z";
    const string Kid = "M62 8 C82 10 92 28 91 46 C91 54 89 58 89 62 C91 66 95 71 96 75 C96 78 93.5 79.5 90.5 80 C90 82 91.5 83 92 85 C92.5 87 91 88 89.5 89 C91 91 90 93.5 88 95 C87 101 83 106 75 109 C64 111 54 108 44 100 C38 95 36 90 34 86 C10 82 -2 62 2 38 C8 10 38 2 62 8z";

    /// <summary>The painted lines of a face.</summary>
    static readonly SKColor Ink = new(0x30, 0x16, 0x18);

    /// <summary>Willow leaf, moth's wing, distant hill, and a straight line.</summary>
    static readonly string[] WomensBrows =
    [
        "M51 42 C59 32 73 31.5 85 39 C74 35.5 61 36.5 51 42z", "M57 37 C65 31 77 32 85 38.5 C79 37.5 66 38 59 41.5 C57 40.5 56.4 38.6 57 37z",
        "M50 39 C60 32.5 74 33 86 41.5 C74 37 61 36.5 50 39z", "M52 39.5 C62 35 75 35 86 39 C85 41 80 40.6 74 39.6 C66 38.6 58 40 53 42z",
    ];

    /// <summary>
    /// The brow and mouth tables have four entries because the roll is multiplied by 4 for the
    /// index.
    /// </summary>
    static readonly string[] MensBrows =
    [
        "M52 43 C61 34 76 35 88 43 C87 46 84 46 80 45 C70 41 61 41 52 43z", "M50 40 C62 35 76 37 89 45 C88 48 84 48 80 47 C70 44 60 44 50 40z",
        "M54 39 C62 33.5 76 34.5 88 39.5 C88.6 43 85 44 80 43.4 C70 42 62 43 55 45z", "M51 44 C58 35 72 33 86 40 C87 43 84 43.4 80 42.6 C70 40 60 40 51 44z",
    ];

    static readonly string[] MensMouths = ["M91 87 C87 89 83 88.5 79 86", "M91 87.5 C87 88 83 88 80 88.5", "M91 87.5 C87 87.6 83 89 80 91", "M91 87 C87 90.5 82 89.5 78.4 84.5"];

    public static void Human(Figure f)
    {
        var hero = f.Hero;
        // Set here and not in the queued drawing, so the neck and the hands, which are painted at
        // other times, find it ready. Women and children share one tone; a man's is mixed with
        // brown by his roll times .55 for heavy builds and .2 for others: a roll of .5 gives a
        // giant .275.
        f.Skin = hero.Female || hero.Child ? new(0xf8, 0xd6, 0xa8) : Palette.Skin.Mix(new SKColor(0xc8, 0x84, 0x4c), hero.Chance(1) * (hero.Build is "giant" or "stout" or "sturdy" ? .55f : .2f));
        // A thickness of .76 narrows the neck's upper end from 33 units to about 25.
        Neck(f, hero.Female || hero.Child ? .76f : 1);
        In(f, () =>
        {
            f.Piece(Profile(hero), f.Skin);
            Cheek(f, hero.Female || hero.Child ? .55f : .25f);
            Ear(f);
            if (hero.Old) Wrinkles(f);
            // Pose is asked first: playing and sitting lower the eyes, while drinking, or leaning
            // when old, makes them smile. Other heads get an open eye, tilted between -4 and 8
            // degrees by the roll, where .5 gives 2; a child's stays level.
            if (hero.Pose is "flute" or "strum" or "sit") Lowered(f);
            else if (hero.Pose is "drink" || hero is { Old: true, Pose: "lean" }) Smiling(f);
            else f.At(69, hero.Child ? 62 : hero.Female ? 57 : 59, hero.Child ? 0 : hero.Chance(9) * 12 - 4, 1, () =>
                Eye(f, 0, 0, hero.Child ? 1.16f : hero.Old ? .84f : hero.Female ? 1.06f : .95f, Ink, hero.Female && !hero.Old && !hero.Child));
            Brow(f);
            Mouth(f);
            f.Stroke("M91.5 74 C89.5 71 87 72 87 74.5", f.Skin.Deep(.6f), 1.6f);
        });
    }

    /// <summary>
    /// The first match wins, so a child is never drawn old and an old woman gets the Elder profile.
    /// With a roll of .5 a grown woman is LongWoman and a man of ordinary build BroadMan.
    /// </summary>
    static string Profile(Hero hero) => hero switch
    {
        { Child: true } => Kid,
        { Old: true } => Elder,
        { Female: true } => hero.Chance(8) switch { > .66f => RoundWoman, > .33f => LongWoman, _ => Woman },
        { Build: "stout" or "giant" } => BroadMan,
        _ => hero.Chance(8) switch { > .66f => KeenMan, > .4f => BroadMan, _ => Man },
    };

    /// <summary>Adds drawings of the head in its box.</summary>
    public static void In(Figure f, Action draw, Layer layer = Layer.Head) => f.On(layer, () => f.At(-46, -115, 0, 1, draw));

    /// <summary>The neck down to the opening of the collar.</summary>
    static void Neck(Figure f, float thick = 1) => In(f, () =>
        f.Piece($"M{50 - 16 * thick} 80 C{50 - 13 * thick} 98 {50 - 14 * thick} 108 {46 - 21 * thick} 118 L49 {(f.Sleeve == SleeveKind.Bare ? 126 : 142)} L{47 + 19 * thick} 116 C{50 + 13 * thick} 110 {50 + 13 * thick} 100 {50 + 17 * thick} 90z", f.Skin.Deep(.1f)), Layer.Neck);

    /// <summary>A long eye as cut in hide: white, iris, heavy upper lid.</summary>
    public static void Eye(Figure f, float x, float y, float size, SKColor line, bool lashes = false, SKColor? iris = null) => f.At(x, y, 0, size, () =>
    {
        f.Fill("M-18 0 C-9 -10 4 -11 13 0 C6 5 -7 6 -18 0z", new(0xff, 0xfa, 0xee));
        f.Canvas.Save();
        // The iris is taller than the opening, so it is clipped to the almond together with pupil
        // and shine. Restore lifts the clip before the lid, which reaches beyond it.
        using (var almond = Cut.Svg("M-18 0 C-9 -10 4 -11 13 0 C6 5 -7 6 -18 0z")) f.Canvas.ClipPath(almond, antialias: true);
        using (var dark = Paint.Fill(iris ?? new SKColor(0x2a, 0x14, 0x18))) f.Canvas.DrawCircle(3, -2.5f, 6.6f, dark);
        using (var pupil = Paint.Fill(new(0x14, 0x08, 0x10))) f.Canvas.DrawCircle(3.4f, -2.5f, 3.4f, pupil);
        using (var shine = Paint.Fill(SKColors.White)) f.Canvas.DrawCircle(5.4f, -5, 1.9f, shine);
        f.Canvas.Restore();
        f.Fill("M-22 -3 C-11 -14 5 -14 14.5 1 C6 -8.5 -8 -9.5 -22 -3z", line);
        f.Stroke("M-14 1 C-7 6 5 6 12 1", line.WithAlpha(170), 1.3f);
        // Lashes also bring a red shade at the outer corner.
        if (!lashes) return;
        f.Fill("M-19 -3 C-24 -4 -29 -8 -32 -14 C-24 -11 -16 -12 -9 -12 C-13 -9 -16 -6 -19 -3z", new SKColor(0xd0, 0x38, 0x40).WithAlpha(190));
        f.Stroke("M-20 -3 L-28 -9", line, 2.2f);
    });

    /// <summary>An eye that listens.</summary>
    static void Lowered(Figure f)
    {
        // A filled crescent stands for the closed lid, with three short lashes under it.
        f.Fill("M49 53 C58 64 76 65 85 56 C78 69 58 69 49 53z", Ink);
        f.Stroke("M56 61 L51 65 M62 64.5 L59 69.5 M69 66 L68 71", Ink, 2);
    }

    static void Smiling(Figure f) => f.Fill("M52 64 C58 50 76 50 84 62 C76 56 62 55 52 64z", Ink);

    static void Cheek(Figure f, float strength)
    {
        var y = f.Hero.Female ? 76 : 82;
        // Fades from the given strength in the middle to nothing at the rim, so the circle shows
        // no edge.
        using var blush = Paint.Glow(new(68, y), 16, new SKColor(0xe0, 0x50, 0x38).Faded(strength), new SKColor(0xe0, 0x50, 0x38).WithAlpha(0));
        f.Canvas.DrawCircle(68, y, 16, blush);
    }

    static void Ear(Figure f)
    {
        f.Piece("M45 60 C38 52 30 58 32 69 C33 79 40 85 45 78z", f.Skin);
        f.Stroke("M41 63 C37 62 36 68 38 72", f.Skin.Deep(.6f), 1.6f);
        // An earring for girls no longer children and for women, just under the ear.
        if (f.Hero.Female && !f.Hero.Child) f.Pin(39, 88, 4);
    }

    static void Brow(Figure f)
    {
        var hair = f.Hero.Old ? new SKColor(0xd8, 0xd0, 0xc8) : new SKColor(0x2a, 0x16, 0x18);
        var fierce = f.Hero.Build is "giant" or "sturdy" && !f.Hero.Female;
        // Age goes before build, and build before the roll: an old giant has the grey brow. A roll
        // of .6 picks the third entry, since .6 * 4 is cut down to 2; a roll of 1 would lie
        // outside the table.
        f.Fill(f.Hero.Old ? "M50 46 C58 34 74 34 88 42 C92 44 94 50 93 56 C90 50 86 47 80 46 C70 43 60 43 50 46z"
            : fierce ? "M50 38 C60 33 74 38 90 47 C89 51 86 51 82 50 C72 46 62 43 50 38z"
            : (f.Hero.Female ? WomensBrows : MensBrows)[(int)(f.Hero.Chance(10) * 4)], hair);
    }

    static void Mouth(Figure f)
    {
        // Grown women who are not old get two filled lips; others get one line, chosen by
        // childhood, then age, then roll.
        if (f.Hero is { Female: true, Old: false, Child: false })
        {
            f.Fill("M91 81.4 C88 79.8 85 81.6 80.6 84 C84 85.6 87.4 85.8 89.4 85 C91 84 91.6 82.6 91 81.4z", new(0xc4, 0x26, 0x30));
            f.Fill("M89.4 85.2 C87 86 84 85.6 80.6 84 C83 88.4 86.6 90.6 88.8 89.2 C90.2 87.8 90.2 86.2 89.4 85.2z", new(0xd6, 0x3c, 0x40));
        }
        else f.Stroke(f.Hero.Child ? "M90 89 C86 92 82 92 79 88" : f.Hero.Old ? "M90 91 C86 92 82 91 78 93" : MensMouths[(int)(f.Hero.Chance(11) * 4)], new(0x8a, 0x2c, 0x24), 2.5f);
    }

    static void Wrinkles(Figure f) => f.Stroke("M74 76 C70 82 70 88 73 94 M48 62 L54 64 M48 68 L54 67 M70 26 C76 27 82 29 86 32 M68 18 C74 18 80 21 84 24", f.Skin.Deep(.5f).WithAlpha(170), 1.7f);
}
