namespace Sixfold;

/// <summary>A thing of the handbook, with all that its collections hold.</summary>
[ForScripts]
public sealed class HandbookListValue
{
    public HandbookCollectInfoValue data;
    public HandbookDataValue info;
}
