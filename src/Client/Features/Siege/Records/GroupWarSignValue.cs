namespace Sixfold;

/// <summary>A guild that has signed up for the siege.</summary>
[ForScripts]
public sealed class GroupWarSignValue
{
    public int level;
    public string sid = "";
    public string fn = "";
    public string huid = "";
    public string pattern = "";

    /// <summary>Where it comes from.</summary>
    public string pid = "";
}
