/*
 * Keeps the city's buttons for online rewards, sign-in, level gifts and service gifts in step with
 * the server. AskFirst sends the opening questions, and the answers become flags, visibility or a
 * remaining time on CityModel. Online rewards run a timer towards mRewardTime. Service gifts may
 * take two questions, 5 and then 27, whose days gather in mDays until it is known whether any is
 * left.
 */
namespace Sixfold;

/// <summary>What the buttons of the daily rewards show: whether something can be claimed, how long it takes, and whether anything is left at all.</summary>
sealed class DailyRewardMarks : RemoteModel, INoticed
{
    const int Taken = 1;
    const int Ready = 2;

    /// <summary>
    /// Sent with questions 5 and 27. The key "type" is found again in the request that comes with
    /// the answer, and marks it as asked from here.
    /// </summary>
    static readonly ASObject forMarks = new() { ["type"] = 1 };

    List<ServiceGiftVO> mDays = [];

    /// <summary>In the server's time.</summary>
    int mRewardTime;

    public DailyRewardMarks() : base(24, ActionResult.Type.NONE)
    {
        Answer<ASObject>(1, OnOnlineReward, of: 23);
        Answer<ASObject>(3, reply => ShowGifts(ModuleName.Sign, ObjectHelper.Get<List<ServiceGiftVO>>(reply["dayAwardList"]).ConvertAll(static gift => gift.flag)));
        Answer<ASObject>(5, OnDays);
        // Taken gifts are dropped first, so flags 1, 1 leave an empty list and hide the button,
        // while 1, 3 leave it visible without a mark.
        Answer<ASObject>(9, reply => ShowGifts(ModuleName.LevelGift, ObjectHelper.Get<List<LevelGiftVO>>(reply["levelAwardList"]).ConvertAll(static gift => gift.flag).FindAll(static flag => flag != Taken)));
        Answer<ASObject>(27, OnLuxury);
    }

    static CityModel City => ModelManager.GetModel<CityModel>();

    [FirstQuestion]
    static void AskFirst()
    {
        var marks = ModelManager.GetModel<DailyRewardMarks>();
        ModelManager.GetModel<OnlineRewardModel>().DoGetOnlineAwardListRequest();
        marks.Ask(3);
        marks.Ask(5, forMarks);
        marks.Ask(9);
    }

    /// <summary>There may be a gift for it.</summary>
    [Hears]
    static void OnLevel(LevelReached level) => Questions.AskAgain(static () => ModelManager.GetModel<DailyRewardMarks>().Ask(9));

    void INoticed.OnNotice(string type)
    {
        if (type == "luxury_sign")
            City.UpdateFlag(ModuleName.ServiceGift, true, 0);
    }

    void OnOnlineReward(ASObject reply)
    {
        if (reply["awardList"] is not ASObject award)
            return;
        var timers = UpdateManager.GetInstance();
        // Each answer starts over, so a countdown from an earlier one must be gone before another
        // may be added.
        timers.RemoveTimerHandler(CountDown);
        var left = award.Int("reward_cd");
        // Kept as a moment rather than a count, so late ticks do no harm: at server time 1000 a
        // reward_cd of 90 gives 1090, and at 1030 the countdown shows 60.
        mRewardTime = TimeHelper.ServerTime + left;
        switch (award.Int("action"))
        {
            case 1:
                City.UpdateFlag(ModuleName.OnlineReward, true, 0);
                City.UpdateRewardTime(0);
                break;
            case 2:
                City.UpdateVisible(ModuleName.OnlineReward, false);
                break;
            default:
                City.UpdateFlag(ModuleName.OnlineReward, false, 0);
                City.UpdateRewardTime(left);
                if (left > 0)
                    timers.AddTimerHandler(CountDown, 1, -1);
                break;
        }
    }

    void CountDown()
    {
        var left = Math.Max(0, mRewardTime - TimeHelper.ServerTime);
        City.UpdateRewardTime(left);
        if (left > 0)
            return;
        // The timer was added without an end, so it has to be removed here once the time is up.
        UpdateManager.GetInstance().RemoveTimerHandler(CountDown);
        City.UpdateFlag(ModuleName.OnlineReward, true, 0);
    }

    static void ShowGifts(string name, List<int> flags)
    {
        if (flags.Count == 0)
            City.UpdateVisible(name, false);
        else
            City.UpdateFlag(name, flags.Contains(Ready), 0);
    }

    /// <summary>The screen of these gifts asks the same without a type; those answers are its own.</summary>
    void OnDays(ASObject reply, ASObject request)
    {
        if (!request.ContainsKey("type"))
            return;
        // A new round begins with the login days; those of question 27 are added to them later.
        mDays = [];
        // Add sets the flag from its own reply alone. Asking 27 after a login day was found ready
        // could switch the flag off again, so it is asked only when none is.
        if (!Add(reply))
            Ask(27, forMarks);
    }

    void OnLuxury(ASObject reply, ASObject request)
    {
        // The order matters: Add has effects and must not run for the other screen's answers, and
        // mDays holds both lists only after it. The button goes only if all days are taken; a
        // single day with flag 3 keeps it.
        if (!request.ContainsKey("type") || Add(reply) || mDays.Exists(static gift => gift.flag != Taken))
            return;
        GlobalModel.GetUser().service_gift = 0;
        City.UpdateVisible(ModuleName.ServiceGift, false);
    }

    /// <summary>True when a day can be claimed, which the button then shows.</summary>
    bool Add(ASObject reply)
    {
        var days = ObjectHelper.Get<List<ServiceGiftVO>>(reply["dayAwardList"]);
        // Shows the button for any answer. OnLuxury takes this back afterwards if nothing is left.
        GlobalModel.GetUser().service_gift = 1;
        City.UpdateVisible(ModuleName.ServiceGift, true);
        mDays.AddRange(days);
        var isReady = days.Exists(static gift => gift.flag == Ready);
        City.UpdateFlag(ModuleName.ServiceGift, isReady, 0);
        return isReady;
    }
}
