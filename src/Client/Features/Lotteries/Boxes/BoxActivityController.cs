using System.Globalization;

namespace Sixfold;

/// <summary>Three kinds of boxes. What is missing of boxes and keys is bought on the way.</summary>
[ForScripts]
[OnTemplate("BoxActivity/BoxActivityModule")]
public sealed class BoxActivityController : EventController
{
    readonly Queue<ASObject> mPurchases = [];
    BoxActivityModel mModel;

    /// <summary>What is opened when all is bought.</summary>
    (int Box, int Count) mWanted;

    protected override void Hear()
    {
        mModel = ModelManager.GetModel<BoxActivityModel>();
        mPage.About = "一把钥匙开一个箱子，缺的当场就能买齐。\n每种箱子隔几天还能免费开一次。";
        this.Observe(mModel, BoxActivityModel.GET_BOXKEYLIST_RESULT, boxes => Show((BoxActivityVO)boxes!));
        this.Observe(mModel, BoxActivityModel.BUY_BOX_RESULT, _ => Next());
        this.Observe(mModel, BoxActivityModel.BUY_BOX_RESULT_FALSE, _ => mPurchases.Clear());
        this.Observe(mModel, BoxActivityModel.USE_BOX_RESULT, gains =>
        {
            ShowGains(ResourceValue.Merge((List<ResourceValue>)gains!));
            Ask();
        });
    }

    protected override void Ask() => mModel.DoGetBoxKeyListRequest();

    void Show(BoxActivityVO boxes)
    {
        if (float.TryParse(boxes.dis, CultureInfo.InvariantCulture, out var tenths))
            boxes.list.ForEach(kind => kind.dis = tenths / 10);
        mPage.Begin(0, text: (boxes.dis.Length > 0 ? $"[ffff00]限时{boxes.dis}折[-] " : "") + (boxes.time_str.Length > 0 ? $"限时折扣时间: {boxes.time_str}" : ""));
        Fill(boxes.list);
    }

    protected override void OnRow(string type, object? data)
    {
        if (data is not BoxActivityItemValue kind)
            return;
        if (type == BoxActivityItemRenderer.FREE)
        {
            mModel.DoUseDirect(new ASObject { ["type"] = 1, ["is_free"] = kind.ctid });
            return;
        }

        mWanted = (kind.Box, type == BoxActivityItemRenderer.TEN ? 10 : 1);
        // Nobody pays for boxes without the keys to them.
        if (!CostText.CanPay(BoxActivityItemRenderer.Price(kind, mWanted.Count)))
        {
            News.Tell(new Shortage(MajorType.Gold));
            return;
        }

        mPurchases.Clear();
        foreach (var item in (ReadOnlySpan<int>)[kind.Box, kind.Key])
            if (BoxActivityItemRenderer.Missing(item, mWanted.Count) is > 0 and var missing)
                mPurchases.Enqueue(new ASObject { ["shopid"] = BoxActivityItemRenderer.ShopRow(item)?.id ?? 0, ["num"] = missing, ["type"] = 1 });
        Next();
    }

    /// <summary>Buys, and opens after the last purchase.</summary>
    void Next()
    {
        if (mPurchases.TryDequeue(out var purchase))
            mModel.DoBuy(purchase);
        else if (ModelManager.GetModel<GlobalModel>().GetDirectByID(mWanted.Box) is { } boxes)
            mModel.DoUseDirect(new ASObject { ["type"] = 1, ["etid"] = boxes.etid, ["num"] = mWanted.Count });
    }
}
