namespace Sixfold;

/// <summary>The number of a limited offer.</summary>
[ForScripts]
[OnTemplate("Controls/VipLimitTitleItemRenderer")]
public sealed class UIVipLimitTitleItemRenderer : UIItemRenderer
{
    [Child("Label")] Label mOrder;

    public void OnSelect() => eventHandler?.Invoke("VipLimitTitleSelect", mData);

    protected override void CommitData()
    {
        mOrder.Text = $"{(mData as VipLimitChangerShopVO)?.order}";
        Object.Get<Sprite>()!.Picture = mData == VipLimitPopup.Chosen ? "row_chosen" : "row";
    }
}
