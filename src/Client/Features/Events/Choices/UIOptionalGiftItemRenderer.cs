/*
 * Draws one gift as a row with a single reward cell; isCanGet, which OptionalGiftController sets
 * before it fills or updates rows, makes the button usable.
 */
namespace Sixfold;

/// <summary>One of the gifts.</summary>
[ForScripts]
[OnTemplate("OptionalGift/OptionalGiftItemRender")]
public sealed class UIOptionalGiftItemRenderer : RewardRow<ExchangeListValue>
{
    protected override string GetEvent => "OnClickGetGift";

    protected override void Show(ExchangeListValue gift)
    {
        Show($"自选奖励{gift.sid}", new[] { RewardCells.ByKind(new ResourceValue { bid = gift.bid, ctype = gift.ctype, id = gift.id, num = gift.num }) }, 1);
        mGet.Usable = gift.isCanGet;
    }
}
