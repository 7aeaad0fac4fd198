using Sixfold.Art.Drawing;

namespace Sixfold.Art.Figures.Heads;

/// <summary>Human heads in profile. All heads are drawn in a box of some 100 by 120 whose point (46, 122) is the neck.</summary>
static partial class Faces
{
    const string Woman = "M64 10 C78 14 86 28 87 42 C87.5 48 86.5 52 87 56 C89 62 94 68 96.5 73 C97 76 94.5 78 91 78.5 C90 80 91 82 92.5 83.5 C94 85.5 93 87.5 90.5 88.5 C92.5 90 92.5 92.5 90.5 94.5 C90 98 89.5 102 85 107 C79 112.5 69 111 60 106 C50 100 42 93 36 84 C14 80 4 60 8 38 C13 14 40 4 64 10z";
    const string Man = "M64 8 C80 12 88 26 89 40 C90 46 87.5 50 88 54 C91 61 97 69 99.5 75 C100 78.5 97 80 93 80.5 C92 82 93 84 94 85.5 C95 87.5 94 89 92 90 C94 92 93.5 95 91.5 96.5 C92 101 92.5 106 89 111 C83 117 72 116 62 111 C52 106 42 98 36 88 C14 82 2 62 6 38 C12 12 40 2 64 8z";
    const string Elder = "M62 6 C80 8 90 24 90 40 C92 46 88 50 88 54 C93 60 101 70 103 78 C103 82 99 84 93 83 C90.5 85 91 88 90.5 90 C89 92 90 94 91 96 C96 101 97 107 92 112 C85 117 72 115 62 110 C50 104 42 96 36 88 C12 82 2 62 6 38 C12 10 40 0 62 6z";
    const string Kid = "M62 8 C82 10 92 28 91 46 C91 54 89 58 89 62 C91 66 95 71 96 75 C96 78 93.5 79.5 90.5 80 C90 82 91.5 83 92 85 C92.5 87 91 88 89.5 89 C91 91 90 93.5 88 95 C87 101 83 106 75 109 C64 111 54 108 44 100 C38 95 36 90 34 86 C10 82 -2 62 2 38 C8 10 38 2 62 8z";

    public static void Human(Figure f)
    {
        var hero = f.Hero;
        f.Skin = hero.Female || hero.Child ? new(0xf8, 0xd6, 0xa8) : Palette.Skin.Mix(new SKColor(0xc8, 0x84, 0x4c), hero.Chance(1) * (hero.Build is "giant" or "stout" or "sturdy" ? .55f : .2f));
        In(f, () =>
        {
            NeckBelow(f, f.Skin);
            f.Piece(hero.Child ? Kid : hero.Old ? Elder : hero.Female ? Woman : Man, f.Skin);
            Cheek(f, hero.Female || hero.Child ? .55f : .25f);
            Ear(f);
            if (hero.Old) Wrinkles(f);
            Eye(f, 70, hero.Child ? 62 : 59, hero.Child ? 1.16f : hero.Old ? .84f : hero.Female ? 1.06f : .95f, f.Skin.Deep(.85f), hero.Female && !hero.Old && !hero.Child);
            Brow(f);
            Mouth(f);
        });
    }

    /// <summary>Adds drawings of the head in its box.</summary>
    public static void In(Figure f, Action draw, Layer layer = Layer.Head) => f.On(layer, () => f.At(-46, -122, 0, 1, draw));

    public static void NeckBelow(Figure f, SKColor skin, float thick = 1) =>
        f.Piece($"M{50 - 16 * thick} 84 C{50 - 13 * thick} 104 {50 - 15 * thick} 120 {50 - 22 * thick} 138 L{50 + 19 * thick} 136 C{50 + 13 * thick} 124 {50 + 13 * thick} 112 {50 + 17 * thick} 100z", skin.Deep(.12f));

