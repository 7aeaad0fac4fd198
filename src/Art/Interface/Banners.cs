/*
 * Draws the separate parts of a guild banner, cloth, pattern, sign and trim, on one shared grid of
 * 160 x 200, so that they fit when laid over each other; the middle line is x = 80. A war standard
 * and a waving flag are complete pictures with grids of their own. What is drawn is chosen by
 * words in e.Row, and a word that a switch does not know gets its default shape.
 */
using Sixfold.Art.Descriptions;
using Sixfold.Art.Drawing;

namespace Sixfold.Art.Interface;

/// <summary>What guilds put together into their banner, 160 x 200: a cloth on its pole, a pattern on it, a sign, and something around them.</summary>
static class Banners
{
    /// <summary>
    /// Used half transparent for the light patterns, so the colour of the cloth shows through.
    /// </summary>
    static readonly SKColor Dye = new(0xff, 0xe2, 0xa8);

    /// <summary>Four cuts of the cloth; all of them are whole between 36 and 124, down to 140.</summary>
    public static void BannerCloth(Easel e)
    {
        var colour = e.Tone();
        e.Hide(e.Row.Text("cut") switch
        {
            "swallow" => "M30 22 H130 V180 L80 152 L30 180z",
            "round" => "M30 22 H130 V136 C130 176 30 176 30 136z",
            "teeth" => "M30 22 H130 V172 L113 158 L97 172 L80 158 L63 172 L47 158 L30 172z",
            _ => "M30 22 H130 V150 L80 184 L30 150z",
        }, colour, Cut.Row(38, 30, 122, 30, 12, 1.6f));
        // The pole comes after the cloth, because it has to cover the upper edge.
        e.Stroke("M18 20 H142", Palette.Wood, 9);
        // Invariant formatting keeps the path text the same whatever number format the machine
        // uses.
        foreach (var x in new[] { 16f, 144 }) e.Hide(FormattableString.Invariant($"M{x - 7} 12 h14 v16 h-14z"), Palette.Gold);
    }

    /// <summary>A standard before the walls, 100 x 320. A word stands on it from top to bottom.</summary>
    public static void WarStandard(Easel e)
    {
        e.Hide("M12 18 H88 V304 L50 274 L12 304z", e.Tone(), Cut.Row(20, 28, 80, 28, 9, 1.4f));
        e.Ink("M19 38 V282 L50 258 L81 282 V38z", Palette.Gold.WithAlpha(170), 2.4f);
        // A dark disc under the sign lifts the gold off the cloth.
        using (var ground = Paint.Fill(new SKColor(0x14, 0x0a, 0x12).WithAlpha(90))) e.Canvas.DrawCircle(50, 72, 27, ground);
        using var sign = Signs.Shape(e.Row.Text("sign"), 50, 72, 38);
        (e with { Line = .7f }).Hide(sign, Palette.Gold.Lit(.25f));
        e.Stroke("M6 16 H94", Palette.Wood, 9);
        foreach (var x in new[] { 6f, 94 }) e.Hide(FormattableString.Invariant($"M{x - 5} 8 h10 v16 h-10z"), Palette.Gold);
    }

    /// <summary>A flag in the wind, 100 x 100, with a sign on it. Its pictures close a circle.</summary>
    public static void WavingFlag(Easel e)
    {
        const int steps = 14;
        // A point of the cloth: along runs from 0 at the pole to 1 at the free end. The wave is
        // multiplied by along, so the cloth stays fixed at the pole and swings up to 7 at the end.
        // One whole Moment shifts the sine by a full turn, which closes the circle.
        SKPoint At(float along, float y) => new(26 + along * 66, y + MathF.Sin(along * 5 - e.Moment * MathF.Tau) * 7 * along);
        using var outline = new SKPathBuilder();
        outline.MoveTo(At(0, 14));
        for (var i = 1; i <= steps; i++) outline.LineTo(At((float)i / steps, 14));
        // Upper and lower edge get the same shift, so the cloth stays 50 high. This point, halfway
        // between them and drawn back to .8, cuts the notch; the lower edge then returns to the
        // pole.
        outline.LineTo(At(.8f, 39));
        for (var i = steps; i >= 0; i--) outline.LineTo(At((float)i / steps, 64));
        outline.Close();
        using var cloth = outline.Detach();
        e.Hide(cloth, e.Tone());
        // The sign rides up and down with the wave at this point, but is not bent by it.
        var middle = At(.4f, 39);
        using var sign = Signs.Shape(e.Row.Text("sign"), middle.X, middle.Y, 32);
        (e with { Line = .6f }).Hide(sign, Palette.Gold.Lit(.25f));
        e.Stroke("M24 10 V96", Palette.Wood, 6);
        e.Hide("M19 4 h10 v10 h-10z", Palette.Gold);
    }

