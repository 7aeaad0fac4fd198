namespace Sixfold;

/// <summary>Stacks cells that tell their own sizes.</summary>
[ForScripts]
public class UIRenderLayoutBox : UILayoutBox
{
    protected override Vector2? SizeOf(SceneObject child) =>
        child.Get<UIActualSizeItemRenderer>() is { } cell ? new Vector2(cell.ActualWidth, cell.ActualHeight) : null;
}
