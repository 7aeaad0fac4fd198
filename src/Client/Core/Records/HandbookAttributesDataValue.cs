namespace Sixfold;

/// <summary>Handbook bonuses of one kind.</summary>
[ForScripts]
public sealed class HandbookAttributesDataValue
{
    public int stype;
    public List<HandbookAttributesAddValue>? list;
}
