/*
 * Presents the gauntlet by showing exactly one of five views, chosen from the state the server
 * sends. OnStart subscribes to HellBattleModel and then keeps asking for the state; each reply
 * passes through Show, which picks the entrance, a choice of bonus, or the next pass. ShowOnly
 * does the switching and fills the chosen view. Actions on the screen go to the model, and their
 * results return as events, so the views need not know each other.
 */
namespace Sixfold;

/// <summary>The gauntlet: before a run its entrance, and during one whatever is to be decided next.</summary>
[ForScripts]
[OnTemplate("HellBattle/HellBattleModule")]
public sealed partial class HellBattleController : Controller
{
    /// <summary>
    /// The values of last_day_add that put a view before the pass; any other value leads straight
    /// to the pass.
    /// </summary>
    const int bonusWaits = 1;
    const int amongTheFirst = 2;

    [Child("Title")] Label mTitle;
    [Child("Shade")] SceneObject mShade;
    [Child("HellBattleNormal")] SceneObject mHellBattleNormal;
    [Child("HellBattleNormal/Border/HellStore")] SceneObject mHellStore;
    [Child("HellBattleNormal/Bg/BtnMysteryShop")] SceneObject mBtnMysteryShop;
    [Child("HellBattleNormal/Bottom/LabelPlayTime")] Label mLblPlayTimes;
    [Child("HellBattleNormal/Bottom/LabelDesc")] Label mLblDesc;
    [Child("HellBattleNormal/Bottom/LabelLeftTime")] Label mLblLeftTime;
    [Child("HellBattleBuffPanel")] HellBattleBuffController mHellBattleBuff;
    [Child("HellBattleWinBuff")] HellBattleWinBuffController mHellBattleWinBuff;
    [Child("HellBattleCopyPanel")] HellBattleCopyController mHellBattleCopy;
    [Child("HellBattleStart")] SceneObject mHellBattleStart;
    [Child("HellBattleAuto")] SceneObject mHellBattleAutoPanel;
    [Child("HellBattleAuto/Canvas/HellBattleAutoReward")] SceneObject mHellBattleAutoRewardPanel;

    readonly HellBattleModel mHellBattleModel = ModelManager.GetModel<HellBattleModel>();

    /// <summary>
    /// Holds the gift only while it is on offer; the shop button is visible exactly when Show has
    /// set this.
    /// </summary>
    HellRecordItemVO? recordItemVO;
    HellBattleRankController? mHellBattleRank;
    UIScriptBehaviour? mHellBattleAuto;
    UIScriptBehaviour? mHellBattleAutoReward;
    /// <summary>
    /// Attempts left according to the last state, kept for OnNotBegun, whose event brings no state.
    /// </summary>
    int mAttempts;

    protected override void OnStart()
    {
        this.Observe(mHellBattleModel, HellBattleEventType.STATE, state => Show((HellBattleVO)state!));
        // A run that has just begun goes straight to ShowRun, past the gift and attempt
        // bookkeeping in Show. The model asks for the full state as well, so that follows.
        this.Observe(mHellBattleModel, HellBattleEventType.BEGUN, state => ShowRun((HellBattleVO)state!));
        this.Observe(mHellBattleModel, HellBattleEventType.GO_ON, state => Show((HellBattleVO)state!));
        this.Observe(mHellBattleModel, HellBattleEventType.NOT_BEGUN, _ => OnNotBegun());
        this.Observe(mHellBattleModel, HellBattleEventType.ATTEMPT_OFFERED, offer => OfferAttempt((HellBattleBuyVO)offer!));
        this.Observe(mHellBattleModel, HellBattleEventType.RANKING, ranking => ShowRanking((ASObject)ranking!));
        this.Observe(mHellBattleModel, HellBattleEventType.FOUGHT_SEVERAL, fights => ShowSeveral((HellBattleAutoVO)fights!));
        this.Observe(mHellBattleModel, HellBattleEventType.SKIPPED, rewards => ShowSkipped((List<ResourceValue>)rewards!));
        this.Observe(mHellBattleModel, HellBattleEventType.GIFT_BOUGHT, _ => OnGiftBought());
        mHellBattleAuto = ScriptManager.AddScript(mHellBattleAutoPanel, nameof(HellBattleAutoController));
        // Closing the summary changes nothing by itself: the state is asked for, and its answer
        // puts the next pass on the screen.
        mHellBattleAuto?.onTrigger = (_, _) => mHellBattleModel.DoGetHellBattleRequest();
        mHellBattleAutoReward = ScriptManager.AddScript(mHellBattleAutoRewardPanel, nameof(HellBattleAutoRewardController));
        RedDot.Follow(mHellStore, ModuleName.HellStoreNew);
        // Has its counterpart in OnDestroyed; the two calls must stay paired.
        mHellBattleModel.AddHellStoreCallback();
        // The mark on the store depends on the exchange rows having their server values, which
        // this request brings.
        mHellBattleModel.DoHellExchangeList();
        // Comes last, so that the observers and panels above are in place when the first state
        // arrives.
        this.KeepAsking(mHellBattleModel.DoGetHellBattleRequest, isDaily: true);
    }

