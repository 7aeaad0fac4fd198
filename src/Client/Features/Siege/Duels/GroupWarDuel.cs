namespace Sixfold;

/// <summary>
/// Shows who has won a duel that the server decided: two figures hop in, clash twice, one is thrown out, the other celebrates.
/// Whoever won the last duel here and fights on stays where he is. Tells the screen around it of the first blow and the end.
/// </summary>
[ForScripts]
public abstract class GroupWarDuel : Cell<GroupWarReportValue>
{
    const string blow = "130113";
    const int clashes = 2;
    const int longWait = 100;
    const float landing = 0.05f;
    const float step = 0.2f;
    const float trembling = 0.25f;
    const float untilFall = 0.4f;
    const float clash = 0.5f;

    /// <summary>How far from the middle figures come from, stand and meet.</summary>
    public float beyond;
    public float stand;
    public float meet;

    /// <summary>Where their blows meet, above the ground.</summary>
    public float chest;

    [Child("Left")] DuelSide mLeft;
    [Child("Right")] DuelSide mRight;
    [Child("CountTime")] Countdown mCountTime;
    [Child("Check")] Button mCheck;

    Routine? mFight;

    GroupWarReportValue Duel => Record!;

    /// <summary>Whether a victory can be one in a row.</summary>
    protected virtual bool KnowsStreaks => false;

    /// <summary>Waits for the next duel, and says when it could have come.</summary>
    public virtual void SetCountTime(int seconds)
    {
        mFight?.Stop();
        mCountTime.Object.Active = true;
        mCountTime.Begin(Math.Max(seconds, 1), seconds < longWait ? "对战即将开始（{s}秒）" : "对战即将开始（{0}）", () => onTrigger?.Invoke(GroupWarEventType.MATCH_FINISH, Record));
    }

    /// <summary>The whole fight.</summary>
    public void OnCheck()
    {
        if (Record is { bkey.Length: > 0 } duel)
            ModelManager.GetModel<BattleModel>().StartGroupWarReportBattle(duel.bkey);
    }

    /// <summary>Nobody is in the arena, and nobody comes.</summary>
    protected void Clear()
    {
        mFight?.Stop();
        mCountTime.Stop("");
        mCountTime.Object.Active = mCheck.Object.Active = mLeft.IsShown = mRight.IsShown = false;
    }

    protected override void Show(GroupWarReportValue duel)
    {
        Clear();
        mCheck.Object.Active = true;
        var (isLeftNew, isRightNew) = (mLeft.Show(duel.akinfo), mRight.Show(duel.dfinfo));
        var isSame = !isLeftNew && !isRightNew;
        mFight = StartRoutine(Fight(isLeftNew || isSame, isRightNew || isSame));
    }

    IEnumerator<Wait?> Fight(bool leftEnters, bool rightEnters)
    {
        var (winner, loser) = Duel.wside == 1 ? (mLeft, mRight) : (mRight, mLeft);
        yield return Wait.Seconds(landing + Math.Max(leftEnters ? mLeft.Enter(beyond, stand) : 0, rightEnters ? mRight.Enter(beyond, stand) : 0));
        for (var round = 1; round <= clashes; round++)
        {
            mLeft.Step(meet, step);
            yield return Wait.Seconds(mRight.Step(meet, step));
            Clash();
            if (round == 1)
                onTrigger?.Invoke(GroupWarEventType.SHAKE_SCENE, null);
            yield return Wait.Seconds(untilFall);
            if (round == clashes)
                loser.Hero.Dead(-loser.way);
            yield return Wait.Seconds(clash - untilFall);
            if (round < clashes)
                loser.Step(stand, step);
            yield return Wait.Seconds(winner.Step(stand, step) + (round < clashes ? step : 0));
        }

        loser.Leave();
        yield return Wait.Seconds(winner.Hero.PlayWin(KnowsStreaks && Duel.wintype == Duel.wside));
        onTrigger?.Invoke(GroupWarEventType.MATCH_FINISH, Duel);
    }

    void Clash()
    {
        mLeft.Hero.Shake(trembling);
        mRight.Hero.Shake(trembling);
        if (BattleEffects.Make(blow, Object) is not { } effect)
            return;
        effect.Object.Position = new Vector2(0, mLeft.Hero.Object.Y + chest);
        effect.depth = 50;
        effect.Play();
    }
}
