namespace Sixfold;

/// <summary>Makes a popup's window no higher than its list needs. What stands above and below the list moves along.</summary>
public sealed class FittingWindow : Component
{
    [Child("Window")] Sprite mWindow;
    [Child("ScrollView")] Panel mView;

    /// <summary>For popups with tabs, which would jump with every list.</summary>
    public bool isFixed;

    float mMost;
    SceneObject[]? mAbove;
    SceneObject[]? mBelow;

    /// <summary>Height of the list's rows together; the template says how much can be seen of it.</summary>
    public void Fit(float rows)
    {
        if (isFixed || mView.Clip is not { } clip)
            return;
        if (mAbove is null)
        {
            mMost = clip.Size.Y;
            mAbove = [.. Object.Children.Where(child => child.Y > clip.High.Y)];
            mBelow = [.. Object.Children.Where(child => child.Y < clip.Low.Y)];
        }

        var less = clip.Size.Y - Math.Min(rows, mMost);
        mView.ClipHeight(clip.Size.Y - less, clip.Centre.Y);
        mWindow.Height -= less;
        foreach (var child in mAbove)
            child.Y -= less / 2;
        foreach (var child in mBelow!)
            child.Y += less / 2;
    }
}
