namespace Sixfold;

/// <summary>Places a point on a side or corner of a box; the Only sides keep the other coordinate.</summary>
static class Sides
{
    /// <param name="side">0 to 12 in the order that all anchors share; any other keeps both.</param>
    public static Vector2 Place(int side, Area box, Vector2 present) => side switch
    {
        0 => box.Low,
        1 => new Vector2(box.Low.X, box.Centre.Y),
        2 => new Vector2(box.Low.X, box.High.Y),
        3 => new Vector2(box.Centre.X, box.High.Y),
        4 => box.High,
        5 => new Vector2(box.High.X, box.Centre.Y),
        6 => new Vector2(box.High.X, box.Low.Y),
        7 => new Vector2(box.Centre.X, box.Low.Y),
        8 => box.Centre,
        9 => present with { Y = box.High.Y },
        10 => present with { Y = box.Low.Y },
        11 => present with { X = box.Low.X },
        12 => present with { X = box.High.X },
        _ => present,
    };
}