    public static void BannerPattern(Easel e)
    {
        var (light, dark) = (Dye.WithAlpha(150), new SKColor(0x1c, 0x0c, 0x14).WithAlpha(120));
        switch (e.Row.Text("kind"))
        {
            case "half": e.Fill("M80 36 H124 V142 H80z", dark); break;
            case "cross": e.Fill("M72 36 H88 V80 H124 V96 H88 V144 H72 V96 H36 V80 H72z", light); break;
            case "bend": e.Fill("M36 52 V80 L100 144 H124 V140z M36 104 V132 L48 144 H74z M68 36 L124 92 V64 L96 36z", dark); break;
            case "cloud":
                // One cloud in each corner, which leaves the middle free for a sign.
                foreach (var (x, y) in new[] { (52f, 54f), (108, 54), (52, 128), (108, 128) }) e.Fill(Cut.Cloud(x, y, 24).ToSvgPathData(), light);
                break;
            case "waves":
                for (var row = 0; row < 4; row++)
                    e.Ink(FormattableString.Invariant($"M38 {112 + row * 11} q10.5 -12 21 0 t21 0 t21 0 t21 0"), light, 4);
                break;
            case "hills": e.Fill("M36 144 V112 L58 82 L74 104 L94 66 L124 114 V144z", dark); break;
            case "sun":
                // Twelve rays, 30 degrees apart, make the full circle around 80, 88, the point
                // where BannerSign puts its sign.
                for (var ray = 0; ray < 12; ray++) e.At(80, 88, ray * 30).Fill("M-5 -40 L0 -56 L5 -40z", light);
                // The arc ends .1 beside its start, because an arc with equal ends is not drawn at
                // all; z closes the gap.
                e.Ink("M80 52 a36 36 0 1 0 .1 0z", light, 5);
                break;
            default:
                // Three columns and, by whole-number division, five rows. As a row has an odd
                // count, i % 2 alternates large and small stars like a chessboard.
                for (var i = 0; i < 15; i++) e.Fill(Signs.Shape("StarFourPoints", 46 + i % 3 * 34, 46 + i / 3 * 23, i % 2 == 0 ? 15 : 9).ToSvgPathData(), light);
                break;
        }
    }

    public static void BannerSign(Easel e)
    {
        using var sign = Signs.Shape(e.Row.Text("sign"), 80, 88, 66);
        (e with { Line = .8f }).Hide(sign, Palette.Gold.Lit(.25f));
    }

    public static void BannerTrim(Easel e)
    {
        var gold = Palette.Gold;
        // Each trim is described once, for the left side, with x measured from the middle line.
        // The second pass mirrors it, so a change always reaches both sides.
        foreach (var isMirrored in new[] { false, true })
        {
            var side = (e with { Line = .7f }).At(80, 0, 0, 1, isMirrored);
            switch (e.Row.Text("kind"))
            {
                case "edge": side.Ink("M-44 36 V140", gold, 3.5f); break;
                case "tassels":
                    // The cord hangs at 80 - 64 = 16 and, mirrored, at 144: under the two gold
                    // ends of the pole in BannerCloth.
                    side.Stroke("M-64 28 V74", Palette.Red, 3);
                    side.Hide("M-70 74 h12 l3 34 h-18z", Palette.Red, Cut.Row(-64, 84, -64, 100, 3, 1.4f));
                    break;
                case "wheat":
                    side.Stroke("M-6 172 C-52 158 -66 110 -56 62", gold.Deep(.2f), 3);
                    // Six leaves from the top down, y 64 to 149, turning from -18 to 32 degrees to
                    // follow the bend of the stalk.
                    for (var leaf = 0; leaf < 6; leaf++) side.At(-56 - MathF.Sin(leaf * .55f) * 7, 64 + leaf * 17, -18 + leaf * 10).Hide("M0 0 C-12 -6 -14 -18 -8 -24 C-1 -18 3 -8 0 0z", gold);
                    break;
                case "clouds":
                    side.Hide(Cut.Cloud(-54, 148, 34), Palette.Silver);
                    side.Hide(Cut.Cloud(-58, 44, 24), Palette.Silver);
                    break;
                case "wings":
                    side.Hide("M-46 96 C-62 92 -76 74 -78 44 C-70 54 -66 58 -62 60 C-64 52 -64 46 -62 38 C-56 56 -50 72 -46 78z", Palette.Bone, Cut.Row(-66, 62, -52, 84, 4, 1.6f));
                    break;
                case "flames":
                    side.Hide("M-34 176 C-66 168 -74 140 -62 112 C-60 122 -56 126 -52 128 C-56 112 -52 98 -44 90 C-46 116 -34 130 -30 146 C-28 156 -30 168 -34 176z", new(0xf0, 0x7a, 0x28), Cut.Row(-54, 142, -42, 162, 3, 2));
                    break;
                case "laurel":
                    // Seven leaves from the bottom up, y 176 to 56. The sine swings them out to
                    // about 60 from the middle and in again, while they turn from -74 to 22
                    // degrees.
                    for (var leaf = 0; leaf < 7; leaf++) side.At(-14 - MathF.Sin(leaf * .42f) * 46, 176 - leaf * 20, -74 + leaf * 16).Hide("M0 0 C-8 -10 -8 -20 0 -30 C8 -20 8 -10 0 0z", Palette.Green.Lit(.2f));
                    break;
                default:
                    // Starts at x = 0, so that the two mirrored halves meet in the middle as one
                    // ribbon.
                    side.Hide("M0 3 C-22 3 -52 11 -76 28 C-72 36 -66 38 -60 38 C-42 27 -18 24 0 24z", new(0x34, 0x42, 0x68), Cut.Row(-60, 29, -8, 13, 7, 1.8f));
                    side.Hide("M-74 30 C-80 26 -80 16 -74 14 C-72 20 -68 22 -64 22z", gold);
                    break;
            }
        }
    }
}
