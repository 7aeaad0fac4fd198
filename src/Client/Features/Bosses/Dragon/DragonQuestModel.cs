namespace Sixfold;

/// <summary>A dragon of the player's own, to be tapped.</summary>
[ForScripts]
public sealed class DragonQuestModel : RemoteModel
{
    /// <summary>So many attempts that wait are worth a mark.</summary>
    const int manyAttempts = 5;

    public DragonQuestModel() : base(17, ActionResult.Type.ALERT)
    {
        Answer<ASObject>(9, TakeHunt);
        Answer<ASObject>(10, TakeHit, ActionResult.Type.NONE);
        Answer<ASObject>(11, TakeHunt);
    }

    public void DoGetUserDragon() => Ask(9);

    /// <param name="batch">1 uses all attempts.</param>
    public void DoChallengeUserDragon(int batch) => Send(10, new ASObject { ["batch"] = batch });

    public void DoBuyUserDragon() => Send(11);

    /// <summary>The city marks the hunt when it is worth a visit.</summary>
    public static void MarkAttempts(int attempts) => GlobalModel.GetUser().SetMark(Marks.Dragon, attempts >= manyAttempts ? 1 : 0);

    void TakeHunt(ASObject reply)
    {
        var hunt = ObjectHelper.Get<UserDragonListVO>(reply["listvo"]);
        MarkAttempts(hunt.nctime);
        NotifyAnObserver(DragonQuestEventType.GET_USER_DRAGON_SUCCESS, hunt);
    }

    void TakeHit(ASObject reply, ASObject request)
    {
        var hit = ObjectHelper.Get<UserDragonRewardVO>(reply["listvo"]);
        hit.batch = request.Int("batch");
        NotifyAnObserver(DragonQuestEventType.CHALLENGE_USER_DRAGON_SUCCESS, hit);
    }
}
