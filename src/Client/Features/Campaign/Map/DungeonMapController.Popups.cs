/*
 * Turns the model's events and the player's taps into popups over the map. ObserveResults
 * subscribes to the events, and each answer then either refreshes a popup that is still there or
 * opens a new one. The fight, box and ranking popups are kept in fields and asked through Live()
 * before an answer touches them; the others are opened and not remembered. Changing the chapter is
 * left to nextDungeonEventHandler.
 */
namespace Sixfold;

// What opens over the map.
public sealed partial class DungeonMapController
{
    const int firstWithGifts = 66002;

    DungeonFightController? fightSelect;
    DungeonBoxRewardController? boxReward;
    RankController? ranking;

    void ObserveResults()
    {
        this.Observe(mModel, DungeonEventType.QUICK_BATTLE_REWARD_RESULT, OnQuickBattleRewardResult);
        this.Observe(mModel, DungeonEventType.GET_DUNGEON_STAR_REWARD, OnGetStarRewardResult);
        this.Observe(mModel, DungeonEventType.DUNGEON_OPEN_NEXT_ALERT, OnDungeonOpenNextAlertResult);
        this.Observe(mModel, DungeonEventType.DUNGEON_TOPUP_CLEAN_RESULT, _ => fightSelect.Live()?.CommitData());
        this.Observe(mModel, DungeonEventType.GET_COLLECT_STAR_SUCCESS, OnUpdateCollectStar);
        this.Observe(mModel, DungeonEventType.DUNGEON_RANK_LIST_RESULT, _ => ranking.Live()?.Data = mModel.mSelfRankInfo);
        this.Observe(mModel, DungeonEventType.DUNGEON_FIGHT_EXTRA_RESULT, _ => ShowFinds());
        this.Observe(mModel, DungeonEventType.DUNGEON_GOLD_BUY_FIGHT_SUCCESS, _ => fightSelect.Live()?.CommitData());
        this.Observe(ModelManager.GetModel<GlobalModel>(), GlobalEventType.UPDATE_USER_AFTER, OnUpdateUser);
    }

    void OnUpdateUser(object? data)
    {
        var user = GlobalModel.GetUser();
        // The second condition also keeps the division below from a zero. With 30 of 120 the bar
        // stands at 0.25.
        var isFull = user.level >= user.max_level || user.max_exp < 1;
        levelLabel.Text = $"Lv.{user.level}";
        mExpProgress.Value = isFull ? 1 : (float)user.exp / user.max_exp;
        expLabel.Text = isFull ? "Max" : $"{user.exp}/{user.max_exp}";
        mVitProgress.Value = user.orders_max > 0 ? (float)user.orders / user.orders_max : 0;
        strengthLabel.Text = $"{user.orders}/{user.orders_max}";
    }

    public void OnOpenNodeSelectFight(object? id)
    {
        // The id arrives as a boxed int, from a tapped place or from CommitData. If the current
        // chapter doesn't hold it, a popup that is already open stays.
        if (mModel.mCurDungeonVO?.Find((int)id!) is not { } node)
            return;
        CloseFightSelect();
        fightSelect = this.Host<DungeonFightController>("DungeonFightSelect");
        fightSelect?.eventHandler = CloseFightSelect;
        fightSelect?.ShowNode(node);
    }

    void CloseFightSelect()
    {
        fightSelect.Live()?.Object.Destroy();
        fightSelect = null;
    }

    void OnGetBoxReward(int box)
    {
        if (mData is null || xmlData is null)
            return;
        // The model is asked first and the popup opens without waiting for the answer. Any box but
        // 0 and 1 counts as gold.
        mModel.OpenDungeonBoxReward(box switch { 0 => xmlData.copper_box, 1 => xmlData.silver_box, _ => xmlData.gold_box }, box);
        if (boxReward == null)
            boxReward = this.Host<DungeonBoxRewardController>("DungeonBoxReward");
        // Set before Data, so that it is in place when the popup draws. OnGetStarRewardResult
        // reads it back to tell the model which box was emptied.
        boxReward?.boxId = box;
        boxReward?.Data = mData;
    }

