/*
 * Carries the fields that the shop's goods records share; Goods copies them, without the price,
 * into a new ResourceValue at each read.
 */
namespace Sixfold;

/// <summary>Something in the guild's shop.</summary>
public abstract class GuildGoods
{
    public int tid;
    public int bid;
    public int id;
    public long num;
    public string ctype = "";

    /// <summary>In contribution.</summary>
    public int price;

    internal ResourceValue Goods => new() { tid = tid, bid = bid, id = id, num = num, ctype = ctype };
}
