namespace Sixfold;

/// <summary>A place in a store that sells each of its goods once: the goods, its price, and whether it is gone.</summary>
public abstract class UIStoreGoodsRenderer<T> : UIItemRenderer
{
    [Child("ItemName")] Label labelItemName;
    [Child("ItemPrice")] PriceTag itemPrice;
    [Child("Buy")] Button buttonBuy;
    [Child("SoldOut")] SceneObject mSoldOut;

    UIGoodsItemRenderer itemRenderer;

    /// <summary>What the store hears of a press on the button.</summary>
    protected abstract string BuyEvent { get; }

    public void OnClickBuy() => eventHandler?.Invoke(BuyEvent, Data);

    public void OnClickItem(string type, object? data) => UIGoodsItemRenderer.ShowTapped(type, data);

    protected override void OnStart()
    {
        itemRenderer = UIGoodsItemRenderer.Make(Object);
        itemRenderer.Object.Position = new Vector2(0, -2);
        itemRenderer.GoodName.Object.Active = false;
        itemRenderer.eventHandler = OnClickItem;
        itemRenderer.onValidate = CopyName;
        ShowOffer(false);
        base.OnStart();
    }

    protected sealed override void CommitData()
    {
        ShowOffer(Data is T);
        if (Data is T goods)
            Show(goods);
    }

    protected abstract void Show(T goods);

    /// <param name="owned">What the player has of that money, where only the store counts it.</param>
    protected void Show(ResourceValue goods, ResourceValue? price, bool isSold, long? owned = null)
    {
        itemRenderer.Data = goods.ToValueByBID();
        if (price is not null)
            itemPrice.Show(price, owned);
        buttonBuy.Usable = !isSold;
        mSoldOut.Active = isSold;
    }

    /// <summary>An empty place has nothing but its row.</summary>
    void ShowOffer(bool isShown)
    {
        itemRenderer.Object.Active = isShown;
        itemPrice.Object.Active = isShown;
        buttonBuy.Object.Active = isShown;
        labelItemName.Object.Active = isShown;
        mSoldOut.Active &= isShown;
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
