/*
 * Draws one of the merchant's goods: finds its price by sid, leaves the common parts to the base
 * class and adds a label for heroes the player already uses.
 */
namespace Sixfold;

/// <summary>One goods of the merchant with its price.</summary>
[ForScripts]
[OnTemplate("SecretStore/SecretStoreItemRenderer")]
public sealed class UISecretStoreItemRenderer : UIStoreGoodsRenderer<SecretStoreItemValue>
{
    [Child("PartnerOrHero")] SceneObject mGoPartnerOrHero;
    [Child("PartnerOrHero/Label")] Label mLblPartnerOrHero;

    protected override string BuyEvent => SecretStoreEventType.CLICK_BUY;

    protected override void Show(SecretStoreItemValue goods)
    {
        var price = XmlModel.Get<XmlMystery>(goods.sid);
        // Without a price entry null is passed on, and the price tag keeps what it had.
        Show(new ResourceValue { bid = goods.bid, id = goods.id, num = goods.num },
            price is null ? null : ResourceValue.Of(price.spend_type, price.spend_num), goods.has != 0);
        // The line-up is tested first and would win if both marks were set.
        mLblPartnerOrHero.Text = goods.isOnline ? ColorConfig.OrangeString + "出战中" : goods.isPartner ? ColorConfig.GreenString + "小武将" : "";
        mGoPartnerOrHero.Active = goods.isOnline || goods.isPartner;
    }
}
