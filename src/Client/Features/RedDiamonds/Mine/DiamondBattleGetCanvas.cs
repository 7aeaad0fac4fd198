namespace Sixfold;

/// <summary>Tells the server which mine was picked, waits until it is dug out, and shows what was in it.</summary>
[ForScripts]
[OnTemplate("DiamondBattle/DiamondBattleModule", "DiamondGetCanvas")]
public sealed class DiamondBattleGetCanvas : UIScriptBehaviour
{
    internal const string Picked = "SendItem";
    internal const string Over = "GetReward";

    /// <summary>Within it another mine may be picked instead.</summary>
    const float secondThoughts = 3;

    /// <summary>After the time is up, until the player may go without an answer.</summary>
    const float patience = 3;

    [Child("LabelDesc")] Countdown mLblDesc;
    [Child("BtnReturn")] SceneObject mBtnReturn;

    List<ResourceValue>? mReward;

    /// <summary>Picked, and not told yet.</summary>
    DiamondBattleMineVal? mPicked;
    bool mIsTold;

    /// <summary>The countdown has ended, whatever the server's clock says since.</summary>
    bool mIsTimeUp;

    /// <summary>The server knows of the dig and hasn't said yet how it ended.</summary>
    internal bool IsWaiting => mIsTold && Object.Active;

    /// <summary>When nothing was heard.</summary>
    public void OnReturn() => End();

    /// <param name="data">How the dig has ended: "win" and "rewards".</param>
    public void OnStopTime(ASObject data)
    {
        mIsTold = false;
        if (data.Int("win") != DiamondBattleEndValue.DugOut)
        {
            End();
            return;
        }

        mReward = (List<ResourceValue>)data["rewards"]!;
        if (mIsTimeUp)
            ShowReward();
    }

    protected override void CommitData()
    {
        if (mData is not DiamondBattleMineVal mine)
            return;
        (mReward, mIsTimeUp) = (null, false);
        mBtnReturn.Active = false;
        mIsTold = mine.outLine == 1;
        mPicked = mIsTold ? null : mine;
        if (mPicked is not null)
            UIDelayCall.Begin(Object, secondThoughts, Report);
        mLblDesc.Begin(mine.time + 1, "", OnTime);
    }

    /// <summary>Also at once, when the player leaves: he has made his choice.</summary>
    internal void Report()
    {
        if (mPicked is not { } mine)
            return;
        (mPicked, mIsTold) = (null, true);
        onTrigger?.Invoke(Picked, mine);
    }

    void OnTime()
    {
        mIsTimeUp = true;
        if (mReward is not null)
            ShowReward();
        else
            UIDelayCall.Begin(Object, patience, () => mBtnReturn.Active = mReward is null);
    }

    void ShowReward() => RewardPopup.Show(mReward, _ => End());

    void End()
    {
        // The popup may be closed after the screen.
        if (IsDestroyed)
            return;
        (mIsTold, mPicked, mReward) = (false, null, null);
        mLblDesc.Stop("");
        onTrigger?.Invoke(Over, null);
    }
}
