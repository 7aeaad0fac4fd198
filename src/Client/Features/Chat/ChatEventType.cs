namespace Sixfold;

[ForScripts]
public static class ChatEventType
{
    public const string SEND_SUCCEED = "SendSucceed";

    /// <summary>A message was refused, or a lost connection left it without an answer; its data is the text.</summary>
    public const string SEND_FAILED = "SendFailed";

    /// <summary>A message has come; its data is the <see cref="ChatMessageValue"/>.</summary>
    public const string RECV_SUCCEED = "RecvSucceed";

    /// <summary>The name in a line was touched; its data is the line's message.</summary>
    public const string CLICK_NAME = "ClickName";

    /// <summary>Somebody wants to write to <see cref="ChatModel.TargetName"/>.</summary>
    public const string SHOW_PRIVATE = "ShowPrivate";
}
