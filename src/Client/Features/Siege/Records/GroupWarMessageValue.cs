namespace Sixfold;

/// <summary>What goes on where guilds are fighting.</summary>
[ForScripts]
public sealed class GroupWarMessageValue
{
    public ActionResult? actionResult;

    /// <summary>The last duels, a line each.</summary>
    public string[] reportDataVO = [];
    public GroupWarMessageSelfValue selfDataVO = new();
    public GroupWarMessageRankValue[] topDataVO = [];
}
