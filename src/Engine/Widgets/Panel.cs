namespace Sixfold.Engine;

/// <summary>
/// Collects the widgets below it, down to the next panel. Panels are drawn and touched by depth, then order, then place in the tree.
/// </summary>
public sealed class Panel : Component, IFading
{
    /// <summary>Absolute: it does not follow a panel around it.</summary>
    public int Depth { get; set; }

    public int Order { get; set; }

    public float Alpha { get; set; } = 1;

    /// <summary>The root of a screen or popup; toggle groups end here.</summary>
    public bool IsRoot { get; set; }

    /// <summary>The window in the panel's own space, before the offset; none clips nothing.</summary>
    public Area? Clip { get; set; }

    public Vector2 ClipOffset { get; set; }

    /// <summary>Hears every move of the panel or its window.</summary>
    public Action<Panel>? Moved { get; set; }

    /// <summary>Corners of the window in world space: bottom left, top left, top right, bottom right.</summary>
    public Vector2[] WorldCorners => new Vector2[4];
}
