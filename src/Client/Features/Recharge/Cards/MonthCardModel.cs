namespace Sixfold;

/// <summary>Cards for gold that pay some gold each day. The small one is type 0, the large one type 1.</summary>
[ForScripts]
public sealed class MonthCardModel : RemoteModel
{
    MonthCardValue mCards = new();

    public MonthCardModel() : base(25, ActionResult.Type.LABEL)
    {
        Answer<MonthCardValue>(12, cards =>
        {
            mCards = cards;
            NotifyAnObserver(MonthCardEventType.OPEN_MONTH_PAY, cards);
        });
        Answer<ASObject>(13, OnClaimed);
        Answer<ASObject>(14, (_, _) =>
        {
            LabelAlert.Show("购买成功");
            DoOpenMonthPay();
        }, refused: OnRefused);
    }

    public void DoOpenMonthPay() => Ask(12);

    public void DoGetMonthPayReward(int type) => Send(13, new ASObject { ["type"] = type });

    public void DoBuyMonthPay(int type) => Send(14, new ASObject { ["type"] = type });

    /// <summary>Some servers don't say what there was, which may be the gold of several days.</summary>
    void OnClaimed(ASObject reply, ASObject request)
    {
        NotifyAnObserver(MonthCardEventType.GET_MONTH_PAY_REWARD_SUCC, null);
        var told = ObjectHelper.Get<List<ResourceValue>>(reply["reward"]);
        RewardPopup.Show(told is { Count: > 0 } ? told : request.Int("type") == 0 ? mCards.reward : mCards.luxury.lux_reward);
        DoOpenMonthPay();
    }

    /// <summary>Who lacks the gold has been led to more of it already.</summary>
    void OnRefused(ASObject request)
    {
        DoOpenMonthPay();
        if (GlobalModel.GetUser().gold >= (request.Int("type") == 0 ? mCards.gold : mCards.luxury.lux_gold))
            NotifyAnObserver(MonthCardEventType.TO_RECHARGE, null);
    }
}
