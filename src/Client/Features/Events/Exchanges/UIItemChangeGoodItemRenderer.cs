/*
 * Draws one offer with its costs, the signs between them and what comes in return. The button
 * depends on how often the offer can still be taken, and is dimmed by what the player can pay.
 */
namespace Sixfold;

/// <summary>One offer: what is given up, and what comes for it.</summary>
[ForScripts]
[OnTemplate("ItemChange/ItemChangeGoodItemRenderer")]
public sealed class UIItemChangeGoodItemRenderer : RewardRow<ItemChangeListValue>
{
    [Child("Give")] UIGoodsItemRenderer mGive;

    /// <summary>Between the things that are given up.</summary>
    [Children("Adds")] Sprite[] mAdds = [];

    protected override string GetEvent => "OnClickChange";

    protected override void OnStart()
    {
        mGive.eventHandler = UIGoodsItemRenderer.ShowTapped;
        base.OnStart();
    }

    protected override void Show(ItemChangeListValue offer)
    {
        // One cost that can't be paid is enough; an empty list is not short.
        var isShort = offer.list.Exists(static cost => !CostText.CanPay(cost));
        Show($"剩余次数:{offer.hnum}/{offer.pnum}", RewardCells.ByKind(offer.list), 0);
        // There is one sign fewer than costs: 3 costs show the signs at places 0 and 1 and hide
        // the others.
        foreach (var (place, add) in mAdds.Index())
            add.Object.Active = place < offer.list.Count - 1;
        mGive.Data = RewardCells.ByKind(offer.give);
        if (offer.hnum > 0)
            mGet.Offer("置换");
        else
            mGet.Refuse(ButtonState.SoldOut);
        mGet.IsDim = isShort;
    }
}
