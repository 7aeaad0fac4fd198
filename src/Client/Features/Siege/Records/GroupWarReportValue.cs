namespace Sixfold;

/// <summary>A duel of the siege.</summary>
[ForScripts]
public sealed class GroupWarReportValue
{
    /// <summary>Who stands on the left.</summary>
    public GroupWarFightValue akinfo = new();
    public GroupWarFightValue dfinfo = new();

    /// <summary>Shows the fight again.</summary>
    public string bkey = "";

    /// <summary>1 the left one has won, 2 the right one.</summary>
    public int wside;

    /// <summary>1 when no more duels come: this one is over, too.</summary>
    public int dayend;

    /// <summary>The winner's side when he has won before.</summary>
    public int wintype;
}
