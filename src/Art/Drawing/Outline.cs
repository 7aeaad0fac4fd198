namespace Sixfold.Art.Drawing;

/// <summary>Outlines of points whose edges may bulge, the quickest way to draw cloth and hide.</summary>
static class Outline
{
    /// <summary>A closed outline. The third number bends the edge that leads to the point: positive to its left, in units of length.</summary>
    public static SKPath Closed(params ReadOnlySpan<(float X, float Y, float Bulge)> points)
    {
        using var path = new SKPathBuilder();
        path.MoveTo(points[0].X, points[0].Y);
        for (var i = 1; i <= points.Length; i++) Edge(path, points[i - 1], points[i % points.Length]);
        path.Close();
        return path.Detach();
    }

    /// <summary>An open line, made the same way; the bulge of its first point says nothing.</summary>
    public static SKPath Line(params ReadOnlySpan<(float X, float Y, float Bulge)> points)
    {
        using var path = new SKPathBuilder();
        path.MoveTo(points[0].X, points[0].Y);
        for (var i = 1; i < points.Length; i++) Edge(path, points[i - 1], points[i]);
        return path.Detach();
    }

    /// <summary>A limb between two joints, round at both ends, swelling at a share of its length as muscles do.</summary>
    /// <param name="left">How far it swells on the left side of a limb that hangs down.</param>
    public static SKPath Limb(SKPoint from, SKPoint to, float startHalf, float endHalf, float left = 3, float right = 3, float at = .5f)
    {
        var along = to - from;
        var length = MathF.Max(1, along.Length);
        var (x, y) = (along.X / length, along.Y / length);
        SKPoint At(float forward, float aside) => new(from.X + x * forward - y * aside, from.Y + y * forward + x * aside);
        var (middle, half) = (length * at, startHalf + (endHalf - startHalf) * at);
        using var path = new SKPathBuilder();
        path.MoveTo(At(0, startHalf));
        path.CubicTo(At(-startHalf * 1.3f, startHalf), At(-startHalf * 1.3f, -startHalf), At(0, -startHalf));
        path.QuadTo(At(middle, -half - right), At(length, -endHalf));
        path.CubicTo(At(length + endHalf * 1.3f, -endHalf), At(length + endHalf * 1.3f, endHalf), At(length, endHalf));
        path.QuadTo(At(middle, half + left), At(0, startHalf));
        path.Close();
        return path.Detach();
    }

    static void Edge(SKPathBuilder path, (float X, float Y, float Bulge) from, (float X, float Y, float Bulge) to)
    {
        if (to.Bulge == 0)
        {
            path.LineTo(to.X, to.Y);
            return;
        }

        var (x, y) = (to.X - from.X, to.Y - from.Y);
        var length = MathF.Max(1, MathF.Sqrt(x * x + y * y));
        path.QuadTo((from.X + to.X) / 2 + y / length * to.Bulge * 2, (from.Y + to.Y) / 2 - x / length * to.Bulge * 2, to.X, to.Y);
    }
}
