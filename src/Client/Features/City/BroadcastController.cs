namespace Sixfold;

/// <summary>A strip on which news scroll by, one line after the other. While there are none, it shows lines of its own.</summary>
[ForScripts]
[OnTemplate("City/Broadcast")]
public sealed class BroadcastController : Component
{
    const float edge = 320;
    const float height = -13;

    /// <summary>Units a second.</summary>
    public static float Speed = 60;

    [Child("Panel/Label")] Label mLabel;

    ChatModel mChatModel;
    XmlModel mXmlModel;

    public void Play()
    {
        mLabel.Text = GetMessage(true) ?? GetFiller() ?? "";
        var width = mLabel.PrintedSize.X;
        mLabel.Object.Position = new Vector2(width + edge, height);
        var move = Move.Begin(mLabel.Object, (width + edge) / Speed, new Vector2(-edge, height));
        move.Delay = GetMessage(false) is null ? 1 : 0;
        move.Ended.AddOnce(Play);
    }

    /// <summary>The oldest one that waits.</summary>
    public string? GetMessage(bool remove)
    {
        if (mChatModel.GetMessages(ChatChannelType.BROADCAST) is not [var oldest, ..] waiting)
            return null;
        if (remove)
            waiting.RemoveAt(0);
        return ChatText.Message(oldest.msg);
    }

    protected override void OnStart()
    {
        mChatModel = ModelManager.GetModel<ChatModel>();
        mXmlModel = ModelManager.GetModel<XmlModel>();
        Play();
    }

    string? GetFiller() =>
        mXmlModel.GetXml("XmlBroadcast") is { Count: > 0 } lines ? ((XmlBroadcast)lines.GetAt(Services.Random.Next(lines.Count)).Value).content : null;
}
