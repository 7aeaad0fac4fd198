namespace Sixfold;

/// <summary>A kind of box: 1 gold, 2 silver, 3 copper.</summary>
[ForScripts]
public sealed class BoxActivityItemValue
{
    public const int Copper = 3;

    public int ctid;

    /// <summary>Seconds until one is free; below 0 none will be.</summary>
    public int ctime;

    /// <summary>What the bag holds.</summary>
    public long keynum;
    public long boxnum;

    /// <summary>What boxes and keys cost at present, as a part of their price.</summary>
    public float dis = 1;
    public int bkey;
    public int bbox;

    /// <summary>1 lets one be opened as soon as <see cref="BoxActivityBuyCanvas"/> gets this.</summary>
    public int buyType;

    [NotForScripts]
    public int Box => 70004 - ctid;

    [NotForScripts]
    public int Key => 71004 - ctid;

    /// <summary>Where an item is sold.</summary>
    [NotForScripts]
    public static XmlItemShop? ShopRow(int item) => XmlModel.GetAll<XmlItemShop>().LastOrDefault(row => row.goods_show == $"{ResourceType.DirectBid},{item},1");

    [NotForScripts]
    public void CountOwned()
    {
        var player = ModelManager.GetModel<GlobalModel>();
        (boxnum, keynum) = (player.GetDirectCountByID(Box), player.GetDirectCountByID(Key));
    }

    /// <summary>The gold for all boxes and keys that so many openings lack.</summary>
    [NotForScripts]
    public long Price(int count) => GoldFor(Box, count - boxnum) + GoldFor(Key, count - keynum);

    /// <summary>The shop sells the better ones only from some level on. Nobody needs one for what he has.</summary>
    [NotForScripts]
    public int LevelFor(int count) => Math.Max(count > boxnum ? ShopRow(Box)?.open_lv ?? 0 : 0, count > keynum ? ShopRow(Key)?.open_lv ?? 0 : 0);

    /// <summary>In whole ingots. As floats, 0.92 of 100 would be 91.</summary>
    long GoldFor(int item, long missing) => (long)(Math.Max(0, missing) * (ShopRow(item)?.gold_cost ?? 0) * (decimal)dis);
}
