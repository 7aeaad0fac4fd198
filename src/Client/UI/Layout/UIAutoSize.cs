namespace Sixfold;

/// <summary>Makes its widget as long as the content of another object, late in the frame in which it was asked.</summary>
[ForScripts]
public class UIAutoSize : Component
{
    public enum Direction
    {
        Horizontal,
        vertical,
    }

    public SceneObject? baseTransform;
    public Direction style = Direction.vertical;
    public float gap;

    /// <summary>Has the box around it stack anew afterwards.</summary>
    public bool autoLayout;

    bool mResize;

    public bool resizeNow
    {
        set
        {
            if (!value)
                return;
            mResize = true;
            Enabled = true;
        }
    }

    protected override void OnLate(float elapsed)
    {
        if (mResize)
            Resize();
        Enabled = false;
    }

    public void Resize()
    {
        ContentSize.Fit(Object, baseTransform, style == Direction.vertical, gap);
        if (autoLayout)
        {
            if (Object.GetAbove<UILayoutBox>() is not { } box)
            {
                autoLayout = false;
                return;
            }

            box.layoutNow = true;
        }

        mResize = false;
    }
}
