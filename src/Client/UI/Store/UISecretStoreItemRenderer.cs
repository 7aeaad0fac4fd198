namespace Sixfold;

/// <summary>One goods of the merchant with its price.</summary>
[ForScripts]
[OnTemplate("SecretStore/SecretStoreItemRenderer")]
public sealed class UISecretStoreItemRenderer : UIItemRenderer
{
    [Child("ItemName")] Label labelItemName;
    [Child("ItemPrice")] SceneObject itemPrice;
    [Child("ItemPrice/Price")] Label labelItemPrice;
    [Child("ItemPrice/TypeIcon")] Sprite spriteTypeIcon;
    [Child("Buy")] Button buttonBuy;
    [Child("SoldOut")] SceneObject mSoldOut;
    [Child("PartnerOrHero")] SceneObject mGoPartnerOrHero;
    [Child("PartnerOrHero/Label")] Label mLblPartnerOrHero;

    UIGoodsItemRenderer itemRenderer;

    public void OnClickBuy()
    {
        AudioManager.PlayButtonSound();
        eventHandler?.Invoke(SecretStoreEventType.CLICK_BUY, Data);
    }

    public void OnClickItem(string type, object? data) => UIGoodsItemRenderer.ShowTapped(type, data);

    protected override void OnStart()
    {
        buttonBuy.Clicked.Add(OnClickBuy);
        itemRenderer = UIGoodsItemRenderer.Make(Object);
        itemRenderer.Object.Position = new Vector2(0, -2);
        itemRenderer.GoodName.Object.Active = false;
        itemRenderer.eventHandler = OnClickItem;
        itemRenderer.onValidate = CopyName;
        ShowOffer(false);
        base.OnStart();
    }

    protected override void CommitData()
    {
        if (Data is not SecretStoreItemValue goods)
            return;
        ShowOffer(true);
        itemRenderer.Data = new ResourceValue { bid = goods.bid, id = goods.id, num = goods.num }.ToValueByBID();
        if (XmlModel.Get<XmlMystery>(goods.sid) is { } price)
        {
            if (price.spend_type is MajorType.SoulJade or MajorType.Gold)
                spriteTypeIcon.Picture = price.spend_type == MajorType.Gold ? "gold" : "ghost";
            labelItemPrice.Text = $"{price.spend_num}";
        }

        buttonBuy.Usable = goods.has == 0;
        mSoldOut.Active = goods.has != 0;
        mLblPartnerOrHero.Text = goods.isOnline ? ColorConfig.OrangeString + "出战中" : goods.isPartner ? ColorConfig.GreenString + "小武将" : "";
        mGoPartnerOrHero.Active = goods.isOnline || goods.isPartner;
    }

    /// <summary>An empty place has nothing but its row.</summary>
    void ShowOffer(bool isShown)
    {
        itemRenderer.Object.Active = isShown;
        itemPrice.Active = isShown;
        buttonBuy.Object.Active = isShown;
    }

    /// <summary>The goods cell knows name and colour once it has drawn itself.</summary>
    void CopyName()
    {
        var name = itemRenderer.GoodName;
        labelItemName.Text = name.Text;
        labelItemName.Tint = name.Tint;
        labelItemName.OutlineColour = name.OutlineColour;
    }
}
