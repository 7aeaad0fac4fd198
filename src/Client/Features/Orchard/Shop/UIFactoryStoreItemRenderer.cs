namespace Sixfold;

/// <summary>One of the goods in the orchard's shop. While it is cheaper, its usual price stands beside the new one.</summary>
[ForScripts]
[OnTemplate("Factory/FactoryStoreItemRender")]
public sealed class UIFactoryStoreItemRenderer : UIStoreGoodsRenderer<FactoryShopValue>
{
    [Child("OldItemPrice")] SceneObject mOldItemPrice;
    [Child("OldItemPrice/TypeIcon")] Sprite mMoney;
    [Child("OldItemPrice/Price")] OldPrice mOldPrice;
    [Child("OldItemPrice/Discount")] Label mDiscount;

    protected override string BuyEvent => "OnClickBuy";

    protected override void Show(FactoryShopValue goods)
    {
        Show(goods.give, goods.Cost, goods.has != 0, goods.price.id == MajorType.OrchardCoin ? ModelManager.GetModel<FactoryModel>().Shop?.vgold : null);
        mOldItemPrice.Active = goods.Saved > 0;
        PriceTag.Draw(mMoney, goods.price);
        mOldPrice.Write(StringHelper.Short(goods.price.num));
        mDiscount.Text = $"-{StringHelper.Percent(goods.Saved)}";
    }
}
