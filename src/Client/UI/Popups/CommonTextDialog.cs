/*
 * Show makes a dialog from its template, hands it to PopupManager, stores the texts and the
 * handler, and has CommitData write the texts to the labels. OnClose takes the dialog away and
 * reports to the handler.
 */
namespace Sixfold;

/// <summary>A long text under a title. Each call opens another one.</summary>
[OnTemplate("Common/CommonTextDialog")]
public sealed class CommonTextDialog : DisableBehaviour
{
    [Child("Title/Label")] Label uiTitle;
    [Child("Content/Label")] Label uiText;

    CloseEventHandler? mCloseHandler;
    string mTitle = "";
    string mText = "";

    /// <summary>
    /// Only stored; the label changes when CommitData runs.
    /// </summary>
    public string Title
    {
        set => mTitle = value;
    }

    public string Text
    {
        set => mText = value;
    }

    /// <summary>The handler hears 1 when it is closed.</summary>
    public static CommonTextDialog? Show(string text = "", string title = "", SceneObject? parent = null, CloseEventHandler? closeHandler = null)
    {
        // Without a template the caller gets null, and the handler is never called.
        if (AssetManager.Instace.LoadAtCommon("CommonTextDialog")?.Make() is not { } popup)
            return null;
        PopupManager.AddPopup(popup, true, true, parent);
        var dialog = popup.Get<CommonTextDialog>()!;
        dialog.mTitle = title;
        dialog.mText = text;
        dialog.mCloseHandler = closeHandler;
        dialog.CommitData();
        return dialog;
    }

    public void OnClose()
    {
        // Removed first, so the handler can open another popup after this one is gone.
        PopupManager.RemovePopup(Object);
        mCloseHandler?.Invoke(1);
    }

    void CommitData()
    {
        uiTitle.Text = mTitle;
        uiText.Text = mText;
    }
}
