namespace Sixfold;

public sealed partial class CityModel
{
    const int Taken = 1;
    const int Ready = 2;

    List<ServiceGiftVO> mLstService = [];
    int mServiceFlagNum;
    int mOnlineRewardCD;

    void RegisterReplies()
    {
        On(22, 1, OnShop);
        On(22, 5, static _ => { });
        On(23, 1, OnOnlineReward);
        On(24, 3, OnSign);
        mSocketManager.RegisterCallback(24, 5, OnServiceGifts, true);
        On(24, 9, OnLevelGifts);
        mSocketManager.RegisterCallback(25, 2, OnVipGift, true);
        mSocketManager.RegisterCallback(32, 7, OnSevenDay, true);
        mSocketManager.RegisterCallback(24, 27, OnLuxuryGifts, true);
        mSocketManager.RegisterCallback(23, 3, OnHeroShow, true);
        mSocketManager.RegisterCallback(38, 10, (reply, _) =>
        {
            if (ActionResult.Check(StatusOf(reply), alert: false, label: true))
                NotifyAnObserver(CityEventType.GET_INVITE_TIMES_SUCCEED, reply);
        }, true);
        mSocketManager.RegisterCallback(24, 42, (reply, _) => HideEnded(FestivalActivity, reply), true);
        mSocketManager.RegisterCallback(21, 9, (reply, _) =>
        {
            if (ActionResult.Check(StatusOf(reply), alert: false, label: true))
                NotifyAnObserver(CityEventType.OPEN_SERVER_LEADER_SUCCEED, ObjectHelper.Get<OpenDistrictLeaderValue>(reply));
        }, true);
    }

    /// <summary>A reply that says something only when it succeeded.</summary>
    void On(int module, int command, Action<ASObject> handle) => mSocketManager.RegisterCallback(module, command, (reply, _) =>
    {
        if (IsSuccess(reply))
            handle(reply!);
    }, true);

    static ActionResult? StatusOf(ASObject? reply) => reply?["actionResult"] is { } status ? ObjectHelper.Get<ActionResult>(status) : null;

    static bool IsSuccess(ASObject? reply) => StatusOf(reply)?.result == ActionResult.OK;

    /// <summary>Lights up as soon as something can be had for free, now or when its time has come.</summary>
    void OnShop(ASObject reply)
    {
        var shops = ObjectHelper.Get<List<ShopValue>>(reply["shopList"]);
        if (shops.Count == 0)
            return;
        var left = shops.Min(static shop => shop.downtime);
        if (left < 1)
        {
            UpdateFlag(ModuleName.Shop, true, 0);
            return;
        }

        UpdateManager.GetInstance().RemoveDelayCall(AskForShop);
        UpdateManager.GetInstance().DelayCall(AskForShop, left, null);
    }

    void AskForShop(object? sender) => mSocketManager.Ask(22, 1);

    void OnOnlineReward(ASObject reply)
    {
        if (reply["awardList"] is not ASObject award)
            return;
        var timers = UpdateManager.GetInstance();
        timers.RemoveTimerHandler(CountDownReward);
        mOnlineRewardCD = award.Int("reward_cd");
        switch (award.Int("action"))
        {
            case 1:
                UpdateFlag(ModuleName.OnlineReward, true, 0);
                UpdateRewardTime(0);
                break;
            case 2:
                UpdateVisible(ModuleName.OnlineReward, false);
                break;
            default:
                UpdateRewardTime(mOnlineRewardCD);
                if (mOnlineRewardCD > 0)
                    timers.AddTimerHandler(CountDownReward, 1, mOnlineRewardCD);
                break;
        }
    }

    void CountDownReward()
    {
        UpdateRewardTime(--mOnlineRewardCD);
        if (mOnlineRewardCD == 0)
            UpdateFlag(ModuleName.OnlineReward, true, 0);
    }

    void OnSign(ASObject reply) => ShowGifts(ModuleName.Sign, ObjectHelper.Get<List<ServiceGiftVO>>(reply["dayAwardList"]).ConvertAll(static gift => gift.flag));

    void OnLevelGifts(ASObject reply) => ShowGifts(ModuleName.LevelGift, ObjectHelper.Get<List<LevelGiftVO>>(reply["levelAwardList"]).ConvertAll(static gift => gift.flag));

