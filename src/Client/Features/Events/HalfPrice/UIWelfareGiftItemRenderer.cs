/*
 * Fills one row from its pack: discount, contents, old price, reduced price and a button that
 * depends on how often it was bought.
 */
namespace Sixfold;

/// <summary>One pack, with what it has cost before.</summary>
[ForScripts]
[OnTemplate("WelfareGift/WelfareGiftItemRenderer")]
public sealed class UIWelfareGiftItemRenderer : RewardRow<FuLiLibaoServerListValue>
{
    [Child("Old")] OldPrice mOldPrice;
    [Child("Price")] PriceTag mPrice;

    protected override string GetEvent => "OnClickBuy";

    protected override void Show(FuLiLibaoServerListValue pack)
    {
        Show($"-{pack.discount}%", RewardCells.ByKind(pack.list), 0);
        mOldPrice.Show(pack.gold);
        // The multiplication comes first, and the division drops fractions: 99 gold at 50 gives
        // 49.
        mPrice.Show(ResourceValue.Gold(pack.gold * pack.discount / 100));
        if (pack.buys == 1)
            mGet.Offer("购买");
        else
            mGet.Refuse("已购买");
    }
}
