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

    /// <summary>A limb between two joints, round at both ends.</summary>
    public static SKPath Limb(SKPoint from, SKPoint to, float startHalf, float endHalf, float bulge = 3)
    {
        var along = to - from;
        var length = MathF.Max(1, along.Length);
        var (x, y) = (along.X / length, along.Y / length);
        using var path = new SKPathBuilder();
        path.MoveTo(from.X - y * startHalf, from.Y + x * startHalf);
        path.CubicTo(from.X - y * startHalf - x * startHalf * 1.3f, from.Y + x * startHalf - y * startHalf * 1.3f,
            from.X + y * startHalf - x * startHalf * 1.3f, from.Y - x * startHalf - y * startHalf * 1.3f, from.X + y * startHalf, from.Y - x * startHalf);
        var (middleX, middleY, half) = ((from.X + to.X) / 2, (from.Y + to.Y) / 2, (startHalf + endHalf) / 2 + bulge);
        path.QuadTo(middleX + y * half, middleY - x * half, to.X + y * endHalf, to.Y - x * endHalf);
        path.CubicTo(to.X + y * endHalf + x * endHalf * 1.3f, to.Y - x * endHalf + y * endHalf * 1.3f,
            to.X - y * endHalf + x * endHalf * 1.3f, to.Y + x * endHalf + y * endHalf * 1.3f, to.X - y * endHalf, to.Y + x * endHalf);
        path.QuadTo(middleX - y * half, middleY + x * half, from.X - y * startHalf, from.Y + x * startHalf);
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
