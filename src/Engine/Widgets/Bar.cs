namespace Sixfold.Engine;

/// <summary>A bar filled to a share of 0 to 1, drawn by its child "Fill".</summary>
public sealed class Bar : Component
{
    [Copied] float value;

    /// <summary>Clamped; not a number is 0.</summary>
    public float Value
    {
        get => value;
        set => this.value = float.IsNaN(value) ? 0 : Math.Clamp(value, 0, 1);
    }
}
