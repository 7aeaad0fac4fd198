namespace Sixfold.Engine;

/// <summary>Curves for an object tree, loaded from the bundles.</summary>
public sealed class Clip
{
    public string Name { get; init; } = "";

    public float Length { get; init; }

    public Repeat Repeat { get; set; }
}
