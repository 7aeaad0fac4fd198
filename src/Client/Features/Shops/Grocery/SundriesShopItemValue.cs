namespace Sixfold;

/// <summary>A bundle of goods for one price. Other stores show their exchanges the same way.</summary>
[ForScripts]
public sealed class SundriesShopItemValue
{
    public int id;

    /// <summary>How much of the price item.</summary>
    public int gold;

    /// <summary>How many are left, of how many.</summary>
    public long hnum;
    public int pnum;

    /// <summary>The former price in gold; 0 for none.</summary>
    public int oldold;
    public List<ResourceValue> list = [];
    public int changeNum = 1;

    /// <summary>What is paid with; 0 for gold.</summary>
    public int goldItemId;
    public int goldItemBid;

    internal ResourceValue Price(int count) => new()
    {
        bid = goldItemBid == 0 ? ResourceType.ResourceBid : goldItemBid, id = goldItemId == 0 ? MajorType.Gold : goldItemId, num = (long)gold * count,
    };
}
