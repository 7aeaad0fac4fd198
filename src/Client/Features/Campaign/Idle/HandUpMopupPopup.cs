/*
 * Lets the player choose between sweeping once and five times, and leaves the sweep itself to the
 * handler given to Show. The handler hears "OnClickMopup" with the number of times, after the
 * popup has been told to close.
 */
namespace Sixfold;

/// <summary>Sweeps the present stage once, or five times.</summary>
[ForScripts]
[OnTemplate("HandUp/HandUpMopupPopup")]
public sealed class HandUpMopupPopup : SinglePopup<HandUpMopupPopup>
{
    /// <summary>
    /// VIP 6 reads as 1 and VIP 7 as 3, in step with the text set in OnStart. The factor is only
    /// displayed here and is not passed to the handler.
    /// </summary>
    const int generousVip = 7;

    [Child("Background/Title")] Label mLblTitle;
    [Child("Desc")] Label mLblDesc;
    [Child("Tips")] Label mLblTips;
    [Child("Bottom/MopupFive")] Button mBtnMopupFive;
    [Child("Bottom/MopupOne")] Button mBtnMopupOne;

    TypeEventHandler? mHandler;

    public static void Show(TypeEventHandler? handler)
    {
        if (OpenOne() is not { } popup)
            return;
        popup.mHandler = handler;
        popup.InvalidNow();
    }

    protected override void OnStart()
    {
        mLblTitle.Text = "扫荡";
        mLblDesc.Text = "·扫荡将会获得大量铜币，有机会获得升阶石、元宝等资源。\n·200关后扫荡有机会获得符石礼盒。\n·扫荡和挑战关卡共用挑战时间，每次扫荡消耗4点体力。\n·VIP7或以上扫荡将会获得[00ff00]3倍[-]奖励";
        mBtnMopupFive.Text = "扫荡5次";
        mBtnMopupOne.Text = "扫荡1次";
        base.OnStart();
    }

    protected override void CommitData()
    {
        var vip = GlobalModel.GetUser().vip_lv;
        mLblTips.Text = $"当前VIP{vip}奖励倍数:{(vip < generousVip ? 1 : 3)}";
    }

    public void OnMopupFive() => Sweep(5);

    public void OnMopupOne() => Sweep(1);

    void Sweep(int times)
    {
        Close();
        mHandler?.Invoke("OnClickMopup", times);
    }
}
