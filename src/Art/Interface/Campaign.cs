using Sixfold.Art.Descriptions;
using Sixfold.Art.Drawing;

namespace Sixfold.Art.Interface;

/// <summary>What stands on the campaign's maps and in its lists.</summary>
static class Campaign
{
    /// <summary>The frame of a place's guard, on a pin that stands on the road. The harder he is the richer it gets.</summary>
    public static void GuardFrame(Easel e)
    {
        var quality = e.Row.Number("number") switch { 1 => 2, 2 => 3, 3 => 4, 4 => 5, _ => 7 };
        var (size, colour) = (e.Width, QualityFrames.Colour(quality));
        (e with { Line = .7f }).At(e.Width / 2, e.Height - 3).Hide("M0 0 C-6 -12 -20 -18 -26 -30 L26 -30 C20 -18 6 -12 0 0z", colour.Mix(Palette.Gold, .4f).Deep(.2f));
        QualityFrames.HeroBorder(e with { Height = size, Row = e.Row.With("quality", quality.ToString(System.Globalization.CultureInfo.InvariantCulture)) });
    }

    /// <summary>A box of stars: closed, ready to be opened, empty.</summary>
    public static void StarBox(Easel e)
    {
        var state = e.Row.Number("state");
        if (state == 1) e.Glow(200, 200, 198, new(0xff, 0xd0, 0x60, 220));
        if (state < 2)
        {
            Things.Tools.Chest(e);
            if (state == 1)
                foreach (var (x, y, size) in new[] { (70f, 80f, 34f), (330, 60, 44), (352, 250, 30), (52, 268, 26) }) Things.Stones.Spark(e, x, y, size);
            return;
        }

        OpenChest(e);
    }

    /// <summary>The same chest with its lid thrown back.</summary>
    public static void OpenChest(Easel e)
    {
        var suit = Things.Suit.Of(e.Quality);
        var wood = e.Quality == 1 ? new SKColor(0x96, 0x62, 0x38) : suit.Cloth.Deep(.08f);
        e.Hide("M62 126 C56 70 90 22 200 18 C310 22 344 70 338 126z", wood.Deep(.25f), Cut.Along(Cut.Svg("M96 104 C104 66 144 50 200 48 C256 50 296 66 304 104"), 27, 6));
        e.Hide("M56 122 L344 122 L352 216 L48 216z", new(0x2a, 0x12, 0x14));
        if (e.Row.Number("state") != 2) e.Glow(200, 176, 150, new(0xff, 0xd8, 0x80, 230));
        e.Hide("M46 210 L354 210 L344 356 C330 366 70 366 56 356z", wood, Cut.Blossom(112, 286, 26, 6), Cut.Blossom(288, 286, 26, 6));
        foreach (var x in new[] { 84f, 292 }) e.Hide(FormattableString.Invariant($"M{x} 208 L{x + 26} 208 L{x + 26} 360 L{x} 360z"), suit.Metal, Cut.Row(x + 13, 226, x + 13, 342, 5, 5));
        e.Hide("M34 200 L366 200 L362 226 L38 226z", suit.Metal.Lit(.1f), Cut.Row(60, 213, 340, 213, 12, 5));
    }

    /// <summary>A small flag over the next fight.</summary>
    public static void NextFlag(Easel e)
    {
        var flag = (e with { Line = .7f }).At(e.Width * .3f, e.Height - 4, 0, e.Height / 90);
        flag.Stroke("M0 0 L0 -80", Palette.Wood, 5);
        flag.Hide("M2 -80 C18 -86 30 -72 50 -78 L42 -60 L52 -44 C34 -38 20 -52 2 -46z", new(0xd8, 0x34, 0x24), Cut.Blossom(20, -63, 9, 5));
        flag.Rivet(0, -82, 5);
    }
}
