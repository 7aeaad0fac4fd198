namespace Sixfold;

/// <summary>A place into which a thing can be put. An empty one shows a sign that asks for it.</summary>
[ForScripts]
public class DragonMaterial : Controller
{
    [Child("Default/Add")] protected Sprite mAdd;
    [Child("Default/Bg")] protected SceneObject mBg;
    [Child("Effect")] protected Sprite mEffect;
    [Child("Item")] protected UIGoodsItemRenderer mItemRender;

    /// <param name="data">None empties the place.</param>
    public virtual void SetData(object? data)
    {
        mEffect.Object.Active = false;
        mItemRender.Object.Active = data is not null;
        mAdd.Object.Active = mBg.Active = data is null;
        if (data is not null)
            mItemRender.Data = data;
    }
}
