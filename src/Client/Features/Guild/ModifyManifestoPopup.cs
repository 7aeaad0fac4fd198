namespace Sixfold;

/// <summary>Where a text of the guild is written.</summary>
[ForScripts]
[OnTemplate("ArmyGroup/ModifyManifestoPopup")]
public sealed class ModifyManifestoPopup : SinglePopup<ModifyManifestoPopup>
{
    [Child("Title")] Label title;
    [Child("Input")] Input input;

    ModifyMainifestoValue mData = new();
    EventHandler? mCloseHandler;

    /// <param name="closeHandler">Called with the record when the player wants it so.</param>
    public static void Show(ModifyMainifestoValue data, EventHandler? closeHandler)
    {
        if (OpenOne() is not { } popup)
            return;
        (popup.mData, popup.mCloseHandler) = (data, closeHandler);
        popup.title.Text = data.title;
        popup.input.Text = data.text;
    }

    public void OnYes()
    {
        mData.text = input.Text;
        mCloseHandler?.Invoke(mData);
        Close();
    }

    public void OnNo() => Close();
}
