/*
 * Draws a list of costs into two places, one for gold or silver and one for an item. Both are
 * hidden first, so an empty list leaves neither, and of two costs for the same place the later one
 * stays.
 */
namespace Sixfold;

/// <summary>What awakening costs: money, and a consumable.</summary>
public sealed class AwakeCosts : Component
{
    [Child] Grid mPlaces;
    [Child("Money")] Sprite mMoney;
    [Child("Money/Label")] Label mMoneyCount;
    [Child("Item")] Sprite mItem;
    [Child("Item/Label")] Label mItemCount;

    static GlobalModel Player => ModelManager.GetModel<GlobalModel>();

    public void Show(List<ResourceValue> costs)
    {
        mMoney.Object.Active = mItem.Object.Active = false;
        foreach (var cost in costs)
            if (cost.id is MajorType.Gold or MajorType.Silver)
            {
                mMoney.Object.Active = true;
                mMoney.Picture = cost.id == MajorType.Gold ? "gold" : "coin_silver";
                mMoneyCount.Text = CostText.Price(cost);
            }
            else
            {
                mItem.Object.Active = true;
                mItem.Picture = XmlModel.Get<XmlItemDirect>(cost.id)?.head_icon ?? "";
                mItemCount.Text = CostText.Of(Player.GetDirectCountByID(cost.id), cost.num);
            }

        // Comes last, when it is settled which of the two are visible.
        mPlaces.Place();
    }
}
