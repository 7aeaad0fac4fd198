namespace Sixfold;

/// <summary>Answers of the notice service; their data is the notice.</summary>
[ForScripts]
public static class PreAnnouncementEventType
{
    /// <summary>What all servers have to say.</summary>
    public const string OPEN_FRONTT = "Open_frontt";

    /// <summary>What this version of the game has to know.</summary>
    public const string OPEN_PRE_ANNOUNCEMENT = "Open_pre_announcement";
}
