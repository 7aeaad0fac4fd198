namespace Sixfold;

// Elite stages and activities.
public sealed partial class DungeonController
{
    const int coins = 1;
    internal const int coinToken = 12086;
    const int firstCoins = 250001;

    DungeonNewFightSelect? mFightSelect;
    DungeonFarmFight? mFarmFight;

    void OnEliteDungeonResult(object? data)
    {
        if (_curTabIndex == elite)
            SetEliteData(false);
        CheckRedPoints();
    }

    void SetEliteData(bool isAnimate)
    {
        ShowList(mModel.mEliteDungeonList, isAnimate);
        dungeonCount.Text = $"今日剩余[00ff00]{mModel.EliteLeft}[ffffff]次";
        if (mModel.EliteOpenID == 0 || mModel.mEliteDungeonList.Count == 0)
            return;
        var wanted = mModel.mEliteDungeonList.OfType<FubenEliteListVO>().FirstOrDefault(stage => stage.elite_id == mModel.EliteOpenID);
        mModel.EliteOpenID = 0;
        if (wanted is null)
            LabelAlert.Show("该副本暂未开启！");
        else
            EnterEliteDungeon(wanted);
    }

    public void EnterEliteDungeon(FubenEliteListVO stage)
    {
        if (stage.is_open != 1)
        {
            if (UIDungeonsItemRenderer.Condition(mModel, stage) is { } condition)
                LabelAlert.Show(condition.Length > 0 ? condition : "该副本未达到开放条件！");
            return;
        }

        if (mModel.EliteLeft < 1)
        {
            LabelAlert.Show("今日挑战精英副本次数已用完！");
            return;
        }

        mModel.EnterDungeonEliteFight(stage);
        if (mEliteFight == null)
            mEliteFight = AssetManager.Instace.LoadAtModule("DungeonEliteFight", ModuleName.Dungeon)?.Make(Object).Get<DungeonEliteFightController>();
        mEliteFight?.Data = stage;
    }

    void OnUpdateEliteDungeonFightSuccess(object? data)
    {
        mEliteFight.Live()?.Object.Destroy();
        mEliteFight = null;
        CheckRedPoints();
        mOffer.Ask();
    }

    public void OnClickEliteAddCount() => LabelAlert.Show(mModel.EliteLeft > 0 ? "请使用完剩余次数再选择购买！" : "今日挑战精英副本次数已用完！");

    void OnActivityDungeonResult(object? data)
    {
        if (_curTabIndex == activities)
            ShowList(mModel.mActivityDungeonList, false);
        if (mFightSelect.Live() is { Data: { } shown } popup)
            popup.Data = mModel.GetActivityDungeonDataByType(shown.dungeon_id);
        CheckRedPoints();
    }

    void EnterActivity(FubenActivityListVO group)
    {
        if (group.proc > 0)
            OpenActivityDungeon(group);
        else if (group.dungeon_id == coins && ModelManager.GetModel<GlobalModel>().GetDirectCountByID(coinToken) > 0)
            OpenActivityDungeonFarm(firstCoins);
        else
            BuyActivityDungeonCount(group.dungeon_id);
    }

    public void OpenActivityDungeon(FubenActivityListVO group)
    {
        if (mFightSelect == null)
            mFightSelect = AssetManager.Instace.LoadAtModule("DungeonNewFightSelect", ModuleName.Dungeon)?.Make(Object).Get<DungeonNewFightSelect>();
        mFightSelect?.eventHandler = FightActivityDungeon;
        mFightSelect?.Data = group;
    }

    public void OpenActivityDungeonFarm(int stage)
    {
        if (mFarmFight == null)
            mFarmFight = AssetManager.Instace.LoadAtModule("DungeonFarmFight", ModuleName.Dungeon)?.Make(Object).Get<DungeonFarmFight>();
        mFarmFight?.eventHandler = FightActivityDungeonFarm;
        mFarmFight?.DungeonId = stage;
    }

    public void FightActivityDungeon(string type, object? data)
    {
        if (data is not DungeonActivityValue { xml: { } row } || mModel.GetActivityDungeonDataByType(row.new_type) is not { } group)
            return;
        if (group.proc < 1)
            BuyActivityDungeonCount(row.new_type);
        else if (type == DungeonEventType.COMMON_FIGHT_BATCH)
            mModel.DoEliteDungeonBatch(row.id);
        else
            mModel.DoChallengeActivityNpc(row.id);
    }

    public void FightActivityDungeonFarm(string type, object? stage) => mModel.DoChallengeActivityNpc((int)stage!);

    public void BuyActivityDungeonCount(int kind)
    {
        mModel.mCurBuyActivityDungeonId = kind;
        mModel.DoPreBuyFuben(kind);
    }

    void OnGetFubenPreBuy(object? data)
    {
        var terms = mModel.mFubenPreBuyData;
        GoldBuyWin.Show(terms, Alert.YES | Alert.NO, null, answer =>
        {
            if (answer == 1)
                mModel.DoBuyFuben(terms.type);
        });
    }
}
