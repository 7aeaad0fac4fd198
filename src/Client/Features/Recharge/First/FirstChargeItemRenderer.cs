namespace Sixfold;

/// <summary>One of the gifts. What matters most, which has a tid of 1, shines.</summary>
[ForScripts]
[OnTemplate("FirstCharge/FirstChargeItemRenderer")]
public sealed class FirstChargeItemRenderer : Cell<ResourceValue>
{
    [Child("Item")] UIGoodsItemRenderer mItem;
    [Child("Effect")] SceneObject mEffect;

    protected override void OnStart()
    {
        mItem.eventHandler = UIGoodsItemRenderer.ShowTapped;
        base.OnStart();
    }

    protected override void Show(ResourceValue gift)
    {
        mItem.Data = gift.ToValueByBID();
        mEffect.Active = gift.tid == 1;
    }
}
