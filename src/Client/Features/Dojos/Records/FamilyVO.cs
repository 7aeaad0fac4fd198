namespace Sixfold;

/// <summary>A guild in a dojo.</summary>
[ForScripts]
public sealed class FamilyVO
{
    public string serverid = "";
    public string familyName = "";
    public int score;
    public string huid = "";

    /// <summary>Not sent, like the next one.</summary>
    public int index;
    public bool isMyFamily;

    /// <summary>Guilds of different towns may bear the same name.</summary>
    internal bool IsSame(FamilyVO? other) => other is not null && (familyName, serverid) == (other.familyName, other.serverid);
}
