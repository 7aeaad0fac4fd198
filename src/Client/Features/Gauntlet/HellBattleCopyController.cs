/*
 * Shows the pass that is next, with its fights at three difficulties, and the distance to the next
 * reward and bonus. CommitData joins the server's state with the XmlHellArmy row and builds one
 * record per difficulty for the cells. A chosen cell reports back to OnClickItem, which starts the
 * fight through the model. The remaining methods serve the buttons for resetting, fighting several
 * passes and skipping ahead.
 */
namespace Sixfold;

/// <summary>A pass with its three fights to choose from, and the ways to go faster.</summary>
[ForScripts]
[OnTemplate("HellBattle/HellBattleCopyPanel")]
public sealed class HellBattleCopyController : DataView<HellBattleVO>
{
    const int ended = 1;
    const int allStars = 3;

    [Child("Canvas")] HellBattleStatus mStatus;
    [Child("Canvas/LabelReward")] Label mLblReward;
    [Child("Canvas/LabelNature")] Label mLblNature;
    [Child("CopyCanvas")] SceneObject mCopies;
    [Child("Border/LabelDesc")] Label mLblDesc;

    readonly HellBattleModel mModel = ModelManager.GetModel<HellBattleModel>();

    protected override void CommitData()
    {
        // A hell_id without a row leaves the view as it was.
        if (mData is not { } state || XmlModel.Get<XmlHellArmy>(state.hell_id) is not { } pass)
            return;
        mStatus.Data = state;
        mLblReward.Text = $"再过[ffff00]{CountTo(pass, static pass => pass.IsRewardFloor)}[-]关结算奖励";
        mLblNature.Text = $"再过[ffff00]{CountTo(pass, static pass => pass.IsBonusFloor)}[-]关加成属性";
        mLblDesc.Text = $"[01fd30]本次闯关开始时间：{state.break_start_time}";
        var copies = mCopies.GetBelow<HellBattleCopyItemRenderer>(true);
        // Handlers are assigned anew with each state; plain assignment replaces the old one, so a
        // click is not reported twice.
        foreach (var copy in copies)
            copy.eventHandler = OnClickItem;
        // The records go out in the order 3, 2, 1, with the hardest fight first.
        copies.ShowEach(Enumerable.Range(1, allStars).Reverse().Select(difficulty => Describe(pass, difficulty)).ToArray());
    }

    /// <summary>How many are to be cleared until that one is; 0 at the very last pass.</summary>
    static int CountTo(XmlHellArmy pass, Predicate<XmlHellArmy> isIt)
    {
        // The list starts with the present pass, so its index 0 means the pass now to be fought.
        // This relies on the rows coming in the order of the passes.
        var ahead = XmlModel.GetAll<XmlHellArmy>().Where(one => one.id >= pass.id).ToList();
        // If the present pass matches, the answer is 1; if the third in the list does, 3. If none
        // does, the count runs to the last pass.
        return ahead.Count < 2 ? 0 : ahead.FindIndex(isIt) is >= 0 and var index ? index + 1 : ahead.Count;
    }

    /// <summary>
    /// Name and stars depend on the difficulty; the other values are the same for the three fights
    /// of a pass.
    /// </summary>
    static HellBattleCopyVO Describe(XmlHellArmy pass, int difficulty) => new()
    {
        hell_id = pass.id,
        type_level = difficulty,
        hell_head = pass.hell_head,
        name = pass.NameOf(difficulty),
        star = pass.StarsOf(difficulty),
        boss_ID = pass.boss_ID,
        worth_coin = pass.worth_coin,
    };

    void OnClickItem(string type, object? data)
    {
        if (type != HellBattleCopyItemRenderer.Start || data is not HellBattleCopyVO copy)
            return;
        // Set before the fight starts, because the model looks up the reward of the won pass by
        // this id.
        mModel.HellId = copy.hell_id;
        mModel.DoStartBreakHellRequest(new ASObject { ["type_level"] = copy.type_level });
    }

    /// <summary>
    /// Resetting ends the run, so nothing is sent until the player has confirmed.
    /// </summary>
    public void OnClickRes() => Alert.Ask("重置将立即结束本次挑战，你决定要重置吗？", () => mModel.DoResetHellStatusRequest(ended));

    public void OnClickRank() => mModel.DoGetHellOrderRequest();

    public void OnClickHellStore() => HellBattleController.GoTo(ModuleName.HellStoreNew);

    public void OnClickAuto()
    {
        // As with a single fight, the model has to know the pass at which the series starts;
        // without data it gets 0.
        mModel.HellId = mData?.hell_id ?? 0;
        mModel.DoGetPassThree();
    }

    /// <summary>Ahead to the last pass that was once won with all stars.</summary>
    public void OnClickOneClick()
    {
        // The checks run from the record of past runs to the VIP level, and the first that fails
        // gives its message. A request is sent when none does.
        if (mData is not { } state || XmlModel.Get<XmlHellArmy>(state.hell_id) is not { } pass)
            return;
        if (mModel.TopFloor <= 1)
            LabelAlert.Show("请完成一次闯关后才能使用该功能");
        else if (state.hell_id >= state.top_hell_id || state.total_star > allStars * (state.top_hell_id - state.hell_id))
            LabelAlert.Show("已超过历史最高3星关卡，不能使用一键闯关");
        else if (GlobalModel.GetUser().vip_lv < pass.need_vip)
            LabelAlert.Show($"一键闯关需要VIP{pass.need_vip}或以上");
        else
            mModel.DoGetQuickView();
    }
}
