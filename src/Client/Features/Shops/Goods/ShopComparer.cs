namespace Sixfold;

/// <summary>The day's goods for VIP levels first, each kind in the order of the shop's table.</summary>
[ForScripts]
public sealed class ShopComparer : RankComparer<ShopGoodsValue, (bool, int)>
{
    public static ShopComparer Instance { get; } = new();

    public override (bool, int) Rank(ShopGoodsValue goods) => (goods.Row is not { limit_vip: > 0 }, goods.shopid);
}