    protected override void OnDestroyed()
    {
        // The model is obtained from ModelManager and not made by this screen, so what was
        // registered with it in OnStart has to be taken back here.
        mHellBattleModel.RemoveHellStoreCallback();
        HellBattleWinBuffOneClickController.Hide();
        base.OnDestroyed();
    }

    void Show(HellBattleVO state)
    {
        mAttempts = state.reset_num;
        // An offer that is no longer open is treated like none at all.
        recordItemVO = state.record_item is { IsOffered: true } gift ? gift : null;
        mBtnMysteryShop.Active = recordItemVO is not null;
        // It was bought unseen, or its day is over.
        if (recordItemVO is null)
            HellBattleMysteryGiftPopup.Hide();
        // Overlays belong to the state before; they are cleared first and the branch below opens
        // again what still applies.
        HellBattleWinBuffOneClickController.Hide();
        mHellBattleAutoPanel.Active = false;
        // The order matters: bonuses waiting to be picked come before the quick view, and both
        // come before the ordinary pass.
        if (!state.IsRunning)
            ShowEntrance(state);
        else if (state.tmp_property.Count > 0)
            ShowOnly(mHellBattleWinBuff.Object, "属性加成", () => mHellBattleWinBuff.Data = state);
        else if (state.quick_view.Count > 0)
        {
            // The pass is laid out first and the choice of bonuses for the skipped passes is then
            // shown on top of it.
            ShowRunView(state);
            HellBattleWinBuffOneClickController.Show(state, Object);
        }
        else
            ShowRun(state);
    }

    /// <summary>
    /// The text for the start time falls back to "无" if the server has sent an empty one.
    /// </summary>
    void ShowEntrance(HellBattleVO state) => ShowOnly(mHellBattleNormal, "过关斩将", () =>
    {
        mLblPlayTimes.Text = $"挑战次数：[ffff00]{state.reset_num}[-]";
        mLblDesc.Text = $"[01fd30]闯关：{state.floor}  得星：{state.total_star}";
        mLblLeftTime.Text = $"上次闯关开始时间:\n[01fd30]{(state.break_start_time.Length > 0 ? state.break_start_time : "无")}[-]\n[ff0000]闯关排名与初始属性均以\n昨日闯关开始时间为准[-]";
    });

    /// <summary>Something about yesterday may come before the first pass.</summary>
    void ShowRun(HellBattleVO state)
    {
        // With 1 yesterday's bonus is to be chosen; with 2 the start view appears, which needs no
        // data.
        if (state.last_day_add == bonusWaits)
            ShowOnly(mHellBattleBuff.Object, "初始加成", () => mHellBattleBuff.Data = state.last_property);
        else if (state.last_day_add == amongTheFirst)
            ShowOnly(mHellBattleStart, "过关斩将");
        else
            ShowRunView(state);
    }

    /// <summary>
    /// The floor counts from 0 here: floor 0 is titled as pass 1 and floor 4 as pass 5.
    /// </summary>
    void ShowRunView(HellBattleVO state) => ShowOnly(mHellBattleCopy.Object, $"第{state.floor + 1}关", () => mHellBattleCopy.Data = state);

    void ShowOnly(SceneObject view, string title, Action? fill = null)
    {
        // Every view is visited, so the previous one is hidden without having to remember which it
        // was.
        foreach (var one in (ReadOnlySpan<SceneObject>)[mHellBattleNormal, mHellBattleBuff.Object, mHellBattleWinBuff.Object, mHellBattleCopy.Object, mHellBattleStart])
            one.Active = one == view;
        mShade.Active = view != mHellBattleNormal;
        mTitle.Text = title;
        // Data is handed over after the view has been activated, and ShowEntrance fills its labels
        // by the same route.
        fill?.Invoke();
    }
}
