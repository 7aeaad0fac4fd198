using System.Collections;

namespace Sixfold;

/// <summary>What the player can do with a member of his guild.</summary>
[ForScripts]
[OnTemplate("ArmyGroup/MilitaryAffairsPopup")]
public sealed class MilitaryAffairsPopup : SinglePopup<MilitaryAffairsPopup>
{
    [Child("Window")] Sprite mWindow;
    [Child("Head")] SceneObject mHead;
    [Child("Head/Title")] Label mTitle;
    [Child("Buttons")] Grid mButtons;

    /// <param name="buttons">Of <see cref="ManageButtonValue"/>.</param>
    /// <param name="handler">Hears the command of the chosen one, and the member.</param>
    public static void Show(IList buttons, FamilyMemberInfoValue member, TypeEventHandler? handler)
    {
        if (OpenOne() is not { } popup)
            return;
        popup.mTitle.Text = Label.LiteralLine(member.nickname);
        GuildMenu.Fill(popup.mButtons, popup.mWindow, popup.mHead, buttons, command =>
        {
            popup.Close();
            handler?.Invoke(command, member);
        });
    }
}
