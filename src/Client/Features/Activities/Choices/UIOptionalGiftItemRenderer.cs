/*
 * Draws one exchange gift as a reward row with a single cell, and lets its button be used only
 * while isCanGet holds; data of another type leaves the row as it was.
 */
namespace Sixfold;

/// <summary>One of the gifts.</summary>
[ForScripts]
[OnTemplate("OptionalGift/OptionalGiftItemRender")]
public sealed class UIOptionalGiftItemRenderer : RewardRow
{
    protected override string GetEvent => "OnClickGetGift";

    protected override void CommitData()
    {
        if (Data is not ExchangeListValue gift)
            return;
        Show($"自选奖励{gift.sid}", new[] { RewardCells.ByKind(new ResourceValue { bid = gift.bid, ctype = gift.ctype, id = gift.id, num = gift.num }) }, 1);
        mGet.Usable = gift.isCanGet;
    }
}
