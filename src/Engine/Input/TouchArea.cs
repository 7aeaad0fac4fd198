namespace Sixfold.Engine;

/// <summary>
/// A rectangle that can be touched, apart from what is drawn. Works while nothing is drawn; not when inactive, scaled to 0 or outside a clip window.
/// </summary>
public sealed class TouchArea : Component
{
    /// <summary>Zero follows the widget of its object.</summary>
    public Vector2 Size;
    public Vector2 Centre;
}
