/*
 * Shows one story at a time over the popups' root. Show marks the story as seen, sends away the
 * one before and makes a popup, whose CommitData splits the text at '#' and starts the routine
 * Write. OnTouch either completes the lines or closes, depending on mIsPlay. Closing goes through
 * Hide, which fades the popup, destroys it and only then runs mOnClose.
 */
namespace Sixfold;

/// <summary>Tells a story: a picture, and lines that write themselves. The first touch completes them, the next one closes it.</summary>
[ForScripts]
[OnTemplate("Guide/GuideStoryPopup")]
public sealed class GuideStoryPopup : UIScriptBehaviour
{
    const float untilFirst = 1;
    const float betweenLines = 0.5f;
    const float letter = 0.1f;
    const float leaving = 0.3f;

    static GuideStoryPopup? mInstance;

    [Child("Texture")] Picture mTexture;
    [Child("Grid")] SceneObject mGrid;
    [Child("Animation")] SceneObject mAnimation;

    string[] mDescription = [];
    Action? mOnClose;
    Routine? mPlay;
    /// <summary>
    /// True only from the first letter until the pause after the last line, so a touch in the
    /// opening second closes the story.
    /// </summary>
    bool mIsPlay;

    /// <summary>One that is told still makes way. A story that nobody has written is over at once.</summary>
    public static void Show(int id, Action? onClose)
    {
        ModelManager.GetModel<GuideModel>().SetStory(id, true);
        Hide();
        if (XmlModel.Get<XmlStory>(id) is not { } row || AssetManager.Instace.LoadAtModule("GuideStoryPopup", ModuleName.Guide)?.Make(PopupManager.Root!).Get<GuideStoryPopup>() is not { } popup)
        {
            onClose?.Invoke();
            return;
        }

        mInstance = popup;
        popup.mOnClose = onClose;
        popup.Data = row;
    }

    public static void Hide()
    {
        if (mInstance.Live() is not { } popup)
            return;
        // Cleared before the fade, so another touch meanwhile finds nothing to close and mOnClose
        // runs once.
        mInstance = null;
        popup.Stop();
        Fade.Begin(popup.Object, leaving, 0).Ended.AddOnce(() =>
        {
            popup.Object.Destroy();
            popup.mOnClose?.Invoke();
        });
    }

    protected override void CommitData()
    {
        if (mData is not XmlStory row)
            return;
        mTexture.Image = AssetManager.Instace.LoadSprite(AssetURI.GetSpritePath(ModuleName.Guide, row.image) + ".png");
        mDescription = (row.desc ?? "").Split('#');
        foreach (var line in mGrid.Children)
            line.Active = false;
        mPlay = StartRoutine(Write());
    }

    public void OnClickSkip() => Hide();

    public void OnTouch()
    {
        if (!mIsPlay)
        {
            Hide();
            return;
        }

        // The routine has to end first, or its next letter would cut a completed line short again.
        Stop();
        for (var line = 0; line < mDescription.Length; line++)
            Show(line, mDescription[line]);
    }

    /// <summary>
    /// With "abc", the letters come at about 1, 1.1 and 1.2 seconds, and the next line begins at
    /// 1.8. An empty line costs only its pause.
    /// </summary>
    IEnumerator<Wait?> Write()
    {
        mAnimation.Active = true;
        yield return Wait.Seconds(untilFirst);
        mAnimation.Active = false;
        mIsPlay = true;
        for (var line = 0; line < mDescription.Length; line++)
        {
            for (var written = 1; written <= mDescription[line].Length; written++)
            {
                Show(line, mDescription[line][..written]);
                yield return Wait.Seconds(letter);
            }

            yield return Wait.Seconds(betweenLines);
        }

        mIsPlay = false;
    }

    void Stop()
    {
        mPlay?.Stop();
        // A stopped routine never reaches its own last line, so the flag is reset here.
        mIsPlay = mAnimation.Active = false;
    }

    /// <summary>There may be more lines than room for them.</summary>
    void Show(int line, string text)
    {
        if (mGrid.Children.ElementAtOrDefault(line)?.Get<Label>() is not { } label)
            return;
        label.Text = text;
        label.Object.Active = true;
    }
}
