namespace Sixfold;

/// <summary>On a side of the screen, in a module that hangs from the middle of its top edge.</summary>
[ForScripts]
public class UIModuleAnchor : SideAnchor
{
    protected override Area Box => new(new Vector2(0, -Config.RealHeight / 2), new Vector2(Config.RealWidth, Config.RealHeight));
}
