namespace Sixfold;

/// <summary>A dragon of the player's own, to be tapped.</summary>
[ForScripts]
public sealed class DragonQuestModel : Model
{
    const int module = 17;

    /// <summary>So many attempts that wait are worth a mark.</summary>
    const int manyAttempts = 5;

    readonly SocketManager mSocketManager = SocketManager.GetInstance();

    public DragonQuestModel()
    {
        mSocketManager.RegisterCallback(module, 9, GetUserDragonCallback, true);
        mSocketManager.RegisterCallback(module, 10, ChallengeUserDragonCallback, true);
        mSocketManager.RegisterCallback(module, 11, GetUserDragonCallback, true);
    }

    public void DoGetUserDragon() => mSocketManager.Ask(module, 9);

    /// <param name="batch">1 uses all attempts.</param>
    public void DoChallengeUserDragon(int batch) => mSocketManager.PushMessage(module, 10, new ASObject { ["batch"] = batch });

    public void DoBuyUserDragon() => mSocketManager.PushMessage(module, 11);

    /// <summary>The city marks the hunt when it is worth a visit.</summary>
    public static void MarkAttempts(int attempts) => GlobalModel.GetUser().SetMark(Marks.Dragon, attempts >= manyAttempts ? 1 : 0);

    void GetUserDragonCallback(ASObject? reply, ASObject? request)
    {
        if (!ActionResult.Check(reply, alert: true))
            return;
        var hunt = ObjectHelper.Get<UserDragonListVO>(reply!["listvo"]);
        MarkAttempts(hunt.nctime);
        NotifyAnObserver(DragonQuestEventType.GET_USER_DRAGON_SUCCESS, hunt);
    }

    void ChallengeUserDragonCallback(ASObject? reply, ASObject? request)
    {
        if (!ActionResult.Check(reply, alert: false))
            return;
        var hit = ObjectHelper.Get<UserDragonRewardVO>(reply!["listvo"]);
        hit.batch = request!.Int("batch");
        NotifyAnObserver(DragonQuestEventType.CHALLENGE_USER_DRAGON_SUCCESS, hit);
    }
}
