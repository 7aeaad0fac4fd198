namespace Sixfold.Engine;

/// <summary>
/// One pointer and the keyboard. The window, or a test, feeds events; they are handed out at the beginning of a tick.
/// Positions are units of the picture, 640 × 1138, origin at the bottom left.
/// </summary>
public sealed class InputSystem(Stage stage)
{
    internal Stage Stage => stage;

    /// <summary>The button went down in this tick.</summary>
    public bool WentDown { get; private set; }

    public bool IsDown { get; private set; }

    /// <summary>The last position in world space.</summary>
    public Vector2 World { get; private set; }

    /// <summary>The input with the focus.</summary>
    public Input? Focus { get; set; }

    /// <summary>Escape, while no input has the focus.</summary>
    public Handlers<Stage> BackPressed { get; } = new();

    public void MoveTo(Vector2 point)
    {
    }

    public void Press()
    {
    }

    public void Release()
    {
    }

    public void Wheel(float notches)
    {
    }

    public void Type(string text)
    {
    }

    /// <summary>The object that a touch at this world point hits: highest panel, then widget depth, then the later one in the tree.</summary>
    public SceneObject? TargetAt(Vector2 world) => null;

    internal void Dispatch()
    {
    }
}
