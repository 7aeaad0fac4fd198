namespace Sixfold;

/// <summary>
/// Finds out what is missing to open one box or ten, and says so with the fields of the request that gets it. Between two openings it offers the next.
/// Its data is a <see cref="BoxActivityItemValue"/>.
/// </summary>
[ForScripts]
[OnTemplate("BoxActivity/BoxActivityModule", "BoxActivityBuyCanvas")]
public sealed class BoxActivityBuyCanvas : UIScriptBehaviour
{
    const int one = 1;
    const int ten = 10;

    [Child("BtnCanvas")] SceneObject mBtnPnl;
    [Child("BtnCanvas/OnePrice")] PriceTag mLblOneMore;
    [Child("BtnCanvas/TenPrice")] PriceTag mLblTenMore;

    public void OnClickOne() => Raise(BoxActivityEventType.BUY_BOX, kind => Purchase(kind.Box, one - kind.boxnum));

    public void OnClickTen() => Raise(BoxActivityEventType.BUY_BOX_TEN, kind => Purchase(kind.Box, ten - kind.boxnum));

    public void OnClickOneKey() => Raise(BoxActivityEventType.BUY_KEY, kind => Purchase(kind.Key, one - kind.keynum));

    public void OnClickTenKey() => Raise(BoxActivityEventType.BUY_KEY, kind => Purchase(kind.Key, ten - kind.keynum));

    public void OnUseBox(int num) => Raise(BoxActivityEventType.USE_BOX, kind => new ASObject
    {
        ["type"] = 1,
        ["etid"] = ModelManager.GetModel<GlobalModel>().GetDirectByID(kind.Box)?.etid ?? 0,
        ["num"] = num,
    });

    /// <summary>Offers one more and ten more.</summary>
    public void OnCreateBtnPnl(object data)
    {
        Object.Active = mBtnPnl.Active = true;
        Data = data;
    }

    public void OnClickClose() => Object.Active = mBtnPnl.Active = false;

    protected override void CommitData()
    {
        if (Data is not BoxActivityItemValue kind)
            return;
        kind.CountOwned();
        mLblOneMore.Show(ResourceValue.Gold(kind.Price(one)));
        mLblTenMore.Show(ResourceValue.Gold(kind.Price(ten)));
        if (kind.buyType != 1)
            return;
        kind.buyType = 0;
        if (kind.ctime == 0)
            Raise(BoxActivityEventType.USE_BOX, static free => new ASObject { ["type"] = 1, ["is_free"] = free.ctid });
        else
            OnClickOne();
    }

    void Raise(string type, Func<BoxActivityItemValue, ASObject> request)
    {
        if (Data is not BoxActivityItemValue kind)
            return;
        // What was bought before lies in the bag by now.
        kind.CountOwned();
        onTrigger?.Invoke(type, request(kind));
    }

    static ASObject Purchase(int item, long missing) => new() { ["shopid"] = BoxActivityItemValue.ShopRow(item)?.id ?? 0, ["num"] = Math.Max(0, missing), ["type"] = 1 };
}
