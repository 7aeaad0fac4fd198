/*
 * Draws one tower floor from the model's data and subscribes to the events that change it.
 * OnCreated takes the shared data and sets up the answers, OnStart wires the animation and sends
 * the first requests, and after that nearly every change ends in CommitData. CommitData picks the
 * row through Floor, stores it in xmlData for the tap handlers, and fills background, power,
 * rewards, reset and buttons. The reset price has its own way in, since it may arrive separately.
 * Two numbers steer the screen: mData.cur is the floor on show, mData.max the highest one cleared.
 */
namespace Sixfold;

/// <summary>One floor of the tower: its guardian, what is won there, and the ways up and down.</summary>
[ForScripts]
[OnTemplate("LockDemonTower/LockDemonTowerModule")]
public sealed partial class LockDemonTowerModule : Component
{
    /// <summary>
    /// The button to the next floor is gone from this floor on, even when it is cleared.
    /// </summary>
    const int highestBrowsed = 150;
    /// <summary>
    /// Value of special_1 at which OnFight refuses the floor.
    /// </summary>
    const int closedFloor = 2;
    const string allCleared = "恭喜你，已打通所有层数，新的层数即将开放，敬请期待！";

    [Child("Floors/Background")] public Picture background;
    [Child("Floors/BackgroundTween")] public Picture backgroundTween;
    [Child("CurFloor")] public Label curFloor;
    [Child("Ranking")] public Button ranking;
    [Child("RewardPreview")] public Button rewardPreview;
    [Child("RewardPreview/Red")] public SceneObject rewardPreviewRed;
    [Child("InteractionPanel")] public Panel interactionPanel;
    [Child("InteractionPanel/MopUpButton")] public Button mopUpButton;
    [Child("InteractionPanel/MopUpButton/Label")] public Label mopUpLabel;
    [Child("InteractionPanel/MopUpTime")] public Label mopUpTimeLabel;
    [Child("InteractionPanel/MopUpTime")] Countdown mMopUpTime;
    [Child("InteractionPanel/ResetButton")] public Button resetButton;
    [Child("InteractionPanel/ResetButton/Label")] public Label resetButtonLabel;
    [Child("InteractionPanel/ResetButton/VipBuyIcon")] public Sprite vipBuyIcon;
    [Child("InteractionPanel/ResetButton/VipBuyIcon/Label")] public Label vipBuyLabel;
    [Child("InteractionPanel/ResetCount")] public Label resetCount;
    [Child("InteractionPanel/ChallengeCount")] public Label challengeCount;
    [Child("InteractionPanel/FightButtn")] public Button fightButton;
    [Child("InteractionPanel/LimitLevel")] public Label limitLevelLabel;
    [Child("InteractionPanel/Goods")] public Grid mGoodGrid;
    [Child("InteractionPanel/Goods/Goods0")] public UIGoodsItemRenderer goods0;
    [Child("InteractionPanel/Goods/Goods1")] public UIGoodsItemRenderer goods1;
    [Child("InteractionPanel/Goods/Goods2")] public UIGoodsItemRenderer goods2;
    [Child("InteractionPanel/SpecialReward")] public Button specialReward;
    [Child("InteractionPanel/SpecialReward/Label")] public Label specialRewardLabel;
    [Child("Recommend/Number")] public NumberSprite recommendNumber;
    [Child("Recommend/Wan")] public Sprite recommendWan;
    [Child("HarfBody")] public UIBossHalfBodyRender harfBodyRender;
    [Child("CardName")] public Label cardName;
    [Child("Close")] public Button close;
    [Child("TowerTi")] public UIAnimation towerTi;
    [Child("LastFloorButton")] public Button lastFloorButton;
    [Child("NextFloorButton")] public Button nextFloorButton;
    [Child("Floors")] PassingFloors floors;
    [Child("LimitShopGoods")] UILimitShopGoods mOffer;

    public LockDemonTowerData mData = new();
    /// <summary>
    /// The row last drawn, null before the first successful CommitData. Above the last floor it is
    /// still the last row, so it can differ from mData.cur.
    /// </summary>
    public XmlTower? xmlData;

    readonly LockDemonTowerModel mModel = ModelManager.GetModel<LockDemonTowerModel>();
    readonly BattleModel mBattle = ModelManager.GetModel<BattleModel>();

    /// <summary>The floor whose fight runs; 0 between fights.</summary>
    int mFought;

    /// <summary>The row that is drawn; above the last floor, that one.</summary>
    XmlTower? Floor => XmlModel.Get<XmlTower>(mData.cur) ?? XmlModel.Get<XmlTower>(mData.cur - 1);

    protected override void OnCreated()
    {
        // Fetched once and not again with later answers: the drawing relies on the model changing
        // this same object.
        mData = mModel.mLockDemonTowerData;
        this.Observe(mModel, LockDemonTowerEventType.GET_TOWER_LIST, _ => OnTower());
        this.Observe(mModel, LockDemonTowerEventType.GET_TOWER_PRE_BUY, _ => ShowResetPrice());
        this.Observe(mModel, LockDemonTowerEventType.WIPE_OUT_TOWER_SUCCESS, OnSwept);
        this.Observe(mModel, LockDemonTowerEventType.RESET_TOWER_SUCCESS, OnResetDone);
        this.Observe(mModel, LockDemonTowerEventType.FIGHT_TOWER_SUCCESS, OnFloorCleared);
        this.Observe(mModel, LockDemonTowerEventType.TOWER_RANK_LIST_RESULT, OnRankList);
        this.Observe(mModel, LockDemonTowerEventType.TOWER_GET_FLOOR_REWARD_SUCCESS, OnSpecialRewardTaken);
        this.Observe(mBattle, BattleEventType.BATTLE_FINISH, OnBattleFinish);
        // The level decides whether the fight button is usable and whether the level limit is
        // shown.
        this.Hear<LevelReached>(_ => CommitData());
        // Without this, the floor of a failed start would stay in mFought and the next battle to
        // finish, whatever it was, would count for the tower.
        this.Observe(mBattle, BattleEventType.BATTLE_ERROR, _ => mFought = 0);
    }

