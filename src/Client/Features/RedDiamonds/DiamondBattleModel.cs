/*
 * Speaks with the server about the red diamonds and turns its answers into events for the screen.
 * The constructor binds each numbered answer to a handler, which updates the state first and then
 * notifies. A dig begins in OnChosen, which finds the picked mine in the last offer and stores it
 * in User.diamond, and ends with the pushed OnDigEnd, which clears it. The last info stays in
 * mInfo, so that the mark for something waiting can be worked out between answers.
 */
namespace Sixfold;

/// <summary>The contest for red diamonds: an hour in the evening in which players dig, and rob each other.</summary>
[ForScripts]
public sealed class DiamondBattleModel : RemoteModel, IDiamondBattleModel, IReconnected
{
    const int pushes = 100;
    const int digEnd = 123;

    /// <summary>As the server has said it last; everything that is sent repeats it.</summary>
    public int is_cross;

    /// <summary>What was gained today, each thing once.</summary>
    public List<ResourceValue> valList = [];

    DiamondBattleSendVO mOffer = new();
    DiamondBattleInfoValue? mInfo;

    /// <summary>When the mine opens or closes.</summary>
    int mTurn;

    public DiamondBattleModel() : base(39)
    {
        // The same question is also put about opening times; answers to those requests are not
        // taken here.
        Answer<DiamondBattleInfoValue>(1, OnInfo, ActionResult.Type.NONE, isOwn: static request => !ActivityModel.IsAboutOpening(request));
        Answer<DiamondBattleSendVO>(2, OnOffer, refused: OnRefused);
        Answer<ASObject>(3, OnGains);
        // Whoever is refused had it already.
        Answer<ASObject>(4, OnPresent, refused: () => NotifyAnObserver(DiamondBattleEventType.DRIVER_REWARD_RESULT));
        Answer<DiamondBattleMsgVO>(30, DiamondBattleEventType.OPEN_MINING_INFO_RESULT, ActionResult.Type.NONE);
        Answer<DiamondBattleRankInfoValue>(31, OnRank, ActionResult.Type.NONE);
        Answer<ASObject>(32, OnChosen, refused: _ => OnRefused());
        Hear<DiamondBattleEndValue>(digEnd, OnDigEnd, pushes);
    }

    static UserValue User => GlobalModel.GetUser();

    [FirstQuestion(ModuleName.DiamondBattle)]
    static void AskFirst() => ModelManager.GetModel<DiamondBattleModel>().DoGetDiamondBattleInfoRequest();

    /// <summary>
    /// Something waits if a present is open, or if digs are left while the mine is open; before the
    /// first info nothing does.
    /// </summary>
    [Waits(ModuleName.DiamondBattle)]
    static bool IsOpenOrHasPresent() => ModelManager.GetModel<DiamondBattleModel>() is { mInfo: { } info } model && (info.driver == 1 || (info.times > 0 && model.IsOpen));

    /// <summary>
    /// Holds past the turn without a new answer. With stat 1 and mTurn 1600 it is true at 1000 and
    /// false from 1600 on; with stat 0 it is the other way round. It needs mInfo, which its caller
    /// checks first.
    /// </summary>
    bool IsOpen => (mInfo?.stat == 1) == (TimeHelper.ServerTime < mTurn);

    public void DoGetDiamondBattleInfoRequest() => Ask(1);

    /// <summary>The mines stay the same until one was picked.</summary>
    public void DoSendDiamondRequest(ASObject args) => Ask(2, args);

    public void DoCurrentRewardRequest() => Ask(3);

    public void DoDriverRewardRequest() => Send(4);

    public void DoOpenMiningInfoRequest(ASObject args) => Ask(30, args);

    public void DoOpenRankRequest(ASObject args) => Ask(31, args);

    public void DoMatchBattleRequest(ASObject args) => Send(32, args);

    /// <summary>The mines have changed hands meanwhile.</summary>
    void IReconnected.OnReconnected()
    {
        if (ModuleManager.Current.Live()?.Name == ModuleName.DiamondBattle)
            DoGetDiamondBattleInfoRequest();
    }

