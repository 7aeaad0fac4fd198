namespace Sixfold.Engine;

/// <summary>Hands drags and the wheel on to a scroll view: the one named, else the nearest above.</summary>
public sealed class DragForwarder : Component, ITouched
{
    public ScrollView? To;

    internal ScrollView? View => Enabled ? To.Live() ?? Object.GetAbove<ScrollView>() : null;

    bool ITouched.TakesDrags => View is not null;

    void ITouched.OnTouch(Touch touch)
    {
        if (View is not { } view)
            return;
        switch (touch.Kind)
        {
            case TouchKind.Pressed:
                view.Press(true);
                break;
            case TouchKind.Released or TouchKind.DragEnded:
                view.Press(false);
                break;
            case TouchKind.Dragged:
                view.Drag(touch.Moved);
                break;
            case TouchKind.Wheel:
                view.Wheel(touch.Moved.Y);
                break;
        }
    }
}
