namespace Sixfold;

/// <summary>Where the parts of a treasure lie around its picture.</summary>
static class FragmentPlaces
{
    static readonly Vector2[][] places =
    [
        [new(0, 145), new(-140, -75), new(140, -75)],
        [new(0, 145), new(-160, 15), new(160, 15), new(0, -120)],
        [new(0, 145), new(-135, 40), new(-100, -100), new(100, -100), new(135, 40)],
        [new(0, 145), new(-150, 83), new(-150, -57), new(0, -120), new(150, -57), new(150, 83)],
    ];

    /// <summary>None for other numbers than 3 to 6.</summary>
    public static Vector2[] Of(int count) => places.ElementAtOrDefault(count - places[0].Length) ?? [];
}
