/*
 * Turns the player's taps into requests: each handler goes through its refusals in order, shows
 * the first that applies and otherwise calls the model or the battle. A fight runs from OnFight
 * through Fight to OnBattleFinish, tied together by mFought. Where the floor changes, CommitData
 * draws the new one before PassFloors hides the guardian and starts the stairs.
 */
namespace Sixfold;

// What the player does.
public sealed partial class LockDemonTowerModule
{
    const string sweepTime = "本层倒计时：{0}";

    public void OnFight()
    {
        // xmlData stays null until CommitData has found a row, and while the stairs run a second
        // fight must not begin.
        if (mIsClimbing || xmlData is not { } floor)
            return;
        if (GlobalModel.GetUser().level < floor.lv_limit)
            LabelAlert.Show(TooEarly(floor));
        else if (mData.status > 0)
            LabelAlert.Show("别太累，还在扫荡镇妖塔呢……");
        else if (floor.special_1 == closedFloor)
            Alert.Show("该层暂未开放！");
        else if (XmlModel.Get<XmlTower>(mData.cur) is null)
            LabelAlert.Show(allCleared);
        else
            Fight();
    }

    void Fight()
    {
        Logger.Log($"挑战镇妖塔：第{mData.cur}层");
        // Kept apart from mData.cur, which may move on before the battle ends.
        mFought = mData.cur;
        mBattle.StartBattle(new BattleTowerValue { floor = mFought });
    }

    void OnBattleFinish(object? result)
    {
        // The battle model is shared, so 0 here means that the finished battle was not begun from
        // this screen.
        if (mFought == 0)
            return;
        var floor = mFought;
        mFought = 0;
        if (result is BattleResult.Victory)
        {
            // An answer that came during the fight has counted it already.
            mData.cur = floor;
            mModel.ChallengeTowerSuccess(0);
            mOffer.Ask();
        }
        else
            mModel.ChallengeTowerFailed();
    }

    public void OnMopUp()
    {
        // A floor can be swept once it is cleared: with max at 7, floor 7 passes this test and
        // floor 8 is refused.
        if (mData.num < 1)
            LabelAlert.Show("扫荡次数已用完！");
        else if (mData.cur > mData.max)
            LabelAlert.Show("您需要打通当前层才可以进行扫荡！");
        else
            Alert.Ask($"是否扫荡第{mData.cur}关？", () => mModel.DoWipeOutTower(mModel.curMopUp = mData.cur));
    }

    void OnSwept(object? won)
    {
        if (won is TowerMopupRewardData reward)
            TowerRewardPopup.Show(reward, null, Object);
        CommitData();
    }

    public void OnReset()
    {
        // Resets that are left go first; after them a price is needed. While its type is 0 none is
        // held, so this tap only asks for one and a later tap opens the purchase.
        if (mData.status > 0)
            LabelAlert.Show("扫荡中不能重置！");
        else if (mData.num >= LockDemonTowerModel.SweepsEach)
            LabelAlert.Show("扫荡次数是满的，不用重置");
        else if (mData.reset_num > 0)
            Alert.Ask("重置后恢复5次扫荡，已通过的层数保留，是否重置？", mModel.DoResetTower);
        else if (mModel.mTowerPreBuyData.type == 0)
            mModel.DoPreBuyTower();
        else
            GoldBuyWin.Show(mModel.mTowerPreBuyData, Alert.YES | Alert.NO, null, OnPriceAnswered);
    }

    void OnPriceAnswered(int answer)
    {
        if (answer == 1)
            mModel.DoBuyTowerReset();
    }

    void OnResetDone(object? data)
    {
        CommitData();
        PassFloors(-1);
        // With no reset left the price is asked for at once, so that the button can show it.
        if (mData.reset_num < 1)
            mModel.DoPreBuyTower();
    }

    public void OnLastFloor()
    {
        if (mData.cur < 2)
            LabelAlert.Show("您当前已经在第一层，不能再下楼了。");
        else
            Walk(0);
    }

    public void OnNextFloor()
    {
        if (mData.max < mData.cur)
            LabelAlert.Show("请先打通当前层才可以进入下一层。");
        else
            Walk(1);
    }

    void Walk(int type)
    {
        // Moves first, because CommitData draws whatever floor mData.cur names. Here 0 means down,
        // while PassFloors wants -1 for it.
        mModel.ForwardFloor(type);
        CommitData();
        PassFloors(type == 1 ? 1 : -1);
    }

    public void OnClose() => ModuleManager.Back(Object, ModuleName.Activity);

    /// <summary>Counts the seconds of a sweep that the server runs; for scripts.</summary>
    public void StarMopUpTimer() => mMopUpTime.Begin(mData.left_time, sweepTime);

    public void StopMopUpTimer() => mMopUpTime.Begin(0, sweepTime);
}
