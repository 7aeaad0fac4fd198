using SkiaSharp;

namespace Sixfold.Engine;

/// <summary>
/// Units of the picture with y down and the origin at the top left, as the canvas wants them.
/// World space is 2 units high with its origin in the middle.
/// </summary>
static class PictureSpace
{
    const float unit = Screen.Height / 2f;
    const float middle = Screen.Width / 2f;

    public static readonly SKRect Whole = new(0, 0, Screen.Width, Screen.Height);

    /// <summary>From an object's space, turned upside down, to the picture.</summary>
    public static Matrix3x2 Of(SceneObject place)
    {
        var world = place.ToWorld;
        return new Matrix3x2(
            world.M11 * unit,
            -world.M12 * unit,
            -world.M21 * unit,
            world.M22 * unit,
            middle + world.M31 * unit,
            unit - world.M32 * unit);
    }

    /// <summary>A point with its origin at the bottom left, as the pointer's come, in world space.</summary>
    public static Vector2 ToWorld(Vector2 point) => (point - new Vector2(middle, unit)) / unit;

    public static Vector2 ToUnits(Vector2 world) => world * unit + new Vector2(middle, unit);

    public static SKPoint FromWorld(Vector2 world) => new(middle + world.X * unit, unit - world.Y * unit);

    /// <summary>A way across the picture, y up, in an object's space; none is world space.</summary>
    public static Vector2 Way(Vector2 units, SceneObject? place)
    {
        var way = units / unit;
        return place is not null && Matrix3x2.Invert(place.ToWorld, out var inverse) ? Vector2.TransformNormal(way, inverse) : way;
    }

    /// <summary>An area of an object's space with y down.</summary>
    public static SKRect UpsideDown(Area area)
    {
        var (low, high) = (area.Low, area.High);
        return new SKRect(low.X, -high.Y, high.X, -low.Y);
    }

    /// <summary>The upright box around an area of an object's space.</summary>
    public static SKRect BoxOf(Area area, in Matrix3x2 toPicture) => BoxOf(UpsideDown(area), toPicture);

    /// <summary>The same with the area's y down.</summary>
    public static SKRect BoxOf(in SKRect area, in Matrix3x2 toPicture)
    {
        var centre = Vector2.Transform(new Vector2(area.MidX, area.MidY), toPicture);
        var half = new Vector2(area.Width, area.Height) / 2;
        var reach = new Vector2(
            MathF.Abs(toPicture.M11) * half.X + MathF.Abs(toPicture.M21) * half.Y,
            MathF.Abs(toPicture.M12) * half.X + MathF.Abs(toPicture.M22) * half.Y);
        return new SKRect(centre.X - reach.X, centre.Y - reach.Y, centre.X + reach.X, centre.Y + reach.Y);
    }
}
