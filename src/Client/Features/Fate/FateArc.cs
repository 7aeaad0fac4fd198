namespace Sixfold;

/// <summary>The seven places of the wheel, of which the fourth is its middle and the outer two lie beyond the picture's edges.</summary>
static class FateArc
{
    public const int Middle = 3;
    public const int Last = 6;

    static readonly (Vector2 Position, float Size, float Scale)[] places =
    [
        (new(-400, -80), 80, 0.5f), (new(-261, -36), 80, 0.5f), (new(-156, 30), 110, 0.7f), (new(4, 60), 130, 1),
        (new(156, 30), 110, 0.7f), (new(261, -36), 80, 0.5f), (new(400, -120), 80, 0.5f),
    ];

    /// <summary>Nothing and nowhere for other numbers.</summary>
    public static (Vector2 Position, float Size, float Scale) At(int place) => place is >= 0 and <= Last ? places[place] : default;
}
