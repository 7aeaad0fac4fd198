/*
 * Draws the number of one offer and marks it if it is VipLimitPopup.Chosen, so the popup must set
 * its offer before these rows are drawn.
 */
namespace Sixfold;

/// <summary>The number of a limited offer.</summary>
[ForScripts]
[OnTemplate("Controls/VipLimitTitleItemRenderer")]
public sealed class UIVipLimitTitleItemRenderer : Cell<VipLimitChangerShopVO>
{
    [Child("Label")] Label mOrder;

    public void OnSelect() => eventHandler?.Invoke("VipLimitTitleSelect", Record);

    protected override void Show(VipLimitChangerShopVO offer)
    {
        mOrder.Text = $"{offer.order}";
        Object.Get<Sprite>()!.Picture = offer == VipLimitPopup.Chosen ? "row_chosen" : "row";
    }
}
