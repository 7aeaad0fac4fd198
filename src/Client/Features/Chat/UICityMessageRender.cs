namespace Sixfold;

/// <summary>The first two lines of a message, with its channel before it, and its hour where there is room.</summary>
[ForScripts]
public sealed class UICityMessageRender : UIChatMessageRender
{
    /// <summary>Above the strip.</summary>
    const int faceDepth = 13;
    const float height = 45;

    [Child("More", Optional = true)] SceneObject? mMore;

    protected override void CommitData()
    {
        if (mData is not ChatMessageValue value)
            return;
        var channel = GetChannelTxt(value);
        Write(channel + BuildMessage(value));
        if (label.Height > height)
            Write(channel + BuildMessage(value, hasTime: false));
        mMore?.Active = label.Height > height;
        label.Object.Y = MathF.Min(label.Height, height) / 2;
    }

    public string GetChannelTxt(ChatMessageValue value)
    {
        Faces?.SetDepth(faceDepth);
        return value.isNotice ? "" : value.channelId switch
        {
            ChatChannelType.WORLD => "[世界]",
            ChatChannelType.FAMILY => "[00ff00][军团][-]",
            ChatChannelType.PRIVATE => "[ff00ff][私聊][-]",
            _ => "",
        };
    }
}
