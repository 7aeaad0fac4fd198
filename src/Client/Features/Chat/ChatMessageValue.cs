namespace Sixfold;

/// <summary>One message, as the server pushes it. Everything a player could choose in it is untrusted text.</summary>
[ForScripts]
public sealed class ChatMessageValue
{
    /// <summary>One of <see cref="ChatChannelType"/>.</summary>
    public int channelId;

    /// <summary>The guild's id or the partner's name, as the sender gave it.</summary>
    public string specilId = "";

    /// <summary>Plain text, or a JSON object that holds it as "result".</summary>
    public string msg = "";
    public int playerId;
    public string playerName = "";

    /// <summary>From 16 up a game master.</summary>
    public int vip;
    public string common_id = "";

    /// <summary>A title before the name.</summary>
    public string tname = "";

    /// <summary>Who gets a private message.</summary>
    public string pname = "";
    public ChatUserValue? data;
    public bool isNotice;

    /// <summary>Row of the guild's badge.</summary>
    public string huid = "";

    /// <summary>"1" to "3" is a rank.</summary>
    public string cname = "";

    /// <summary>Unix seconds; below 1 is no time.</summary>
    public int mtime;
}