    void ShowGifts(string name, List<int> flags)
    {
        if (flags.Count == 0)
            UpdateVisible(name, false);
        else
            UpdateFlag(name, flags.Contains(Ready), 0);
    }

    /// <summary>The gift screen asks the same without a type; those replies are its own.</summary>
    static bool IsOwn(ASObject? reply, ASObject? request) => request?.ContainsKey("type") == true && IsSuccess(reply);

    void OnServiceGifts(ASObject? reply, ASObject? request)
    {
        if (!IsOwn(reply, request))
            return;
        mLstService = [];
        mServiceFlagNum = 0;
        if (AddServiceGifts(reply!))
            return;
        UpdateFlag(ModuleName.ServiceGift, false, 0);
        mSocketManager.Ask(24, 27, new ASObject { ["type"] = 1 });
    }

    void OnLuxuryGifts(ASObject? reply, ASObject? request)
    {
        if (!IsOwn(reply, request) || AddServiceGifts(reply!))
            return;
        if (mServiceFlagNum != mLstService.Count)
        {
            UpdateFlag(ModuleName.ServiceGift, false, 0);
            return;
        }

        GlobalModel.GetUser().service_gift = 0;
        UpdateVisible(ModuleName.ServiceGift, false);
    }

    /// <summary>True when a day can be claimed, which the button then shows.</summary>
    bool AddServiceGifts(ASObject reply)
    {
        var gifts = ObjectHelper.Get<List<ServiceGiftVO>>(reply["dayAwardList"]);
        GlobalModel.GetUser().service_gift = 1;
        UpdateVisible(ModuleName.ServiceGift, true);
        mLstService.AddRange(gifts);
        mServiceFlagNum += gifts.Count(static gift => gift.flag == Taken);
        if (!gifts.Exists(static gift => gift.flag == Ready))
            return false;
        UpdateFlag(ModuleName.ServiceGift, true, 0);
        return true;
    }

    /// <summary>Asked once at the start and again at each VIP level; the shop asks the same for itself.</summary>
    void OnVipGift(ASObject? reply, ASObject? request)
    {
        mSocketManager.RemoveCallback(25, 2, OnVipGift);
        if (!IsSuccess(reply) || reply!.Int("can_buy") != 1)
            return;
        ModelManager.GetModel<ShopModel>().NewVipGift = true;
        UpdateFlag(ModuleName.Shop, true, 0);
    }

    /// <summary>Its button is hidden until the server says that the event runs.</summary>
    void OnSevenDay(ASObject? reply, ASObject? request)
    {
        if (IsSuccess(reply))
            UpdateVisible(SevenDay, true);
        else
            HideEnded(SevenDay, reply);
    }

    /// <summary>Of the gifts that are asked for here.</summary>
    void INoticed.OnNotice(string type)
    {
        if (type == "task_seven_day")
            UpdateFlag(SevenDay, true, 0);
        else if (type == "luxury_sign")
            UpdateFlag(ModuleName.ServiceGift, true, 0);
    }

    void HideEnded(string name, ASObject? reply)
    {
        if (StatusOf(reply)?.result == ActionResult.FAIL)
            UpdateVisible(name, false);
    }

    void OnHeroShow(ASObject? reply, ASObject? request)
    {
        if (ActionResult.Check(StatusOf(reply), false))
            NotifyAnObserver(CityEventType.HERO_SHOW_ACTIVITY, new HeroShowActivityRewardVO
            {
                heroShowOnlineVO = ObjectHelper.Get<HeroShowOnlineVO>(reply),
                listRes = GetHeroShowGifts(),
            });
    }

    /// <summary>What the running events put on the stage.</summary>
    static List<ResourceValue> GetHeroShowGifts()
    {
        var running = ModelManager.GetModel<GlobalModel>().ActivityCollect;
        return
        [
            .. from row in XmlModel.GetAll<XmlHuodongHeroShow>()
               from active in running
               where row.realid == active.id && row.huodongid == active.seri && !string.IsNullOrEmpty(row.gift)
               from gift in ResourceValue.ParseAll(row.gift.Replace(':', ','))
               select gift,
        ];
    }
}
