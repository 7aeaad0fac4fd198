/*
 * Shows the prizes and boxes of a recharge event and opens a box when the server grants it. The
 * state lives in the model: an answer to Ask replaces it, while OnWon changes it in place, and
 * both then draw through Refresh. A new recharge is seen only after Ask, which the recharge popup
 * gets as its callback.
 */
namespace Sixfold;

/// <summary>Ten prizes, and ten boxes that recharges open one after the other.</summary>
[ForScripts]
[OnTemplate("BadGoldEgg/BadGoldEggModule")]
public sealed class BadGoldEggController : EventController
{
    const string closed = "gold_normal0";
    const string open = "gold_normal2";

    [Children("PreviewCanvas/Grid")] UIGoodsItemRenderer[] mPrizes = [];
    [Children("DayRwardCanvas/Grid")] Button[] mBoxes = [];
    [Child("DayRwardCanvas/Label")] Label mDayRwardLabel;
    [Child("DayRwardCanvas/DayRechargeLabel")] Label mDayRechargeLabel;

    BadGoldEggModel mModel;

    protected override void Hear()
    {
        mModel = ModelManager.GetModel<BadGoldEggModel>();
        foreach (var prize in mPrizes)
            prize.eventHandler = UIGoodsItemRenderer.ShowTapped;
        foreach (var (place, box) in mBoxes.Index())
            box.Clicked.Add(() => OnBox(place));
        this.Observe(mModel, BadGoldEggEventType.OPEN_EGG_SUCC, _ =>
        {
            mPage.Begin(mModel.GetOpenEggListVO!.remainingTime, Ask);
            Refresh(mModel.GetOpenEggListVO);
        });
        this.Observe(mModel, BadGoldEggEventType.GET_EGG_REWARD_SUCC, sid => OnWon((int)sid!));
    }

    protected override void Ask() => mModel.DoOpenEgg(mActivityID);

    public void OnRecharge() => RechargePopup.Show(1, _ => Ask());

    void Refresh(OpenEggListVO boxes)
    {
        mPage.About = $"每充值[ffff00]{boxes.ngold}[-]元宝，可获得[ffff00]1[-]次开箱机会，\n每日最大可拥有[ffff00]{boxes.maxnum}[-]次开箱机会！";
        mDayRwardLabel.Text = $"今日剩余次数：[00ff00]{boxes.Left}[-]";
        mDayRechargeLabel.Text = $"今日充值：{boxes.tnum}";
        foreach (var (cell, prize) in mPrizes.Zip(boxes.listInfo))
        {
            cell.Data = RewardCells.ByKind(prize.Prize);
            cell.Object.Find("Have")!.Active = prize.showid == 1;
        }

        // Boxes open from the front, whichever was touched: with three prizes won, places 0 to 2
        // are open.
        foreach (var (place, box) in mBoxes.Index())
            box.Normal = box.Hover = box.Pressed = place < boxes.Won ? open : closed;
    }

    void OnBox(int place)
    {
        // Before the first answer Won is null, the comparison is false and the request goes out.
        if (place < mModel.GetOpenEggListVO?.Won)
            LabelAlert.Show("该宝箱已领取");
        else
            mModel.DoGetEggReward(mActivityID);
    }

    void OnWon(int sid)
    {
        if (mModel.GetOpenEggListVO is not { } boxes || mModel.GetEggRewardBySid(sid) is not { } prize)
            return;
        // Both marks are kept by hand because no new state is asked for: dnum lowers the chances
        // left, showid opens one more box. They must be set before Refresh.
        boxes.dnum++;
        prize.showid = 1;
        ShowGains([prize.Prize]);
        Refresh(boxes);
    }
}
