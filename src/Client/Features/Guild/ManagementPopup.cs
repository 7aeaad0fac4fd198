using System.Collections;

namespace Sixfold;

/// <summary>What those in charge can do for the guild.</summary>
[ForScripts]
[OnTemplate("ArmyGroup/ManagementPopup")]
public sealed class ManagementPopup : SinglePopup<ManagementPopup>
{
    [Child("Window")] Sprite mWindow;
    [Child("Head")] SceneObject mHead;
    [Child("Buttons")] Grid mButtons;

    /// <param name="buttons">Of <see cref="ManageButtonValue"/>.</param>
    /// <param name="handler">Hears the command of the chosen one.</param>
    public static void Show(IList buttons, TypeEventHandler? handler)
    {
        if (OpenOne() is not { } popup)
            return;
        GuildMenu.Fill(popup.mButtons, popup.mWindow, popup.mHead, buttons, command =>
        {
            popup.Close();
            handler?.Invoke(command, null);
        });
    }
}
