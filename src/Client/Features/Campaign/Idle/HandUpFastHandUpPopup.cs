/*
 * Asks whether to spend gold on two hours of the road, and calls the handler given to Show when
 * the player agrees and has attempts left. Show fills mData before it has the popup drawn, because
 * Left and CommitData read it. A higher VIP level or a new list draws it again, with limits and
 * price worked out afresh from the table row and mData.qjump. The request itself is left to the
 * handler.
 */
namespace Sixfold;

/// <summary>Two hours of the road at once, for gold. A higher VIP level allows more of them a day.</summary>
[ForScripts]
[OnTemplate("HandUp/HandUpFastHangUpPopup")]
public sealed class HandUpFastHandUpPopup : SinglePopup<HandUpFastHandUpPopup>
{
    [Child("Background/Title")] Label mLblTitle;
    [Child("Desc")] Label mLblDesc;
    [Child("Tips")] Label mLblTips;
    [Child("Bottom/Confirm")] Button mBtnConfirm;
    [Child("Bottom/Cancel")] Button mBtnCancel;

    HandUpBattleListValue mData;
    TypeEventHandler? mHandler;

    static int Vip => GlobalModel.GetUser().vip_lv;

    static XmlVip? Row => XmlModel.Get<XmlVip>(Vip);

    /// <summary>
    /// Null at the highest level in the table, which drops the hint about the next level and the
    /// way to recharge.
    /// </summary>
    static XmlVip? NextRow => XmlModel.Get<XmlVip>(Vip + 1);

    /// <summary>
    /// Allowed less used: with fast_time 3 and qjump 1, 2 are left. Without a table row none are
    /// allowed.
    /// </summary>
    int Left => (Row?.fast_time ?? 0) - mData.qjump;

    /// <summary>
    /// When no popup can be opened, the handler is dropped and never called.
    /// </summary>
    public static void Show(HandUpBattleListValue data, TypeEventHandler? handler)
    {
        if (OpenOne() is not { } popup)
            return;
        (popup.mData, popup.mHandler) = (data, handler);
        popup.InvalidNow();
    }

    protected override void OnStart()
    {
        // More of them may have been paid for from here, and each costs another price.
        this.Observe(ModelManager.GetModel<GlobalModel>(), GlobalEventType.VIP_LEVELUP, _ => InvalidNow());
        this.Observe(ModelManager.GetModel<HandUpModel>(), HandUpEventType.GET_HAND_UP_BATTLE_LIST_COMPLETE, OnList);
        mLblTitle.Text = "快速挂机";
        mBtnConfirm.Text = "确定";
        mBtnCancel.Text = "取消";
        mLblTips.Text = "挂机加速能恢复18点体力";
        base.OnStart();
    }

    /// <summary>A new day gives all of them back.</summary>
    void OnList(object? list)
    {
        // The event also comes without data after each fight, and then the present list is kept.
        mData = list as HandUpBattleListValue ?? mData;
        InvalidNow();
    }

    protected override void CommitData()
    {
        // A price that is not above 0 is taken as no attempt left, and the question gives way to
        // the notice.
        var question = new ExtraAttempts(Row?.fast_time ?? 0, Row?.fast_cost).Price(mData.qjump) is var price and > 0
            ? $"是否消耗{ColorConfig.YellowString}{price}元宝[-]挂机加速2小时?" : "今日的挂机加速已用完";
        // Shows the gain over the present level: 3 now and 5 at the next reads as 2 more.
        var more = NextRow is { } next ? $"，\n下级可额外购买数量[00ff00]{next.fast_time - (Row?.fast_time ?? 0)}[-]次" : "";
        mLblDesc.Text = $"{question}\n(当前VIP{Vip}，挂机加速剩余{ColorConfig.GreenString}{Left}/{Row?.fast_time}[-]次{more})";
    }

    public void OnClickConfirm()
    {
        if (Left > 0)
        {
            Close();
            mHandler?.Invoke("OnClickFastHandUp", null);
        }
        else if (NextRow is null)
        {
            LabelAlert.Show("快速挂机次数已用完");
        }
        else
        {
            Alert.Show("快速挂机次数已达上限，提升VIP等级可以获得更多的使用次数", "提示", Alert.YES, closeHandler: static answer =>
            {
                // Only the answer 1 goes on to recharge; any other just closes the message.
                if (answer == 1)
                    RechargePopup.Show(1);
            });
        }
    }
}
