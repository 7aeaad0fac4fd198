/*
 * Shows one food with its count and experience, and turns a touch on the item into a CLICK event
 * that carries the food.
 */
namespace Sixfold;

/// <summary>Food on the table. A touch gives it to the hero.</summary>
[ForScripts]
[OnTemplate("DaoHeng/DaoHengFoodItemRenderer")]
public sealed class DaoHengFoodItemRendererController : Cell<DaoHengFood>
{
    public const string CLICK = "ClickFood";

    [Child("Item")] UIGoodsItemRenderer mItem;
    [Child("LabelExp")] Label mExperience;

    protected override void OnStart()
    {
        // Record is read at the touch, so a cell that was given other food reports the present
        // one.
        mItem.eventHandler = (_, _) => eventHandler?.Invoke(CLICK, Record);
        base.OnStart();
    }

    protected override void Show(DaoHengFood food)
    {
        mExperience.Text = $"情义值 [7dff5a]+{food.award_exp}";
        mItem.Data = new DirectValue { item_id = food.item_id, num = food.num };
    }
}
