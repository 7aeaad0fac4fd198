namespace Sixfold;

/// <summary>Forwards touches on its object to a scroll view: the one set, else the nearest above.</summary>
[ForScripts]
public class UIHomeDragScrollView : Component, ITouched
{
    public ScrollView? scrollView;

    /// <summary>Older templates set this one.</summary>
    public ScrollView? draggablePanel;

    bool mAutoFind;

    bool ITouched.TakesDrags => Enabled && scrollView != null;

    protected override void OnShown()
    {
        scrollView ??= draggablePanel;
        draggablePanel = null;
        FindScrollView();
    }

    void ITouched.OnTouch(Touch touch)
    {
        if (!IsWorking || scrollView == null)
            return;
        scrollView!.Take(touch);
        if (touch.Kind == TouchKind.Released)
            FindScrollView();
    }

    /// <summary>One that was found, not set, is looked for again, since the object may have moved.</summary>
    void FindScrollView()
    {
        if (scrollView != null && !mAutoFind)
            return;
        scrollView = Object.GetAbove<ScrollView>();
        mAutoFind = true;
    }
}
