/*
 * Opens a popup from a template and fills in its title and text; the caller gets null when the
 * template cannot be loaded.
 */
namespace Sixfold;

/// <summary>A long text with a title; scrolls when it has to.</summary>
[ForScripts]
public sealed class CommonTextDialog : DisableBehaviour
{
    [Child("Title/Label")] Label uiTitle;
    [Child("Content/Label")] Label uiText;

    public static CommonTextDialog? Show(string text = "", string title = "", SceneObject? parent = null)
    {
        if (AssetManager.Instace.LoadAtCommon("CommonTextDialog") is not { } template)
            return null;
        var popup = template.Make();
        PopupManager.AddPopup(popup, true, true, parent);
        // The template must carry this component, since its labels are filled in right away.
        var dialog = popup.Get<CommonTextDialog>()!;
        dialog.uiTitle.Text = title;
        dialog.uiText.Text = text;
        return dialog;
    }

    public void OnClose() => PopupManager.RemovePopup(Object);
}
