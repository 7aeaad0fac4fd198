namespace Sixfold;

/// <summary>What the player's collections hold, and the groups that he has activated.</summary>
[ForScripts]
public sealed class HandbookDataValue
{
    public List<HandbookCollectInfoValue> data = [];
    public List<int> content = [];
}
