namespace Sixfold;

/// <summary>Puts its object once on a side or corner of the screen, in a module that hangs from the middle of its top edge.</summary>
[ForScripts]
public class UIModuleAnchor : Component
{
    public enum Side
    {
        BottomLeft,
        Left,
        TopLeft,
        Top,
        TopRight,
        Right,
        BottomRight,
        Bottom,
        Center,
        OnlyTop,
        OnlyBottom,
        OnlyLeft,
        OnlyRight,
    }

    public Side side = Side.Top;
    public Vector2 offset;

    protected override void OnStart()
    {
        Reposition();
        Enabled = false;
    }

    public void Reposition()
    {
        var box = new Area(new Vector2(0, -Config.RealHeight / 2), new Vector2(Config.RealWidth, Config.RealHeight));
        Object.Position = Sides.Place((int)side, box, Object.Position) + offset;
    }
}
