namespace Sixfold.Engine;

/// <summary>Hands drags and the wheel on to a scroll view: the one named, else the nearest above.</summary>
public sealed class DragForwarder : Component
{
    public ScrollView? To;
}
