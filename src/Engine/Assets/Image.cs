namespace Sixfold.Engine;

/// <summary>One picture from the bundles.</summary>
public sealed class Image
{
    public string Name { get; init; } = "";

    public Vector2 Size { get; init; }
}
