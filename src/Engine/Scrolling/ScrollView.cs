namespace Sixfold.Engine;

/// <summary>
/// Scrolls the content of its clipping panel: the panel moves, its clip offset moves against it, so the window stands still.
/// </summary>
public class ScrollView : Component
{
    /// <summary>Scrolls sideways; else up and down.</summary>
    public bool IsAcross { get; set; }

    /// <summary>Released after a move.</summary>
    public Handlers<ScrollView> DragEnded { get; } = new();

    public Panel Panel => Object.Get<Panel>()!;

    /// <summary>The content's box in the panel's space; measured once and kept until <see cref="MeasureAgain"/>. Lists replace it.</summary>
    public virtual Area Bounds => default;

    public void MeasureAgain()
    {
    }

    /// <summary>Brings the content's start edge to the window's start edge.</summary>
    public void Reset()
    {
    }

    public void ScrollBy(Vector2 units)
    {
    }

    /// <summary>Eases back when the content was drawn past its bounds; true when there was something to do.</summary>
    public bool EaseBack(bool instant = false) => false;

    public void Press(bool down)
    {
    }

    public void Drag(Vector2 units)
    {
    }

    public void Wheel(float notches)
    {
    }
}
