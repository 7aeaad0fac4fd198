namespace Sixfold.Engine;

/// <summary>Hands drags and the wheel on to a scroll view: the one named, else the nearest above.</summary>
public sealed class DragForwarder : Component, ITouched
{
    public ScrollView? To;

    internal ScrollView? View => Enabled ? To.Live() ?? Object.GetAbove<ScrollView>() : null;

    bool ITouched.TakesDrags => View is not null;

    void ITouched.OnTouch(Touch touch) => View?.Take(touch);
}
