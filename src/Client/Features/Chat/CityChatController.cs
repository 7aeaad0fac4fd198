/*
 * Observes the chat model and sorts each arriving message by channel: alerts and some popups open
 * at once, broadcasts are passed over, and the rest are drawn and counted. The newest world
 * message goes through the same handler at start, so it can count as unread too.
 */
namespace Sixfold;

/// <summary>The newest message, on the city's chat button, and how many came since it was last pressed.</summary>
[ForScripts]
public sealed class CityChatController : Component
{
    /// <summary>
    /// The label reads 99 at 99 and "99+" from 100 on, while mNumber itself goes on counting.
    /// </summary>
    const int mostShown = 99;

    [Child("MessageRender")] UICityMessageRender mMessageRender;
    [Child("MessageNumber")] SceneObject mNumberObject;
    [Child("MessageNumber/Label")] Label mMessageNumber;

    int mNumber;

    protected override void OnStart()
    {
        var model = ModelManager.GetModel<ChatModel>();
        this.Observe(model, ChatEventType.RECV_SUCCEED, OnRecvSucceed);
        if (model.GetMessages(ChatChannelType.WORLD) is [.., var last])
            OnRecvSucceed(last);
    }

    protected override void OnClick()
    {
        mNumber = 0;
        mNumberObject.Active = false;
    }

    void OnRecvSucceed(object? data)
    {
        var message = (ChatMessageValue)data!;
        switch (message.channelId)
        {
            case ChatChannelType.ALERT or ChatChannelType.F_ALERT:
                LabelAlert.Show(ChatModel.ParseChatMsg(message.msg));
                break;
            case ChatChannelType.BROADCAST:
                break;
            // For a player whose is_newer is not 1, a popup falls to the default case and is drawn
            // and counted like ordinary talk.
            case ChatChannelType.Popup when GlobalModel.GetUser().is_newer == 1:
                Alert.Show(ChatModel.ParseChatMsg(message.msg));
                break;
            default:
                mMessageRender.Data = message;
                Count();
                break;
        }
    }

    void Count()
    {
        // The message is drawn by now; with the chat open only the counting is left out.
        if (ModuleManager.Current.Live()?.Name == ModuleName.Chat)
            return;
        mNumber++;
        mMessageNumber.Text = mNumber > mostShown ? $"{mostShown}+" : mNumber.ToString();
        mNumberObject.Active = true;
    }
}
