namespace Sixfold;

/// <summary>Who has logged in at the channel.</summary>
[ForScripts]
public sealed class SdkUser
{
    public string uid = "";
    public string userName = "";

    /// <summary>Proves the login to the game server; as secret as a password.</summary>
    public string token = "";

    /// <summary>As secret.</summary>
    public string channelToken = "";
    public string msg = "";
    public bool isNewRole;
    public string extra = "";
}
