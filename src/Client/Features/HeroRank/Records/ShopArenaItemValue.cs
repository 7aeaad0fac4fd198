namespace Sixfold;

/// <summary>Something that the races' money buys.</summary>
[ForScripts]
public sealed class ShopArenaItemValue
{
    public int id;
    public int cost;
    public List<ResourceValue> reward = [];
}