    /// <summary>It may have been emptied without a word, when the answer was lost.</summary>
    void ShowOpenBox()
    {
        if (boxReward.Live() is { Object.Active: true } popup)
            popup.Data = mData;
    }

    void OnGetStarRewardResult(object? data)
    {
        if (boxReward.Live() is not { } popup)
            return;
        // Only hidden, so OnGetBoxReward can use the same popup again.
        popup.Object.Active = false;
        mModel.UpdateBoxRewardData(popup.boxId, DungeonEventType.GET_BOX_REWARD);
    }

    void OnQuickBattleRewardResult(object? kind)
    {
        CloseFightSelect();
        if (this.Host<DungeonFightEndRewardController>("FightEndReward") is not { } popup)
            return;
        // The finds come last: after this popup has reported and LevelTours has had its turn.
        popup.eventHandler = () => LevelTours.CelebrateMissed(ShowFinds);
        popup.Data = (int)kind!;
    }

    void ShowFinds()
    {
        if (mModel.mExtraReward is { Length: > 0 } finds)
            this.Host<DungeonExtraRewardController>("DungeonExtraReward")?.Data = finds;
    }

    void OnDungeonOpenNextAlertResult(object? data)
    {
        // The tutorial leads there itself.
        if (GlobalModel.GetUser().is_newer == 0 || this.Host<DungeonNextAlert>("DungeonNextAlert") is not { } popup)
            return;
        popup.eventHandler = id => nextDungeonEventHandler?.Invoke(id);
        popup.Data = mData;
    }

    /// <summary>Its stars are won on the road of the home screen.</summary>
    void OnUpdateCollectStar(object? data)
    {
        // 0 hides both, 1 shows the hero, and more shows the button. Without a chapter the
        // comparison fails, which gives 0.
        var stage = mData?.dungeon_id >= firstWithGifts && ModuleGate.Stands(ModuleName.HandUp) ? mModel.StarGetRewardStateAndId : 0;
        collectStarHero.Object.Active = stage == 1;
        collectStarButton.Object.Active = stage > 1;
    }

    public void CollectStarHandler() => this.Host<DungeonCollectStar>("DungeonCollectStar")?.Data = mModel.mCollectStarData;

    public void OnOpenRankingList()
    {
        if (ranking == null)
            ranking = RankController.Open(this);
        // The list opens before its data is there; the answer fills it through
        // DUNGEON_RANK_LIST_RESULT.
        mModel.DoRankList();
    }

    public void OnGoBack()
    {
        AudioManager.GetInstance().PlayMusic("main_bg", true);
        Object.Destroy();
        exitDungeonMapEventHandler?.Invoke(mData?.dungeon_id ?? 0);
    }

    public void OnClickPreviousMap()
    {
        // Going back counts down by one, so it relies on chapter ids without gaps, whereas going
        // on follows next_dungeon.
        if (XmlModel.Get<XmlDungeon>((mData?.dungeon_id ?? 0) - 1) is { } before)
            nextDungeonEventHandler?.Invoke(before.id);
        else
            LabelAlert.Show("没有上一章了！");
    }

    public void OnClickNextMap()
    {
        // Three cases: no next chapter in the table, a next one that is open, and a closed one,
        // whose mission_show_name is shown instead.
        if (xmlData is not { next_dungeon: > 0 and var next })
            LabelAlert.Show("新的章节即将开放，敬请期待");
        else if (mModel.GetDungeonData(next)?.is_open == 1)
            nextDungeonEventHandler?.Invoke(next);
        else
            LabelAlert.Show(XmlModel.Get<XmlDungeon>(next)?.mission_show_name ?? "");
    }
}
