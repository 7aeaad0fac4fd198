using System.Globalization;

namespace Sixfold;

/// <summary>
/// Sends the player's messages and keeps the last ones of each channel. The player's own appear like all others: when the server sends them back.
/// </summary>
[ForScripts]
public sealed partial class ChatModel : RemoteModel
{
    public const int MessageHistory = 30;

    readonly UserValue mUser = GlobalModel.GetUser();

    /// <summary>By channel, oldest message first.</summary>
    readonly List<ChatMessageValue>[] mMessages = [[], [], [], []];

    public ChatModel() : base(15)
    {
        Answer<ASObject>(1, static (_, _) => { }, refused: request => NotifyAnObserver(ChatEventType.SEND_FAILED, request.GetValueOrDefault("msg")), isAwaited: false);
        Hear<ChatMessageValue>(1, Receive, of: 110);
        mBlackKey = $"{ModelManager.GetModel<LoginModel>().Parameter?.server_id ?? 0}-{mUser.id}-b";
        LoadBlackUser();
    }

    /// <summary>The channel on which the chat opens.</summary>
    public int DefaultChannel { get; set; }

    /// <summary>With whom the player speaks in private.</summary>
    public string? TargetName { get; set; }

    /// <summary>The chat is open over the team of a treasure map that the player leads.</summary>
    public bool IsTreasureMap { get; set; }

    public void DoSend(string msg, int channelID) => Send(1, new ASObject
    {
        ["playerId"] = mUser.id,
        ["playerName"] = mUser.nickname,
        ["channelId"] = channelID,
        ["specilId"] = channelID switch
        {
            ChatChannelType.FAMILY => mUser.family_id.ToString(CultureInfo.InvariantCulture),
            ChatChannelType.PRIVATE => TargetName ?? "",
            _ => "",
        },
        ["msg"] = msg,
    });

    /// <summary>The kept list itself, so who shows a message only once may take it out; none for a channel that isn't kept.</summary>
    public List<ChatMessageValue>? GetMessages(int channelID) => channelID >= 0 && channelID < mMessages.Length ? mMessages[channelID] : null;

    public void SetPrivateChat(string value)
    {
        TargetName = value;
        NotifyAnObserver(ChatEventType.SHOW_PRIVATE);
    }

    /// <summary>What a message says: itself, or the "result" of a JSON object.</summary>
    public static string ParseChatMsg(string jsonStr)
    {
        if (!jsonStr.AsSpan().TrimStart().StartsWith("{"))
            return jsonStr;
        try
        {
            return Json.Read<ChatMsg>(jsonStr)?.result ?? "";
        }
        catch (System.Text.Json.JsonException)
        {
            return jsonStr;
        }
    }

    void Receive(ChatMessageValue message)
    {
        if (message.channelId == ChatChannelType.NOTICE)
        {
            message.isNotice = true;
            message.channelId = ChatChannelType.WORLD;
        }

        if (GetBlackUser(message.playerId.ToString(CultureInfo.InvariantCulture)) is not null)
            return;
        if (GetMessages(message.channelId) is { } kept)
        {
            kept.Add(message);
            if (kept.Count > MessageHistory)
                kept.RemoveAt(0);
        }

        NotifyAnObserver(ChatEventType.RECV_SUCCEED, message);
    }

    public sealed class ChatMsg
    {
        public string result = "";
    }
}
