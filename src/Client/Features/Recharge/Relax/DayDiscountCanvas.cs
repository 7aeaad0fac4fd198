namespace Sixfold;

/// <summary>What can be had cheaply on a day, by whoever has recharged enough.</summary>
[ForScripts]
public sealed class DayDiscountCanvas : DataView<RechargeRelaxAccListValue>
{
    /// <summary>Hears "OnClickBuy" with the day.</summary>
    public TypeEventHandler? eventHandler;

    [Child("Label")] Label mAbout;
    [Child("Goods")] Grid mGoods;
    [Child("Price")] PriceTag mPrice;
    [Child("ReceiveBtn")] Button mBuy;

    public void OnClickBuy() => eventHandler?.Invoke("OnClickBuy", mData);

    protected override void CommitData()
    {
        if (mData is not { } day)
            return;
        RewardCells.Fill(mGoods, RewardCells.ByKind(day.change.changelist));
        mAbout.Text = $"充值[ffff00]{day.ngold}[-]元宝可2折兑换超值奖励";
        mBuy.ShowClaim(day.change.cs);
        mPrice.Show(ResourceValue.Gold(day.change.changegold));
    }
}
