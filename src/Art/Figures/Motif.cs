/*
 * Builds the outline of one ornament around a given centre, chosen by the pattern's name. Some
 * names share a shape and differ nowhere here. The shapes come from ready cutters, from circles
 * and bars put together here, or from small path texts that Placed scales and moves. The caller
 * gets a path of its own to dispose of.
 */
using Sixfold.Art.Drawing;

namespace Sixfold.Art.Figures;

/// <summary>The ornaments of clothes: one motif of the pattern that a description names.</summary>
static class Motif
{
    /// <summary>
    /// Size is roughly the reach from the centre, not the full width, and the shapes keep to it
    /// only loosely. A name outside the list throws, and so does "none", which Hero.Read gives when
    /// the pattern is missing, so that case must be sorted out before the call.
    /// </summary>
    public static SKPath Draw(string pattern, float x, float y, float size) => pattern switch
    {
        "petals" => Cut.Petals(x, y, size, 8),
        "blossom" => Cut.Blossom(x, y, size * 1.1f, 5),
        "cloud" => Cut.Cloud(x, y, size * 1.25f),
        "coins" => Coin(x, y, size),
        "dots" or "stones" => Cut.Petals(x, y, size * .7f, 3),
        "leaves" or "bamboo" => Leaves(x, y, size),
        "flames" or "feathers" => Plume(x, y, size),
        "waves" => Waves(x, y, size),
        "fret" or "papercut" => Knot(x, y, size),
        "eyes" => Eye(x, y, size),
        "web" => Cut.Blossom(x, y, size * 1.1f, 8),
        "trigrams" => Trigram(x, y, size),
        "mountains" or "ink" => Peaks(x, y, size),
        "patches" or "stripes" or "rows" => Cut.Row(x - size, y, x + size, y, 4, size * .16f),
        "scales" => Cut.Petals(x, y, size, 6),
        _ => throw new InvalidDataException($"There is no pattern \"{pattern}\"."),
    };

    static SKPath Coin(float x, float y, float size)
    {
        using var path = new SKPathBuilder();
        path.AddCircle(x, y, size * .85f);
        // Running against the outer circle, this one cuts a hole, and the square, running with the
        // outer circle again, is solid within it. Size 10 gives a ring from 6 to 8.5 and a square
        // 4.8 wide.
        path.AddCircle(x, y, size * .6f, SKPathDirection.CounterClockwise);
        path.AddRect(SKRect.Create(x - size * .24f, y - size * .24f, size * .48f, size * .48f));
        return path.Detach();
    }

    static SKPath Leaves(float x, float y, float size)
    {
        using var path = new SKPathBuilder();
        // The outer angles lie .93 on either side of the middle one, so the fan is even.
        foreach (var angle in (ReadOnlySpan<float>)[-2.5f, -1.57f, -.64f]) Cut.Leaf(path, x, y + size * .6f, angle, size * .25f, size * 1.35f, size * .17f);
        return path.Detach();
    }

    static SKPath Plume(float x, float y, float size) =>
        Placed("M0 10 C-9 4 -8 -4 -3 -7 C-4 -3 -2 -1 0 -2 C-1 -8 3 -11 5 -13 C4 -7 9 -4 8 2 C7 8 3 9 0 10z M1 6 C4 4 4 1 2 -1 C1 2 -2 2 1 6z", x, y, size / 10);

    static SKPath Waves(float x, float y, float size) =>
        Placed("M-16 5 C-16 -5 -4 -7 -3 0 C-3 3 -7 3 -7 1 C-10 -1 -12 2 -11 5z M-4 5 C-4 -8 11 -10 12 -1 C12 3 6 3 6 0 C3 -3 0 1 1 5z M11 5 C11 0 17 -1 18 3 L17 5z", x, y, size / 13);

    static SKPath Knot(float x, float y, float size) =>
        Placed("M0 -11 L4 -7 L0 -3 L-4 -7z M0 3 L4 7 L0 11 L-4 7z M-11 0 L-7 -4 L-3 0 L-7 4z M3 0 L7 -4 L11 0 L7 4z M0 -2 L2 0 L0 2 L-2 0z", x, y, size / 10);

    static SKPath Eye(float x, float y, float size)
    {
        using var path = new SKPathBuilder();
        path.AddPath(Placed("M-12 0 C-6 -9 6 -9 12 0 C6 9 -6 9 -12 0z", x, y, size / 10));
        // The opposite direction opens the white of the eye in the almond; the pupil turns the
        // other way and fills its middle.
        path.AddCircle(x, y, size * .5f, SKPathDirection.CounterClockwise);
        path.AddCircle(x, y, size * .24f);
        return path.Detach();
    }

    static SKPath Trigram(float x, float y, float size)
    {
        using var path = new SKPathBuilder();
        path.AddRect(SKRect.Create(x - size * .8f, y - size * .7f, size * 1.6f, size * .3f));
        // The middle bar is broken by a gap of .24 of the size, nearly the .25 between the bars.
        path.AddRect(SKRect.Create(x - size * .8f, y - size * .15f, size * .68f, size * .3f));
        path.AddRect(SKRect.Create(x + size * .12f, y - size * .15f, size * .68f, size * .3f));
        path.AddRect(SKRect.Create(x - size * .8f, y + size * .4f, size * 1.6f, size * .3f));
        return path.Detach();
    }

    static SKPath Peaks(float x, float y, float size) =>
        Placed("M-16 6 C-11 2 -10 -6 -6 -7 C-3 -6 -2 0 1 0 C3 -4 4 -10 7 -11 C11 -8 11 2 17 6 C12 5 10 0 7 -4 C5 0 3 4 1 4 C-3 3 -4 -1 -6 -2 C-8 1 -10 5 -16 6z", x, y, size / 12);

    static SKPath Placed(string svg, float x, float y, float zoom)
    {
        var path = Cut.Svg(svg);
        // Scales around the drawing's own origin and then moves that origin to (x, y). At zoom 2
        // the point (5, -13) lands at (x + 10, y - 26). The path from Cut.Svg is itself changed.
        path.Transform(new SKMatrix(zoom, 0, x, 0, zoom, y, 0, 0, 1));
        return path;
    }
}
