/*
 * Paints larger set pieces on an Easel: a furnace, a diamond rock, a school, a throne and a
 * waiting trial. Entries of the Easel's row switch parts on or off, such as fire, light or a
 * finished mark, and Quality decides how rich the rock and the school look. As layers cover one
 * another in call order, shadows and glows come before the solid shapes. Trial draws no object of
 * its own but hands a changed copy of the Easel to Hands.Draw, under a canvas transform that it
 * must undo afterwards.
 */
using Sixfold.Art.Descriptions;
using Sixfold.Art.Drawing;

namespace Sixfold.Art.Things;

/// <summary>Things that are worked at: a furnace, red diamonds in their rock, a school's house, places of a road over water.</summary>
static class Hoards
{
    /// <summary>The orchard's furnace: a bronze vessel over a fire.</summary>
    public static void Furnace(Easel e)
    {
        var bronze = new SKColor(0xb0, 0x7c, 0x44);
        using (var shade = Paint.Soft(SKColors.Black.WithAlpha(130), 10)) e.Canvas.DrawOval(200, 366, 150, 22, shade);
        // The fire is painted before the legs and the belly, so it burns behind them: its tips
        // rise to y 256, while the belly reaches down to 292 and covers them.
        if (e.Row.Has("lit"))
        {
            e.Glow(200, 300, 190, new(0xff, 0x80, 0x30, 190));
            e.Hide("M120 372 C96 340 110 312 126 296 C132 312 142 316 148 318 C146 290 162 274 176 262 C180 284 194 290 200 306 C208 284 226 276 232 256 C248 276 258 296 254 318 C264 314 272 306 276 294 C296 316 302 344 280 372z", new(0xff, 0x90, 0x30));
            e.Fill("M150 372 C140 350 152 332 166 322 C172 340 188 336 196 318 C206 338 222 336 232 322 C250 336 258 352 248 372z", new(0xff, 0xe0, 0x80));
        }

        // One half is drawn twice, the second time mirrored around x 200, so legs and handles stay
        // symmetrical. Local x 64 becomes 264 on one side and 136 on the other.
        foreach (var side in new[] { false, true })
        {
            var half = e.At(200, 0, 0, 1, side);
            half.Hide("M64 250 L104 244 L120 372 L88 376z", bronze.Deep(.15f), Cut.Row(88, 268, 102, 350, 4, 5));
            half.Stroke("M120 120 C176 116 176 190 132 190", bronze.Lit(.1f), 14);
        }

        e.Hide("M58 130 L342 130 C352 210 320 282 262 292 L138 292 C80 282 48 210 58 130z", bronze, Cut.Cloud(118, 214, 44), Cut.Cloud(282, 214, 44));
        e.Hide("M46 104 L354 104 L348 140 L52 140z", bronze.Lit(.2f), Cut.Fret(66, 112, 268, 20));
        e.Hide("M200 158 C230 176 246 196 242 218 C236 244 218 252 200 252 C182 252 164 244 158 218 C154 196 176 182 200 158z", new(0xf0, 0x8a, 0x8a));
        e.Hide("M96 106 C100 60 150 38 200 38 C250 38 300 60 304 106z", bronze.Deep(.1f), Cut.Blossom(200, 78, 24, 7));
        Stones.Ball(e, 200, 30, 19, Palette.Gold);
    }

    /// <summary>Rock with red diamonds in it; light="true" is the light along its edge.</summary>
    public static void DiamondRock(Easel e)
    {
        // The silhouette of rock and diamonds together, used only for the light. It is kept by
        // hand beside the shapes below and shares their lower curve, so a change to the rock must
        // be repeated here.
        const string edge = "M36 330 C20 270 54 236 80 214 C84 150 140 106 196 112 C250 90 320 120 326 184 C368 206 388 270 364 330 C300 372 100 372 36 330z";
        if (e.Row.Has("light"))
        {
            using var shape = Cut.Svg(edge);
            Interface.Games.Shine(e, shape);
            return;
        }

        using (var shade = Paint.Soft(SKColors.Black.WithAlpha(140), 10)) e.Canvas.DrawOval(200, 346, 170, 24, shade);
        // Quality strengthens the glow: 0 gives an alpha of 70, 6 gives 226. The sum fits a byte
        // up to Quality 7, which makes 252.
        e.Glow(200, 200, 180, new(0xff, 0x40, 0x58, (byte)(70 + e.Quality * 26)));
        SKPoint[] places = [new(200, 150), new(116, 214), new(288, 216), new(160, 120), new(250, 128), new(70, 262), new(336, 268)];
        // Quality 0 shows one diamond, and 6 or more shows all seven. Index comes before Reverse,
        // so each keeps its own number for height and colour while the first, in the middle, is
        // painted last and stands in front. They lean outwards with distance: x 336 gives 136 *
        // .24, about 33 degrees. Number 2 has its shoulders at 74 and its tip at 120.
        foreach (var (i, place) in places.Take(1 + e.Quality).Index().Reverse())
            e.At(place.X, place.Y + 40, (place.X - 200) * .24f).Hide(FormattableString.Invariant($"M-26 30 L-28 -{50 + i % 3 * 12} L0 -{92 + i % 3 * 14} L28 -{50 + i % 3 * 12} L26 30z"), new SKColor(0xe8, 0x30, 0x4c).Lit(i % 2 * .18f));
        // Painted after the diamonds to bury their flat feet, so that they seem to grow out of the
        // rock.
        e.Hide("M36 330 C20 270 54 246 84 244 C110 220 140 250 170 236 C200 220 230 250 262 238 C300 226 330 250 352 262 C384 290 376 318 364 330 C300 372 100 372 36 330z", new(0x6c, 0x50, 0x64), Cut.Row(90, 322, 310, 322, 7, 5));
        e.Ink("M100 262 C110 290 90 310 104 338 M228 250 C216 280 240 300 226 346 M316 262 C306 288 324 306 312 336", new SKColor(0x38, 0x24, 0x38).WithAlpha(190), 8);
        Stones.Spark(e, 132, 110, 26);
        Stones.Spark(e, 292, 92, 32);
    }

