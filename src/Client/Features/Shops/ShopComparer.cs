namespace Sixfold;

/// <summary>The day's goods for VIP levels first, each kind in the order of the shop's table.</summary>
[ForScripts]
public sealed class ShopComparer : IComparer<ShopGoodsValue>
{
    public static ShopComparer Instance => field ??= new ShopComparer();

    public int Compare(ShopGoodsValue? a, ShopGoodsValue? b) => ShopValueComparer.Instance.Compare(a, b);
}
