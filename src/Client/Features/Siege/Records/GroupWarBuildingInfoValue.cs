namespace Sixfold;

/// <summary>A town, a stronghold or the palace, and who holds it.</summary>
[ForScripts]
public sealed class GroupWarBuildingInfoValue
{
    /// <summary>The key of its <see cref="XmlGvGCity"/>.</summary>
    public int cityid;

    /// <summary>0 nobody has fought for it, 1 they do, 2 it is decided.</summary>
    public int flag;
    public string family_name = "";
    public string platformid = "";
    public string huid = "";
    public string pattern = "";
    public int score;
}
