/*
 * Paints a round table in layers: two discs, a gold ring on the edge of each, then either two
 * arrows or six rivets. WorkRing picks the variant and derives every measure from the easel's
 * width, while Disc, Clouds and Arrow do the shapes. The cloud path passes from Clouds through
 * WorkRing to Disc, which disposes it.
 */
using Sixfold.Art.Descriptions;
using Sixfold.Art.Drawing;

namespace Sixfold.Art.Interface;

/// <summary>The workshop's round tables, on which things become something else.</summary>
static class WorkRings
{
    /// <summary>A dark disc with clouds cut into its rim; exchange="true": two arrows lead around it.</summary>
    public static void WorkRing(Easel e)
    {
        var (centre, radius) = (e.Centre, e.Width * .46f);
        e.Glow(centre.X, centre.Y, e.Width * .5f, new(0xff, 0xb0, 0x50, 120));
        Disc(e, centre, radius, new(0x2c, 0x32, 0x56), e.Row.Has("exchange") ? null : Clouds(centre, radius * .8f, radius * .085f));
        Disc(e, centre, radius * .6f, new(0x1c, 0x20, 0x3c), null);
        Buttons.Ring(e.Canvas, centre, radius, e.Width * .02f, Palette.Gold);
        Buttons.Ring(e.Canvas, centre, radius * .6f, e.Width * .014f, Palette.OldGold.Lit(.3f));
        if (e.Row.Has("exchange"))
        {
            // The arrow is drawn at a distance of 70, so this scale brings it to .78 of the
            // radius: at width 100 the radius is 46 and the scale .51. The second is the same
            // arrow turned by 180 degrees.
            Arrow(e.At(centre.X, centre.Y, 0, radius * .78f / 70));
            Arrow(e.At(centre.X, centre.Y, 180, radius * .78f / 70));
            return;
        }

        for (var i = 0; i < 6; i++)
        {
            var (sin, cos) = MathF.SinCos(i * MathF.Tau / 6);
            e.Rivet(centre.X + cos * radius * .8f, centre.Y + sin * radius * .8f, e.Width * .014f);
        }
    }

    /// <summary>
    /// Takes ownership of the cuts, so a caller must not use them afterwards; null leaves the disc
    /// whole.
    /// </summary>
    static void Disc(Easel e, SKPoint centre, float radius, SKColor tone, SKPath? cuts)
    {
        using var outline = new SKPathBuilder();
        outline.AddCircle(centre.X, centre.Y, radius);
        using var disc = outline.Detach();
        Hide.Draw(e.Canvas, disc, tone, cuts, .9f);
        cuts?.Dispose();
    }

    static SKPath Clouds(SKPoint centre, float distance, float size)
    {
        using var clouds = new SKPathBuilder();
        for (var i = 0; i < 6; i++)
        {
            // The half step puts clouds at 30, 90, 150 degrees and so on, between the rivets at 0,
            // 60, 120.
            var (sin, cos) = MathF.SinCos((i + .5f) * MathF.Tau / 6);
            using var cloud = Cut.Cloud(centre.X + cos * distance, centre.Y + sin * distance, size);
            clouds.AddPath(cloud);
        }

        return clouds.Detach();
    }

    /// <summary>Half the way around, at a distance of 70.</summary>
    static void Arrow(Easel e) =>
        e.Hide("M-74 -20 A77 77 0 0 1 61.5 -46 L69.5 -52 L68 -17 L42 -32 L50 -38 A63 63 0 0 0 -61 -16z", Palette.Gold.Deep(.15f));
}
