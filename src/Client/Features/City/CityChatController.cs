/*
 * Draws arriving chat messages on the city's screen and counts those that come while the chat
 * module is not open. OnStart registers OnMessage with the chat model and passes it the newest
 * world message, if there is one; OnDestroyed takes the registration back. A click sets the count
 * to zero and hides it.
 */
namespace Sixfold;

/// <summary>The last message of the chat on the city's screen, and how many have come since the player looked.</summary>
[ForScripts]
public sealed class CityChatController : Component
{
    [Child("MessageRender")] UICityMessageRender mMessageRender;
    [Child("MessageNumber")] SceneObject mNumberObject;
    [Child("MessageNumber/Label")] Label mMessageNumber;

    /// <summary>
    /// Null until OnStart has run, which OnDestroyed allows for.
    /// </summary>
    ChatModel? mChatModel;
    int mNumber;

    protected override void OnStart()
    {
        mChatModel = ModelManager.GetModel<ChatModel>();
        mChatModel.AddObserver(ChatEventType.RECV_SUCCEED, OnMessage);
        if (mChatModel.GetMessages(ChatChannelType.WORLD) is { Count: > 0 } messages)
            OnMessage(messages[^1]);
    }

    /// <summary>
    /// Must name the same event and handler as OnStart, or the model would go on calling a
    /// destroyed component.
    /// </summary>
    protected override void OnDestroyed() => mChatModel?.RemoveObserver(ChatEventType.RECV_SUCCEED, OnMessage);

    /// <summary>The player goes to read them.</summary>
    protected override void OnClick()
    {
        mNumber = 0;
        mNumberObject.Active = false;
    }

    void OnMessage(object? data)
    {
        if (data is not ChatMessageValue message)
            return;
        switch (message.channelId)
        {
            case ChatChannelType.ALERT or ChatChannelType.F_ALERT:
                LabelAlert.Show(ChatModel.ParseChatMsg(message.msg));
                break;
            case ChatChannelType.BROADCAST:
                break;
            // The guard lets only players with is_newer at 1 see a popup; for others the message
            // goes to Show.
            case ChatChannelType.Popup when GlobalModel.GetUser().is_newer == 1:
                Alert.Show(ChatModel.ParseChatMsg(message.msg));
                break;
            default:
                Show(message);
                break;
        }
    }

    void Show(ChatMessageValue message)
    {
        mMessageRender.Data = message;
        if (ModuleManager.Current.Live()?.Name == ModuleName.Chat)
            return;
        // Raised before it is written, so the first message reads 1.
        mMessageNumber.Text = (++mNumber).ToString();
        mNumberObject.Active = true;
    }
}
