namespace Sixfold;

/// <summary>Something that has happened in the guild.</summary>
[ForScripts]
public sealed class FamilyHistoryInfoValue
{
    public int user_id;
    public int hero_id;
    public int level;
    public string desc = "";

    /// <summary>In seconds of the protocol.</summary>
    public int mtime;
}
