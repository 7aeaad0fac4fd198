namespace Sixfold.Engine;

/// <summary>A bar filled to a share of 0 to 1 from the left, drawn by its child "Fill", whose first size is the full one.</summary>
[ForScripts]
public sealed class Bar : Component
{
    [Copied] float value;
    [Copied] Vector2 full;
    [Copied] float left;

    /// <summary>Clamped; not a number is 0.</summary>
    public float Value
    {
        get => value;
        set
        {
            this.value = float.IsNaN(value) ? 0 : Math.Clamp(value, 0, 1);
            Show();
        }
    }

    protected internal override void OnCreated() => Show();

    void Show()
    {
        if (!IsCreated || IsDestroyed || Object.Find<Widget>("Fill") is not { } fill)
            return;
        if (full == Vector2.Zero)
            (full, left) = (fill.Size, fill.Object.Position.X + fill.Area.Low.X);
        fill.Size = full with { X = full.X * value };
        fill.Object.Position = fill.Object.Position with { X = left - fill.Area.Low.X };
    }
}
