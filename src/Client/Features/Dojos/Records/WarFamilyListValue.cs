namespace Sixfold;

/// <summary>A dojo as the guild sees it.</summary>
[ForScripts]
public sealed class WarFamilyListValue
{
    public int id;

    /// <summary>1 where the guild's flag stands.</summary>
    public int open;
}
