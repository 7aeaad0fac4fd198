/*
 * Holds a rectangle as centre and size and works out its corners when asked: centre (0, 0) with
 * size (4, 2) reaches from (-2, -1) to (2, 1).
 */
namespace Sixfold.Engine;

/// <summary>A rectangle by centre and size, y up.</summary>
[ForScripts]
public readonly record struct Area(Vector2 Centre, Vector2 Size)
{
    public Vector2 Low => Centre - Size / 2;

    public Vector2 High => Centre + Size / 2;

    public static Area Between(Vector2 low, Vector2 high) => new((low + high) / 2, high - low);

    /// <summary>
    /// Edges count as inside; a negative size contains no point.
    /// </summary>
    public bool Contains(Vector2 point) => point.X >= Low.X && point.X <= High.X && point.Y >= Low.Y && point.Y <= High.Y;
}
