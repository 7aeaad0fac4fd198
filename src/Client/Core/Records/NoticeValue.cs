namespace Sixfold;

/// <summary>Something new waits in a feature.</summary>
[ForScripts]
public sealed class NoticeValue
{
    /// <summary>One of the player's marks has changed, and comes along.</summary>
    internal const string Mark = "mark";

    public string type;
    public string userId;
}
