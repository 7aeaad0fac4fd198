namespace Sixfold;

/// <summary>The line of the chat on the city's screen; it begins with its channel.</summary>
[ForScripts]
public sealed class UICityMessageRender : UIChatMessageRender
{
    const int facesDepth = 13;

    protected override void CommitData()
    {
        if (mData is ChatMessageValue value)
            Write(GetChannelTxt(value) + BuildMessage(value));
    }

    public string GetChannelTxt(ChatMessageValue value)
    {
        Faces?.SetDepth(facesDepth);
        return value.isNotice ? "" : value.channelId switch
        {
            ChatChannelType.WORLD => "[世界]",
            ChatChannelType.FAMILY => "[00ff00][军团][-]",
            ChatChannelType.PRIVATE => "[ff00ff][私聊][-]",
            _ => "",
        };
    }
}