    /// <summary>A long eye as cut in hide: white, iris, heavy upper lid.</summary>
    public static void Eye(Figure f, float x, float y, float size, SKColor line, bool lashes = false, SKColor? iris = null) => f.At(x, y, 0, size, () =>
    {
        f.Paint1("M-18 0 C-9 -10 4 -11 13 0 C6 5 -7 6 -18 0z", new(0xff, 0xfa, 0xee));
        f.Canvas.Save();
        using (var almond = Cut.Svg("M-18 0 C-9 -10 4 -11 13 0 C6 5 -7 6 -18 0z")) f.Canvas.ClipPath(almond, antialias: true);
        using (var dark = Paint.Fill(iris ?? new SKColor(0x2a, 0x14, 0x18))) f.Canvas.DrawCircle(3, -2.5f, 6.6f, dark);
        using (var pupil = Paint.Fill(new(0x14, 0x08, 0x10))) f.Canvas.DrawCircle(3.4f, -2.5f, 3.4f, pupil);
        using (var shine = Paint.Fill(SKColors.White)) f.Canvas.DrawCircle(5.4f, -5, 1.9f, shine);
        f.Canvas.Restore();
        f.Paint1("M-22 -3 C-11 -15 6 -15 15 1 C7 -7.5 -8 -8.5 -22 -3z", line);
        f.Stroke("M-14 1 C-7 6 5 6 12 1", line.WithAlpha(170), 1.3f);
        if (lashes) f.Stroke("M-18 -4 L-25 -9 M-15 -7 L-20 -13", line, 2.2f);
    });

    static void Cheek(Figure f, float strength)
    {
        using var blush = Paint.Glow(new(70, 82), 17, new SKColor(0xe0, 0x50, 0x38).Faded(strength), new SKColor(0xe0, 0x50, 0x38).WithAlpha(0));
        f.Canvas.DrawCircle(70, 82, 17, blush);
    }

    static void Ear(Figure f)
    {
        f.Piece("M45 60 C38 52 30 58 32 69 C33 79 40 85 45 78z", f.Skin);
        f.Stroke("M41 63 C37 62 36 68 38 72", f.Skin.Deep(.6f), 1.6f);
        if (f.Hero.Female && !f.Hero.Child) f.Pin(39, 88, 4);
    }

    static void Brow(Figure f)
    {
        var hair = f.Hero.Old ? new SKColor(0xd8, 0xd0, 0xc8) : new SKColor(0x2a, 0x16, 0x18);
        var fierce = f.Hero.Build is "giant" or "sturdy" && !f.Hero.Female;
        f.Paint1(f.Hero.Old ? "M50 46 C58 34 74 34 88 42 C92 44 94 50 93 56 C90 50 86 47 80 46 C70 43 60 43 50 46z"
            : fierce ? "M50 38 C60 33 74 38 90 47 C89 51 86 51 82 50 C72 46 62 43 50 38z"
            : f.Hero.Female ? "M54 44 C62 35 74 35 84 41 C74 39 64 40 54 44z" : "M52 43 C61 34 76 35 88 43 C87 46 84 46 80 45 C70 41 61 41 52 43z", hair);
    }

    static void Mouth(Figure f)
    {
        if (f.Hero.Female && !f.Hero.Old) f.Paint1("M93 87.5 C88 84.5 83 87 78.5 90 C83 95 88 96 91.5 94 C90 91.5 91 90 93 87.5z", new(0xc0, 0x22, 0x2c));
        else f.Stroke(f.Hero.Child ? "M90 89 C86 92 82 92 79 88" : f.Hero.Old ? "M90 91 C86 92 82 91 78 93" : "M92 90 C88 92 83 91.5 79 89", new(0x8a, 0x2c, 0x24), 2.5f);
    }

    static void Wrinkles(Figure f) => f.Stroke("M74 76 C70 82 70 88 73 94 M48 62 L54 64 M48 68 L54 67 M70 26 C76 27 82 29 86 32 M68 18 C74 18 80 21 84 24", f.Skin.Deep(.5f).WithAlpha(170), 1.7f);
}
