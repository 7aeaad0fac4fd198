namespace Sixfold;

/// <summary>The rules of a feature. Scripts build it.</summary>
[ForScripts]
[OnTemplate("Controls/ExplainPopup")]
public sealed class ExplainPopup : UIScriptBehaviour
{
    /// <summary>Set by scripts: gets the root of all screens and the text.</summary>
    public static Action<SceneObject?, string>? onShow;

    [Child("BtnClose")] Button? mBtnClose;
    [Child("Desc/LabelDesc")] Label? mLblDesc;
    [Child("Desc", Optional = true)] ScrollView? mScroll;

    public static void Show(object? data) => onShow?.Invoke(PopupManager.Root, $"{data}");

    public void Open() => PopupManager.AddPopup(Object, false);

    public void OnClickClose()
    {
        AudioManager.PlayButtonSound();
        Close();
    }

    public void Close() => PopupManager.RemovePopup(Object);

    protected override void OnStart()
    {
        mBtnClose?.Clicked.Add(_ => OnClickClose());
        mLblDesc?.Text = "";
        base.OnStart();
    }

    protected override void CommitData()
    {
        if (Data is null)
            return;
        // Whatever has no colour of its own is dark on the paper.
        mLblDesc?.Text = $"{ColorConfig.MiniumString}{Data}";
        mScroll?.MeasureAgain();
        mScroll?.Reset();
    }
}
