namespace Sixfold;

/// <summary>A cell of the grid on which heroes stand in a fight.</summary>
[ForScripts]
public sealed class UIFormationDragDropSurface : Component
{
    /// <summary>The card that lies here.</summary>
    public SceneObject? itemRenderer;

    /// <summary>The cell as the server counts it.</summary>
    public int position;

    [Child("Light")] SceneObject mLight;

    /// <summary>Whoever is let go now lands here.</summary>
    internal bool IsLit
    {
        set
        {
            if (mLight.Active == value)
                return;
            mLight.Active = value;
            if (value)
                Grow.Begin(mLight, 0.15f, Vector2.One, new Vector2(0.7f)).Ease = Easing.Out;
        }
    }
}
