/*
 * Puts an ordinary goods cell inside itself and writes the owned and the needed number in a label
 * of its own. `OnStart` makes that cell before `Show` can fill it.
 */
namespace Sixfold;

/// <summary>A thing that is needed, with how many of it the player has.</summary>
[ForScripts]
public sealed class UIGoodsNumItemRenderer : Cell<ResourceNumValue>
{
    [Child("Number")] Label mLblNum;
    UIGoodsItemRenderer mItem;

    protected override void OnStart()
    {
        mItem = UIGoodsItemRenderer.Make(Object);
        mItem.eventHandler = UIGoodsItemRenderer.ShowTapped;
        mItem.Object.Find("Name")?.Active = false;
        // The inner cell's number is made transparent, since `mLblNum` tells the amount here.
        mItem.Object.Find<Label>("Number")?.Alpha = 0;
        base.OnStart();
    }

    protected override void Show(ResourceNumValue value)
    {
        if (value.info is not { } needed)
            return;
        // The inner cell gets the owned amount, not the needed one.
        mItem.Data = needed.ToValueByBID(value.num);
        mLblNum.Text = CostText.Of(value.num, needed.num);
    }
}
