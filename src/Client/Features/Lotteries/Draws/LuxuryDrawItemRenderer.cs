namespace Sixfold;

/// <summary>One of the things that luck may bring: in the dark until the light falls on it, and framed when it is won.</summary>
[ForScripts]
[OnTemplate("LuxuryDraw/LuxuryDrawItemRenderer")]
public sealed class LuxuryDrawItemRenderer : Cell<ResourceValue>
{
    [Child("Item")] UIGoodsItemRenderer mItemRender;
    [Child("OverLay")] SceneObject mOverLay;
    [Child("HightLight")] SceneObject mSprHightLight;

    public void SetHightLightVisiable(bool visible) => mSprHightLight.Active = visible;

    protected override void OnStart()
    {
        mItemRender.eventHandler = (_, data) => UIGoodsItemRenderer.ShowItem(data);
        base.OnStart();
    }

    protected override void Show(ResourceValue thing)
    {
        mItemRender.Data = thing.ToValue();
        mOverLay.Active = thing.tid != 0;
    }
}
