namespace Sixfold;

/// <summary>The player's own guess.</summary>
[ForScripts]
public sealed class TopFightCheerSelListVO
{
    /// <summary>The pack that he has bought; 0 before that.</summary>
    public int type;
    public string vote_accountid = "";

    public bool IsPlaced => type > 0 && vote_accountid.Length > 0;
}
