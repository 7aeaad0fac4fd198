namespace Sixfold;

/// <summary>Somebody whose messages the player doesn't want to read.</summary>
[ForScripts]
public sealed class ChatBlackUserValue
{
    public string userid = "";
    public string username = "";
}
