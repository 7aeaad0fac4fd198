namespace Sixfold;

/// <summary>One of the goods in the orchard's shop.</summary>
[ForScripts]
public sealed class FactoryShopValue
{
    /// <summary>The row of <see cref="XmlFactoryShop"/>.</summary>
    public int sid;

    /// <summary>Its number in this offer.</summary>
    public int oid;

    /// <summary>Not 0 once it is sold.</summary>
    public int has;

    /// <summary>What is left of the price while things are cheaper, as a fraction.</summary>
    public string dis = "";
    public ResourceValue give;
    public ResourceValue price;

    /// <summary>Not sent.</summary>
    public bool isDiscount;

    /// <summary>What it costs right now.</summary>
    [NotForScripts]
    public ResourceValue Cost => new() { bid = price.bid, id = price.id, num = isDiscount ? (long)MathF.Ceiling(price.num * Discount) : price.num };

    /// <summary>What the player saves, as a part of the price.</summary>
    [NotForScripts]
    public float Saved => isDiscount ? Math.Max(0, 1 - Discount) : 0;

    float Discount => StringHelper.Part(dis) is > 0 and var part ? part : 1;
}
