namespace Sixfold;

/// <summary>On a side of the screen, in a popup that is centred on it.</summary>
[ForScripts]
public class UIPopupAnchor : SideAnchor
{
    protected override Area Box => new(Vector2.Zero, new Vector2(Config.RealWidth, Config.RealHeight));
}