    /// <summary>A school of the martial arts; its roof tells how good it is.</summary>
    public static void School(Easel e)
    {
        // Quality 0 is raised to 1 before the colour is looked up, so a school without a rank gets
        // the roof of the first one. Further steps follow at 4, in the house itself, and at 6,
        // with a glow behind it.
        var roof = Interface.QualityFrames.Calm(Math.Max(1, e.Quality)).Deep(.3f);
        using (var shade = Paint.Soft(SKColors.Black.WithAlpha(130), 9)) e.Canvas.DrawOval(200, 352, 160, 22, shade);
        if (e.Quality >= 6) e.Glow(200, 190, 190, roof.Lit(.5f).WithAlpha(140));
        Scenes.Town.House(e, 200, 344, 230, 250, e.Quality >= 4 ? 2 : 1, roof);
        e.Hide("M150 240 h100 v56 h-100z", new(0x3a, 0x18, 0x20));
        e.Ink("M156 246 h88 v44 h-88z", Palette.Gold, 4);
        using var word = Lettering.Shape(e.Row.Text("text", "武"), 200, 268, 44, "brush");
        using var gold = Paint.Fill(Palette.PaleGold);
        e.Canvas.DrawPath(word, gold);
        foreach (var x in new[] { 62f, 338 }) Scenes.Nature.Lantern(e, x, 236, 1.1f);
    }

    /// <summary>The leader's chair alone.</summary>
    public static void LeaderThrone(Easel e) => Scenes.Venues.Throne(e, 200, 364, 1.04f);

    /// <summary>Something that waits on a stone in the water. thing: the method that draws it; won: it is over.</summary>
    public static void Trial(Easel e)
    {
        // The shadow stays outside the saved transform below, so it lies still on the stone while
        // the thing hops.
        using (var shade = Paint.Soft(new SKColor(0x08, 0x10, 0x28).WithAlpha(170), 9)) e.Canvas.DrawOval(200, 356, 120, 22, shade);
        if (!e.Row.Has("dim") && !e.Row.Has("won")) e.Glow(200, 200, 195, e.Tone("light", "#ffd080").WithAlpha(150));
        e.Canvas.Save();
        // One that moves hops twice, and then waits.
        var hop = MathF.Sin(MathF.Min(e.Moment / .6f, 1) * MathF.Tau);
        // The sine runs through one full turn while Moment goes from 0 to .6, then stays at zero.
        // Its sign tilts the thing 5 degrees one way and then the other, around a point near its
        // foot; its absolute value lifts it by up to 26 both times, at Moment .15 and .45.
        e.Canvas.RotateDegrees(5 * hop, 200, 350);
        e.Canvas.Translate(40, 16 - 26 * MathF.Abs(hop));
        // At .8 the thing is 320 wide, and the 40 moved above centres it again.
        e.Canvas.Scale(.8f);
        // Only Kind is replaced in the copy, so the thing still sees the other entries of this
        // row, and e itself is unchanged for the check of "won" below.
        Hands.Draw(e with { Row = e.Row with { Kind = e.Row.Text("thing") } });
        e.Canvas.Restore();
        if (!e.Row.Has("won")) return;
        e.Canvas.Save();
        e.Canvas.Translate(216, 216);
        e.Canvas.Scale(4);
        // The tick is drawn on a 40 by 40 easel enlarged four times, so it fills 160 units from
        // (216, 216), the lower right corner.
        Interface.Buttons.Tick(new Easel(e.Canvas, e.Row, 40, 40));
        e.Canvas.Restore();
    }
}
