/*
 * Builds the ornaments that are cut into hide, as vector paths in the coordinates of the picture.
 * Most methods collect circles, rectangles or curves in an SKPathBuilder and detach the result as
 * one path, so only the builder is disposed here and the path belongs to the caller. Such a path
 * can go to Hide.Draw or Hide.Pierce, which clip it to the piece, so a pattern may reach beyond
 * the edge.
 */
namespace Sixfold.Art.Drawing;

/// <summary>Patterns to pierce hide with.</summary>
static class Cut
{
    /// <summary>
    /// Keeps the units of the path data; Signs.Shape and Cloud scale and move the result in place
    /// afterwards.
    /// </summary>
    public static SKPath Svg(string path) => SKPath.ParseSvgPathData(path);

    /// <summary>A round flower: petals around an eye.</summary>
    public static SKPath Petals(float x, float y, float radius, int count)
    {
        using var path = new SKPathBuilder();
        for (var i = 0; i < count; i++)
        {
            // Petals shrink as their number grows: five have a radius of 1.9 / 6.6 = .29 of the
            // whole, so they end at about .72 + .29 = 1.01 radius.
            var (sin, cos) = MathF.SinCos(i * MathF.Tau / count);
            path.AddCircle(x + cos * radius * .72f, y + sin * radius * .72f, radius * 1.9f / (count + 1.6f));
        }

        path.AddCircle(x, y, radius * .26f);
        return path.Detach();
    }

    /// <summary>A flower of pointed leaves, as cut with a curved knife.</summary>
    public static SKPath Blossom(float x, float y, float radius, int count)
    {
        using var path = new SKPathBuilder();
        for (var i = 0; i < count; i++)
        {
            // The quarter turn back makes the first leaf point upwards, as y grows downwards.
            var angle = i * MathF.Tau / count - MathF.PI / 2;
            Leaf(path, x, y, angle, radius * .3f, radius, radius * 1.5f / count);
        }

        path.AddCircle(x, y, radius * .17f);
        return path.Detach();
    }

    /// <summary>
    /// Spreads round holes evenly from the first point to the last, both included.
    /// </summary>
    public static SKPath Row(float x0, float y0, float x1, float y1, int count, float radius)
    {
        using var path = new SKPathBuilder();
        for (var i = 0; i < count; i++)
        {
            // A single hole sits in the middle; without this case its share would be 0 / 0.
            var share = count == 1 ? .5f : i / (count - 1f);
            path.AddCircle(x0 + (x1 - x0) * share, y0 + (y1 - y0) * share, radius);
        }

        return path.Detach();
    }

    /// <summary>Holes along a line of any form, evenly spaced, small where it begins and ends.</summary>
    public static SKPath Along(SKPath line, float spacing, float radius, float inset = 0)
    {
        using var path = new SKPathBuilder();
        using var measure = new SKPathMeasure(line);
        // Rounding down widens the gaps to fill the line: length 100, inset 5 and spacing 20 give
        // 4 gaps of 22.5, so 5 holes. A line shorter than the spacing still gets two.
        var count = Math.Max(1, (int)((measure.Length - inset * 2) / spacing));
        for (var i = 0; i <= count; i++)
        {
            var at = measure.GetPosition(inset + (measure.Length - inset * 2) * i / count);
            path.AddCircle(at.X, at.Y, radius);
        }

        return path.Detach();
    }

    /// <summary>Rows of overlapping half-moons over an area: fish scales or armour.</summary>
    public static SKPath Scales(SKRect area, float size)
    {
        using var path = new SKPathBuilder();
        var odd = false;
        // Size is the step of both loops and must be above 0. Odd rows start half a scale further
        // left, which staggers them and still covers the left edge.
        for (var y = area.Top; y < area.Bottom + size; y += size * .78f, odd = !odd)
            for (var x = area.Left - (odd ? size / 2 : 0); x < area.Right + size; x += size)
            {
                path.MoveTo(x + size * .08f, y);
                path.QuadTo(x + size * .5f, y + size * 1.16f, x + size * .92f, y);
                path.QuadTo(x + size * .5f, y + size * .76f, x + size * .08f, y);
                path.Close();
            }

        return path.Detach();
    }

    /// <summary>A curled cloud some 2 * size wide.</summary>
    public static SKPath Cloud(float x, float y, float size)
    {
        var path = Svg("M-20 4 C-16 -4 -9 -5 -5 -1 C-6 -10 6 -13 8 -4 C13 -8 19 -4 18 1 C22 1 24 4 22 5 C18 3 15 4 13 5 C14 1 10 -1 8 2 C7 -7 -1 -6 -1 1 C-1 5 3 5 3 2 C5 7 -3 9 -5 3 C-9 0 -14 1 -20 4z");
        // The drawing spans about 20 units to the left of its origin, so size 40 doubles it and
        // puts its left tip at x - 40.
        path.Transform(new SKMatrix(size / 20, 0, x, 0, size / 20, y, 0, 0, 1));
        return path;
    }

    /// <summary>The square meander of borders.</summary>
    public static SKPath Fret(float x, float y, float width, float size)
    {
        using var path = new SKPathBuilder();
        // Only whole hooks fit, and each is stretched to fill the width: 100 at size 30 gives 3
        // hooks, each 33.3 wide.
        var count = Math.Max(1, (int)(width / size));
        var step = width / count;
        var bar = size * .13f;
        for (var i = 0; i < count; i++)
        {
            var left = x + i * step + step * .1f;
            path.AddRect(SKRect.Create(left, y, bar, size));
            path.AddRect(SKRect.Create(left + bar, y, step * .62f, bar));
            path.AddRect(SKRect.Create(left + step * .62f, y + bar, bar, size * .56f));
            path.AddRect(SKRect.Create(left + step * .32f, y + size * .56f, step * .3f, bar));
        }

        return path.Detach();
    }

    /// <summary>A pointed leaf on the ray from (x, y): from the near to the far distance, at its widest half wide.</summary>
    public static void Leaf(SKPathBuilder path, float x, float y, float angle, float near, float far, float half)
    {
        var (sin, cos) = MathF.SinCos(angle);
        SKPoint At(float along, float across) => new(x + cos * along - sin * across, y + sin * along + cos * across);
        // A quadratic curve goes only half way to its control point, so with half = 10 the control
        // lies 17 off the axis and the edge swells to 8.5.
        var middle = near + (far - near) * .55f;
        path.MoveTo(At(near, 0));
        path.QuadTo(At(middle, half * 1.7f), At(far, 0));
        path.QuadTo(At(middle, -half * 1.7f), At(near, 0));
        path.Close();
    }

    /// <summary>
    /// Gathers the contours of several patterns in one path, to be pierced in one go; the parts
    /// remain the caller's to dispose.
    /// </summary>
    public static SKPath Join(params ReadOnlySpan<SKPath> parts)
    {
        using var path = new SKPathBuilder();
        foreach (var part in parts) path.AddPath(part);
        return path.Detach();
    }
}
