namespace Sixfold.Engine;

/// <summary>Few cells for an endless row.</summary>
public sealed class WrapList : Component
{
    public float Cell { get; set; } = 100;

    /// <summary>Hears a cell, its own index and the real index, which may be negative.</summary>
    public Action<SceneObject, int, int>? Placed { get; set; }

    public void Place()
    {
    }
}
