/*
 * Draws the road of guards and lets the player fight, open chests, revive the line-up and reset
 * the road. ShowState redraws everything from the model's Data whenever a new state or a reward
 * comes in. Taps on a node come to OnNodeTrigger, which opens the guard's card or asks for the
 * chest; the card's fight button comes to OnUserTrigger. Requests go to the model, and the screen
 * changes only when the model tells of the answer.
 */
namespace Sixfold;

/// <summary>The road of the expedition.</summary>
[ForScripts]
[OnTemplate("Expedition/ExpeditionModule")]
public sealed class ExpeditionController : Controller
{
    /// <summary>Pictures that make up the road.</summary>
    const int parts = 3;

    /// <summary>Middles of the places in each part of the road.</summary>
    static readonly float[] heights = [208, 442, 642, 892];

    const string rules = "1.十二位守关武将依次拦路，击败一位方可挑战下一位。\n2.每击败一位守关武将，可打开他身旁的宝箱。\n3.挑战失败后需花费元宝复活，方可继续。\n4.每日可免费重置一次，重置后守关武将与宝箱全部更新。";

    [Child("ScrollView")] Panel mRoad;
    [Child("ScrollView/Road")] Picture mPicture;
    [Child("Bottom/ResetTimes")] Label mResetTimes;
    [Child("Bottom/Reset")] Button mReset;
    [Child("Bottom/CostReset")] Button mCostReset;
    [Child("Bottom/CostReset/Cost")] Label mCost;
    [Child("Top/Heart")] SceneObject mHeart;

    /// <summary>
    /// In the order of floorinfo, so that one index serves both; three parts with four heights make
    /// twelve. Empty until the first state has come.
    /// </summary>
    readonly List<UIExpeditionNode> mNodes = [];
    IExpeditionMoel mModel;
    UIExpeditionUserinfo? mUserinfo;
    /// <summary>
    /// Whether a reset is to be had, free or for gold; ShowResets sets it and OnClickReset reads
    /// it.
    /// </summary>
    bool mCanBuy = true;

    /// <summary>Who stands in the way; the road follows him.</summary>
    int mNext;

    /// <summary>Fought as soon as the line-up has been revived.</summary>
    int mBackupFloor;

    static XmlVip? Vip => XmlModel.Get<XmlVip>(GlobalModel.GetUser().vip_lv);

    protected override void OnStart()
    {
        mModel = ModelManager.GetModel<ExpeditionModel>();
        this.Observe(mModel, ExpeditionEventType.INIT_SUCCEED, _ => ShowState());
        this.Observe(mModel, ExpeditionEventType.FIGHT_SUCCEED, _ => mUserinfo.Live()?.Close());
        this.Observe(mModel, ExpeditionEventType.GET_REWARD_SUCCEED, OnReward);
        // The fight waits for this answer, as a fallen line-up has to be revived first.
        this.Observe(mModel, ExpeditionEventType.BUY_TIMES_SUCCEED, _ => mModel.DoFight(mBackupFloor));
        this.Observe(mModel, ExpeditionEventType.RESET_FIGHT_SUCCEED, _ => GoTo(0, isAtOnce: false));
        this.KeepAsking(mModel.DoInitialize);
    }

    void ShowState()
    {
        if (mModel.Data is not { } state)
            return;
        // While the nodes could not be made the list stays empty, so the next state tries again.
        var isFirst = mNodes.Count == 0;
        if (isFirst)
            MakeNodes();
        // Gives -1 when nobody is next, as when all guards are beaten; the road then stays where
        // it is, unless it is drawn for the first time.
        var next = Array.FindIndex(state.floorinfo, static node => node.IsNext);
        if (isFirst || (next >= 0 && next != mNext))
            GoTo(next, isFirst);
        mNext = next;

        foreach (var (index, node) in mNodes.Index())
            if (index < state.floorinfo.Length)
                node.Data = state.floorinfo[index];
        ShowResets(state);
        mHeart.Active = state.is_break == 1;
        // The mark is 1 while the line-up can fight on or a free reset is left.
        GlobalModel.GetUser().SetMark(Marks.Expedition, state.is_break != 0 || state.dreset != 0 ? 1 : 0);
    }

    void MakeNodes()
    {
        if (Load("ExpeditionNode") is not { } template)
            return;
        for (var part = 0; part < parts; part++)
            foreach (var height in heights)
            {
                // Parts run outside and heights inside, so index 5 is the second place of the
                // second part. The scene must hold ExpeditionPart0 to ExpeditionPart2.
                var node = template.Make(mRoad.Object.Find($"ExpeditionPart{part}")!).GetOrAdd<UIExpeditionNode>();
                node.Object.Position = new Vector2(0, height);
                node.onTrigger = OnNodeTrigger;
                mNodes.Add(node);
            }
    }

