using System.Globalization;

namespace Sixfold;

/// <summary>Asks how many to buy. It stays for the next goods.</summary>
[ForScripts]
[OnTemplate("Explore/ExploreExchange")]
public sealed class UIExploreExchange : UIScriptBehaviour
{
    const int mostAtOnce = 20;

    [Child("Form/Name")] Label mName;
    [Child("Form/Input")] Input mInput;
    [Child("Form/Reduce")] Button mReduce;
    [Child("Form/Reduce10")] Button mReduce10;
    [Child("Form/Increase")] Button mIncrease;
    [Child("Form/Increase10")] Button mIncrease10;
    [Child("Form/Price")] Label mPrice;
    [Child("Confirm")] Button mConfirm;
    [Child("Cancel")] Button mCancel;
    [Child("Close")] Button mClose;

    int mMax = 1;

    int Number => int.TryParse(mInput.Text, CultureInfo.InvariantCulture, out var number) ? number : 0;

    protected override void OnStart()
    {
        mInput.Changed.Add(_ => Write(Number));
        mReduce.Clicked.Add(() => Write(Number - 1));
        mReduce10.Clicked.Add(() => Write(Number - 10));
        mIncrease.Clicked.Add(() => Write(Number + 1));
        mIncrease10.Clicked.Add(() => Write(Number + mostAtOnce));
        mConfirm.Clicked.Add(OnConfirm);
        mCancel.Clicked.Add(Close);
        mClose.Clicked.Add(Close);
        base.OnStart();
    }

    protected override void CommitData()
    {
        if (mData is not ExploreShopValue { xml: var goods })
            return;
        mName.WriteName(goods.name, goods.quality);
        var affordable = goods.exchange_cost > 0
            ? ModelManager.GetModel<GlobalModel>().GetDirectCountByID(StoneRules.Paper) / goods.exchange_cost
            : GlobalModel.GetUser().gold / Math.Max(goods.exchange_costyb, 1);
        mMax = (int)Math.Clamp(affordable, 1, mostAtOnce);
        Write(1);
    }

    void Write(int number)
    {
        var text = $"{Math.Clamp(number, 1, mMax)}";
        if (mInput.Text != text)
            mInput.Text = text;
        if (mData is ExploreShopValue { xml: var goods })
            mPrice.Text = $"共需 {Number * (goods.exchange_cost > 0 ? goods.exchange_cost : goods.exchange_costyb)} {(goods.exchange_cost > 0 ? "黄符纸" : "元宝")}";
    }

    void OnConfirm()
    {
        if (mData is ExploreShopValue { xml: var goods })
            ModelManager.GetModel<ExploreModel>().DoExchange(goods.id, Number);
        Close();
    }

    void Close() => Object.Active = false;
}
