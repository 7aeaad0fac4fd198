namespace Sixfold;

/// <summary>The level of one thing in its collection.</summary>
[ForScripts]
public sealed class HandbookCollectInfoValue
{
    public int id;
    public int level;
}
