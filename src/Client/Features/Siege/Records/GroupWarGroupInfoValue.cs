namespace Sixfold;

/// <summary>A guild's place in the fight for a town or the palace.</summary>
[ForScripts]
public sealed class GroupWarGroupInfoValue
{
    internal const int Fighting = 1;
    internal const int Decided = 2;

    public string platformid = "";

    /// <summary>What requests call it.</summary>
    public string unique = "";
    public string family_name = "";
    public string huid = "";
    public string pattern = "";
    public int cityid;

    /// <summary>4 it enters, 2 it is in the final, 1 it has won.</summary>
    public int pos;

    /// <summary>Which half it comes from, once it is in the final.</summary>
    public int place;

    /// <summary>Whether its fight goes on, or is decided; else 0.</summary>
    public int finish;
}