    void OnInfo(DiamondBattleInfoValue info, ASObject request)
    {
        (mInfo, is_cross, mTurn) = (info, info.is_cross, TimeHelper.ServerTime + info.downtime);
        // An answer without a dig doesn't end the known one; that is left to OnDigEnd or to the
        // screen.
        User.diamond = info.diamond ?? User.diamond;
        Number(info.driver_list);
        NotifyAnObserver(DiamondBattleEventType.GET_DIAMONDBATTLEINFO_RESULT, info);
    }

    /// <summary>
    /// Ranks follow from the order of the list, beginning with 1, and are written into the values
    /// before observers get them.
    /// </summary>
    static void Number(List<DiamondBattleRankVal> people)
    {
        for (var i = 0; i < people.Count; i++)
            people[i].rank = i + 1;
    }

    void OnOffer(DiamondBattleSendVO offer)
    {
        mOffer = offer;
        NotifyAnObserver(DiamondBattleEventType.SEND_DIAMOND_RESULT, offer);
    }

    void OnRefused() => NotifyAnObserver(DiamondBattleEventType.REFUSED);

    void OnGains(ASObject reply)
    {
        // Equal things are added up before those with nothing left are dropped.
        valList = [.. ResourceValue.Merge(ObjectHelper.Get<List<ResourceValue>>(reply["listvo"])).Where(static thing => thing.num > 0)];
        NotifyAnObserver(DiamondBattleEventType.CURRENT_REWARD_RESULT, valList);
    }

    void OnPresent(ASObject reply)
    {
        // Ends the waiting mark for the present without another info answer.
        mInfo?.driver = 0;
        RewardPopup.Show(ObjectHelper.Get<List<ResourceValue>>(reply["listvo"]));
        NotifyAnObserver(DiamondBattleEventType.DRIVER_REWARD_RESULT);
    }

    void OnRank(DiamondBattleRankInfoValue ranking)
    {
        Number(ranking.rankList);
        NotifyAnObserver(DiamondBattleEventType.OPEN_RANK_RESULT, ranking);
    }

    /// <summary>Whoever leaves now finds his way back to this dig.</summary>
    void OnChosen(ASObject reply, ASObject request)
    {
        // The place comes from the request, not the reply. If the last offer has no such mine,
        // User.diamond stays as it was, but the event is still raised.
        if (mOffer.mine_info.Find(mine => mine.pos == request.Int("pos")) is { } mine)
            User.diamond = new DiamondBattleUserVal { mine_id = mOffer.mine_id, pos = mine.pos, giveinfo = mine.sw, ctime = mine.time };
        NotifyAnObserver(DiamondBattleEventType.MATCH_BATTLE_RESULT);
    }

    void OnDigEnd(DiamondBattleEndValue end)
    {
        User.diamond = null;
        // A fight is shown whether or not the screen is there; a dig that went through is told
        // here only when nobody listens for the event.
        if (end.win != DiamondBattleEndValue.DugOut)
            ShowFight(end);
        else if (!HasObserver(DiamondBattleEventType.FIGHT_RESLUT))
            LabelAlert.Show($"矿挖完了，得到{end.sget.Sum(static thing => thing.num)}颗红钻");
        NotifyAnObserver(DiamondBattleEventType.FIGHT_RESLUT, new ASObject { ["win"] = end.win, ["rewards"] = end.sget });
    }

    /// <summary>Who watches another fight is only told how this one ended.</summary>
    void ShowFight(DiamondBattleEndValue end)
    {
        var battle = ModelManager.GetModel<BattleModel>();
        if (battle.IsBattle || PopupManager.Root?.Find(ModuleName.BattleTeam) is not null)
        {
            LabelAlert.Show(end.win == (int)BattleResult.Victory ? "红钻矿上有人来抢，被打退了" : "红钻矿上遭了抢，丢了一半");
            return;
        }

        var reward = battle.RewardValue ??= new BattleRewardValue { rewards = [] };
        // The rewards are in place before the battle starts. They go in as a list of their own,
        // since end.sget is also handed out with FIGHT_RESLUT.
        reward.AddReward([.. end.sget]);
        reward.otherRewards = end.sother;
        battle.StartDiamondBattle(new ASObject { ["battle_key"] = end.battle_key, ["is_cross"] = is_cross, ["battle_type"] = (int)BattleType.Diamond });
    }
}