    protected override void OnStart()
    {
        foreach (var cell in (ReadOnlySpan<UIGoodsItemRenderer>)[goods0, goods1, goods2])
            cell.eventHandler = UIGoodsItemRenderer.ShowTapped;
        // PassFloors waits for this: it plays the stairs twice, and only OnStairsPassed brings the
        // guardian back and ends mIsClimbing.
        towerTi.onFinished = OnStairsPassed;
        // A higher level sells more resets.
        this.Observe(ModelManager.GetModel<GlobalModel>(), GlobalEventType.VIP_LEVELUP, _ => Questions.AskAgain(mModel.DoPreBuyTower));
        this.KeepAsking(mModel.DoGetTowerList, isDaily: true);
        mOffer.Ask();
    }

    public void CommitData()
    {
        // Without any row the screen stays as it was. With 80 rows, cur at 81 and max at 80, row
        // 80 is drawn but the fight button shows, and OnFight answers that all is cleared.
        if (Floor is not { } floor)
            return;
        xmlData = floor;
        ShowBackground(floor.bg_show);
        curFloor.Text = $"第{floor.tower_floor}层";
        ShowPower(floor.recommend);
        ShowRewards(floor);
        // A floor whose cover_npc is 0 leaves the previous guardian and name in place.
        if (floor.cover_npc > 0)
        {
            harfBodyRender.Data = floor;
            cardName.Text = floor.tower_name;
        }

        challengeCount.Text = $"剩余扫荡次数：[00ff00]{mData.num}";
        resetCount.Text = $"本日剩余重置次数：{mData.reset_num}";
        ShowReset();
        ShowWays(floor);
        rewardPreviewRed.Active = mModel.HasGetSpecialReward();
    }

    void ShowPower(long power)
    {
        // Above 100,000 the number is cut to whole ten thousands and the Wan sprite follows:
        // 256,789 becomes 25 with the sprite, while exactly 100,000 is written out.
        var isLarge = power > 100_000;
        recommendNumber.Number = $"{(isLarge ? power / 10_000 : power)}";
        recommendWan.Object.Active = isLarge;
        // Set after the number, whose width it needs: with X at 20, a width of 80 and a scale of
        // 0.5 the sprite stands at 60.
        recommendWan.Object.X = recommendNumber.Object.X + (recommendNumber.ActualWidth * recommendNumber.Object.Scale.X);
    }

    void ShowRewards(XmlTower floor)
    {
        // Base and special rewards are joined by "|" and parsed as one list, so they share the
        // three cells, base rewards first.
        new[] { goods0, goods1, goods2 }.ShowEach(ResourceValue.ParseAll($"{floor.base_rewards}|{floor.special_rewards}").ConvertAll(static reward => reward.ToValueByBID()));
        mGoodGrid.Place();
        // Shown for status 0 and 1 alike, so that it can be looked at before the floor is cleared.
        // A floor without a special reward gives null, which fails the pattern and hides it.
        specialReward.Object.Active = mModel.HasSpecialRewardByFloor(floor.tower_floor) is { status: not TowerSpecialRewardData.Taken };
    }

    void ShowWays(XmlTower floor)
    {
        // Decides between fighting and sweeping, so just one of the two buttons shows: with max at
        // 12, floor 12 offers the sweep and floor 13 the fight.
        var isCleared = mData.cur <= mData.max;
        lastFloorButton.Object.Active = mData.cur > 1;
        nextFloorButton.Object.Active = isCleared && mData.cur < highestBrowsed;
        fightButton.Object.Active = !isCleared;
        mopUpButton.Object.Active = isCleared;
        var isTooEarly = GlobalModel.GetUser().level < floor.lv_limit;
        fightButton.Usable = !isTooEarly;
        // On a cleared floor the limit no longer matters, and the count of sweeps takes the place.
        limitLevelLabel.Object.Active = isTooEarly && !isCleared;
        limitLevelLabel.Text = TooEarly(floor);
        // Both stand in the same place.
        challengeCount.Object.Active = !limitLevelLabel.Object.Active;
    }

    void ShowReset()
    {
        // While resets are left no price is shown, even if one is held from before.
        if (mData.reset_num < 1)
        {
            ShowResetPrice();
            return;
        }

        resetButton.Usable = true;
        ShowPrice(0);
    }

    /// <summary>A price of 0 says that no more can be had today.</summary>
    void ShowResetPrice()
    {
        // Also called when a price arrives, which must not cover resets that are left. With type 0
        // there is no price yet, and the button stays as it is.
        if (mData.reset_num > 0 || mModel.mTowerPreBuyData.type == 0)
            return;
        resetButton.Usable = mModel.mTowerPreBuyData.gold > 0;
        ShowPrice(mModel.mTowerPreBuyData.gold);
    }

    void ShowPrice(int gold)
    {
        vipBuyIcon.Object.Active = gold > 0;
        vipBuyLabel.Text = gold > 0 ? $"{gold}" : "";
        // The label moves left to make room for the icon and returns to the middle without a
        // price.
        resetButtonLabel.Object.X = gold > 0 ? -45 : 0;
    }

    static string TooEarly(XmlTower floor) => $"需要等级{floor.lv_limit}级开放";
}
