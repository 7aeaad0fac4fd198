namespace Sixfold;

/// <summary>The rules of a feature, or any other help text. Dark letters on paper: many texts begin with [000000].</summary>
[ForScripts]
[OnTemplate("Controls/ExplainPopup")]
public sealed class ExplainPopup : UIScriptBehaviour
{
    const float least = 120;
    const float most = 760;

    /// <summary>Set by scripts that build the popup themselves: the object under which popups hang, and the text.</summary>
    public static Action<SceneObject?, string>? onShow;

    [Child("BtnClose")] Button mBtnClose;
    [Child("Desc/LabelDesc")] Label mLblDesc;
    [Child("Desc")] Panel mDesc;
    [Child("Desc")] ScrollView mScroll;
    [Child("Background")] Sprite mBackground;
    [Child("Sheet")] Sprite mSheet;
    [Child("Title")] Label mTitle;

    public static void Show(object? data)
    {
        var text = data?.ToString() ?? "";
        if (onShow is not null)
        {
            onShow(PopupManager.Root, text);
            return;
        }

        if (AssetManager.Instace.LoadAtControls("ExplainPopup")?.Make().Get<ExplainPopup>() is not { } popup)
            return;
        popup.Data = text;
        popup.Open();
    }

    public void Open() => PopupManager.AddPopup(Object, false);

    public void Close() => PopupManager.RemovePopup(Object);

    public void OnClickClose() => Close();

    protected override void CommitData()
    {
        // Markup multiplies with a tint, so the colour of the plain text is markup too.
        mLblDesc.Text = ColorConfig.MiniumString + mData;
        Layout(Math.Clamp(mLblDesc.Height, least, most));
    }

    /// <summary>The window is as high as its text, up to a height from which on the text scrolls.</summary>
    void Layout(float height)
    {
        var frame = height + 150;
        mBackground.Height = frame;
        mSheet.Height = height + 36;
        mTitle.Object.Position = new Vector2(0, frame / 2 - 48);
        mBtnClose.Object.Y = frame / 2 - 30;
        mDesc.ClipHeight(height, mDesc.Clip!.Value.Centre.Y);
        mScroll.MeasureAgain();
        mScroll.Reset();
    }
}
