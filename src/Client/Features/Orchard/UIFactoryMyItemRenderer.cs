/*
 * Shows the player's own tree with its time and load, or a faded picture when the data is no
 * FactoryUserInfoValue. HoldClock drives ShowTime from start_time on.
 */
namespace Sixfold;

/// <summary>The player's own tree, or that he has none.</summary>
[ForScripts]
[OnTemplate("Factory/FactoryModule", "Top/MyFactory/FactoryMyItemRender")]
public sealed class UIFactoryMyItemRenderer : UIItemRenderer
{
    public const string ITEM_CLICK = "ClickCopperItem";

    [Child("Item")] Sprite mItem;
    [Child("Label/LabelStatus")] Label mLblStatus;
    [Child("Label/LabelTime")] Label mLblTime;
    [Child("Load")] Label mLblLoad;
    [Child] HoldClock mClock;

    protected override void CommitData()
    {
        var own = mData as FactoryUserInfoValue;
        mItem.Picture = own is null ? "copper_1" : $"copper_{XmlModel.Get<XmlFactory>(own.ftype)?.quality ?? 1}a";
        mItem.Alpha = own is null ? 0.5f : 1;
        mLblStatus.Text = own is null ? "未占领" : ColorConfig.YellowString + "占领中";
        // Emptied before Begin, which fills both labels at once; without a start time they stay
        // empty.
        mLblTime.Text = mLblLoad.Text = "";
        if (own is { start_time: > 0 })
            mClock.Begin(own.start_time, ShowTime);
        else
            mClock.Stop();
    }

    /// <summary>A row's words are for the time before it.</summary>
    void ShowTime(long held)
    {
        mLblTime.Text = TimeHelper.GetString(held);
        var rows = XmlModel.GetAll<XmlFactoryOverload>();
        // Takes the first row whose time is still ahead, which needs rows in rising order. With
        // rows at 3600 and 7200, 3599 seconds give the first, 3600 already the second, and
        // anything from 7200 on keeps the last.
        if ((rows.Find(row => row.hold_time > held) ?? rows.LastOrDefault()) is { } row)
            mLblLoad.Text = $"负载: {ColorConfig.GetColorStr(row.color)}{row.overload_des}[-]";
    }

    protected override void OnClick()
    {
        if (mData is null)
            LabelAlert.Show("暂未占领工厂");
        else
            eventHandler?.Invoke(ITEM_CLICK, mData);
    }
}
