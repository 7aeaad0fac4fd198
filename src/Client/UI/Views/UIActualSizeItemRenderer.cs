namespace Sixfold;

/// <summary>A cell that tells its own size once it has drawn itself.</summary>
[ForScripts]
public class UIActualSizeItemRenderer : UIItemRenderer
{
    protected int mActualWidth;
    protected int mActualHeight;

    public int ActualWidth
    {
        get => mActualWidth;
        set => mActualWidth = value;
    }

    public int ActualHeight
    {
        get => mActualHeight;
        set => mActualHeight = value;
    }
}
