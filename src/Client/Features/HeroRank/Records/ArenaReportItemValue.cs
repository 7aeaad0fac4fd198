namespace Sixfold;

/// <summary>A line of the log: who has fought whom, and for which ranks.</summary>
[ForScripts]
public sealed class ArenaReportItemValue
{
    public string akServerid = "";
    public string akAccountid = "";
    public string akNickname = "";
    public int akOrderOriginal;
    public int akOrderNow;
    public string dfServerid = "";
    public string dfAccountid = "";
    public string dfNickname = "";
    public int dfOrderOriginal;
    public int dfOrderNow;

    /// <summary>1 when the attacker has won.</summary>
    public int winSide;

    /// <summary>1 when the player was the attacker.</summary>
    public int iself;
}
