namespace Sixfold;

/// <summary>What another player's collection adds to an attribute.</summary>
[ForScripts]
public sealed class CollectionBaseAttributeValue
{
    public int type;
    public int value;
}
