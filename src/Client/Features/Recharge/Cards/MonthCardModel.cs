namespace Sixfold;

/// <summary>Cards for gold that pay some gold each day. The small one is type 0, the large one type 1.</summary>
[ForScripts]
public sealed class MonthCardModel : RemoteModel
{
    /// <summary>With a <see cref="MonthCardValue"/>.</summary>
    public const string OPEN_MONTH_PAY = "Open_month_pay";
    public const string GET_MONTH_PAY_REWARD_SUCC = "Get_month_pay_reward_succ";

    public MonthCardModel() : base(25, ActionResult.Type.LABEL)
    {
        Answer<MonthCardValue>(12, OPEN_MONTH_PAY);
        Answer<ASObject>(13, reply =>
        {
            NotifyAnObserver(GET_MONTH_PAY_REWARD_SUCC, null);
            RewardPopup.Show(ObjectHelper.Get<List<ResourceValue>>(reply["reward"]));
            DoOpenMonthPay();
        });
        Answer<ASObject>(14, _ =>
        {
            LabelAlert.Show("购买成功");
            DoOpenMonthPay();
        });
    }

    public void DoOpenMonthPay() => Ask(12);

    public void DoGetMonthPayReward(int type) => Send(13, new ASObject { ["type"] = type });

    public void DoBuyMonthPay(int type) => Send(14, new ASObject { ["type"] = type });
}
