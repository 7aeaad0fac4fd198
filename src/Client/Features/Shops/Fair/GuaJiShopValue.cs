namespace Sixfold;

/// <summary>One thing at the fair: for gold, or for nothing to those who are strong enough.</summary>
[ForScripts]
public sealed class GuaJiShopValue
{
    public int bid;
    public string ctype = "";
    public int id;
    public int num;

    /// <summary>The full price; for a gift the battle power that it takes.</summary>
    public long gold;
    public int[] rand = [];

    /// <summary>Of the price, in thousandths.</summary>
    public int discount;

    /// <summary>1 or 2 for gold, 3 a gift.</summary>
    public int choosetype;

    public double Discount => discount / 1000f;

    /// <summary>What it costs here.</summary>
    [NotForScripts]
    public long Price => gold * discount / 1000;

    public bool isCoinBuy => choosetype is 1 or 2;
}
