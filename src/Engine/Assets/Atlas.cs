namespace Sixfold.Engine;

/// <summary>The pictures of one folder.</summary>
public sealed class Atlas
{
    public string Name { get; init; } = "";

    /// <summary>In text order.</summary>
    public IReadOnlyList<string> Pictures { get; init; } = [];

    /// <summary>Natural size of a picture; zero for an unknown one.</summary>
    public Vector2 SizeOf(string picture) => Vector2.Zero;
}
