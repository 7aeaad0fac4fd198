namespace Sixfold.Engine;

/// <summary>After a drag, and when the list first appears, springs to the child nearest the window's middle.</summary>
public sealed class CentreOnChild : Component
{
    public float Strength { get; set; } = 8;

    /// <summary>The child in the middle, as soon as it is picked.</summary>
    public SceneObject? Centred { get; private set; }

    /// <summary>Hears the child that was picked.</summary>
    public Action<SceneObject>? Picked { get; set; }

    /// <summary>Hears that it has arrived.</summary>
    public Action? Finished { get; set; }

    public void CentreAgain()
    {
    }

    public void CentreOn(SceneObject child) => Centred = child;
}
