namespace Sixfold;

/// <summary>On a side of everything its parent shows.</summary>
[ForScripts]
public class UIBoundAnchor : SideAnchor
{
    protected override Area Box => Object.Parent is { } parent ? Widget.Measure(parent, parent) : default;
}