    /// <summary>Brings a place to the middle of the window, as far as the road reaches.</summary>
    public void GoTo(int place, bool isAtOnce)
    {
        if (place >= mNodes.Count)
            return;
        // A place of -1, meaning that nobody is next, leads to the first one.
        var node = mNodes[Math.Max(place, 0)].Object;
        // A node's position counts from its part of the road, so the part's own is added.
        mRoad.GoTo(node.Position.Y + node.Parent!.Position.Y, mPicture.Height, isAtOnce);
    }

    void ShowResets(ExpeditionValue state)
    {
        var price = new ExtraAttempts(Vip?.conquer_reload_limit ?? 0, Vip?.conquer_reload_cost).Price(state.rnum);
        // A price of 0 means that no reset can be bought.
        mCanBuy = state.dreset > 0 || price > 0;
        // One of the two buttons is seen at a time. With no free reset and a price of 50 it is the
        // one with the price; with a price of 0 it is the plain one.
        mCostReset.Object.Active = state.dreset == 0 && mCanBuy;
        mReset.Object.Active = !mCostReset.Object.Active;
        // Stays usable while some VIP level allows more resets than were bought, so that a tap can
        // tell the player of it.
        mReset.Usable = mCanBuy || XmlModel.GetAll<XmlVip>().Exists(row => row.conquer_reload_limit > state.rnum);
        // Who has not set out yet finds all guards as they were.
        mReset.IsDim = mCostReset.IsDim = state is { is_break: 1, floorinfo: [{ IsNext: true }, ..] };
        mCost.Text = $"{price}";
        mResetTimes.Text = $"剩余重置次数：{state.dreset}";
    }

    void OnNodeTrigger(string type, object? data)
    {
        // Nothing is known of a place before the answer is there.
        if (data is not ExpeditionNodeValue node)
            return;
        // A tap that is not on the guard is taken for the chest; an emptied one, with box 2, does
        // nothing.
        if (type == ExpeditionEventType.CLICK_BODY)
            ShowGuard(node);
        else if (node.box == 0)
            LabelAlert.Show("请先征服本片区域的守关武将。");
        else if (node.box == 1)
            mModel.DoGetReward(node.floor_id);
    }

    void ShowGuard(ExpeditionNodeValue node)
    {
        // The card is made only when none is open; otherwise the open one gets the new guard.
        if (mUserinfo.Live() is null && Load("ExpeditionUserinfo")?.Make(Object) is { } card)
        {
            card.Position = new Vector2(0, -Config.RealHeight / 2f);
            mUserinfo = card.GetOrAdd<UIExpeditionUserinfo>();
            mUserinfo.onTrigger = OnUserTrigger;
        }

        mUserinfo?.Data = node;
    }

    void OnUserTrigger(string type, object? data)
    {
        if (mModel.Data is not { } state || data is not ExpeditionNodeValue node)
            return;
        // A line-up that can fight goes at once; a fallen one has to be revived for gold first.
        if (state.is_break == 1)
        {
            mModel.DoFight(node.floor_id);
            return;
        }

        var price = new ExtraAttempts(Vip?.conquer_fight_limit ?? 0, Vip?.conquer_fight_cost).Price(state.bnum);
        if (price == 0)
            LabelAlert.Show("今天的挑战次数已用完。");
        else
            Alert.Ask($"是否花费{price}元宝复活，继续挑战？", () =>
            {
                // Kept here because the answer to the purchase does not name the floor.
                mBackupFloor = node.floor_id;
                mModel.DoBuyTimes();
            });
    }

    public void OnClickReset()
    {
        // The button that is seen decides the question, and the price is read from its label, so
        // ShowResets must have run before.
        if (!mCanBuy)
            Alert.Show("提升VIP等级可获得更多重置次数");
        else
            Alert.Ask(mReset.Object.Active ? "要重置本次挑战吗?" : $"是否花费{mCost.Text}元宝重置？", mModel.DoResetFight);
    }

    void OnReward(object? rewards)
    {
        // The model has changed the chest in its Data without telling INIT_SUCCEED, so the road is
        // redrawn here.
        ShowState();
        RewardPopup.Show((List<ResourceValue>)rewards!);
    }

    public void OnDescription() => ExplainPopup.Show(rules);

    public void OnClose() => ModuleManager.Back(Object, ModuleName.Training);
}
