/*
 * Draws one blocked player's name and hands the record to the event handler when removal is
 * pressed.
 */
namespace Sixfold;

[ForScripts]
[OnTemplate("Blackuser/BlackuserItemRender")]
public sealed class UIBlackuserItemRender : Cell<ChatBlackUserValue>
{
    [Child("Label")] Label mLabel;

    protected override void Show(ChatBlackUserValue user) => mLabel.Text = ChatText.Name(user.username);

    public void OnClickRemove() => eventHandler?.Invoke("RemoevBlackuser", Record);
}
