namespace Sixfold;

/// <summary>See <see cref="ShopComparer"/>.</summary>
[ForScripts]
public sealed class ShopValueComparer : RankComparer<ShopGoodsValue>
{
}
