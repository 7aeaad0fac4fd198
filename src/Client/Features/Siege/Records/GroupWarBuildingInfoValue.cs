namespace Sixfold;

/// <summary>A town, a stronghold or the palace, and who holds it.</summary>
[ForScripts]
public sealed class GroupWarBuildingInfoValue
{
    internal const int Open = 0;
    internal const int Fighting = 1;
    internal const int Decided = 2;

    /// <summary>The key of its <see cref="XmlGvGCity"/>.</summary>
    public int cityid;

    /// <summary>Whether it has been fought for.</summary>
    public int flag;
    public string family_name = "";
    public string platformid = "";
    public string huid = "";
    public string pattern = "";
    public int score;
}
