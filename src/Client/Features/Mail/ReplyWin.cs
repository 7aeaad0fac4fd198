/*
 * Sends the typed answer as a SEND_NEW_MAIL event to whoever has set eventHandler, addressed to
 * the src_name of the mail in mData, then hides the window.
 */
namespace Sixfold;

/// <summary>Where the player answers a friend's message.</summary>
[ForScripts]
[OnTemplate("Mail/MailModule", "ReplyWin")]
public sealed class ReplyWin : UIScriptBehaviour
{
    [Child("Input")] Input mInput;

    public TypeEventHandler? eventHandler;

    public void OnSend()
    {
        if (mInput.Text.Length == 0)
        {
            Alert.Show("请填写回复内容！！");
            return;
        }

        eventHandler?.Invoke(MailEventType.SEND_NEW_MAIL, new ASObject { ["name"] = ((MailInfoValue)mData!).src_name, ["title"] = "好友留言", ["content"] = mInput.Text });
        Close();
    }

    public void OnClose() => Close();

    public void Close()
    {
        Object.Active = false;
        // Closing merely deactivates the object, so the text is emptied here lest it greet the
        // next mail.
        mInput.Text = "";
    }
}
