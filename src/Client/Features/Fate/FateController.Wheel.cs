/*
 * Turns the wheel after a level is lit and ends the whole step. MoveFateBall starts the moves,
 * OnFinishMoveBall gives the balls their new places when the time is over, and EndTurn frees the
 * wheel and shows the lord's rise if there was one. mIsCanClick is false from the first to the
 * last of these.
 */
namespace Sixfold;

// The wheel turns by one place for each level.
public sealed partial class FateController
{
    const float turnTime = 0.4f;

    public Vector2 BallPosition(int place) => FateArc.At(place).Position;

    /// <summary>The ball beyond the left edge is the next to come in from the right.</summary>
    static int LevelAt(int place, int middle) => middle + (place == 0 ? FateArc.Last + 1 : place) - FateArc.Middle;

    public void MoveFateBall()
    {
        if (!mIsCanClick)
            return;
        if (IsAllLit)
        {
            // Nothing comes after it, but it may have raised the lord.
            EndTurn();
            return;
        }

        mIsCanClick = false;
        foreach (var ball in mFateBalls)
        {
            var value = ball.Value;
            // mFateLevel is already the new level here, while ball_pos still holds the old places.
            value.isSelected = value.ball_id == mFateLevel;
            // The ball at the left edge jumps to the right one instead of crossing the picture;
            // the others glide one place to the left.
            if (value.ball_pos == 0)
                ball.Object.Position = BallPosition(FateArc.Last);
            else
                Move.Begin(ball.Object, turnTime, BallPosition(value.ball_pos - 1)).Ease = Easing.Out;
            ball.FateBallTranform();
        }

        UIDelayCall.Begin(mBallParent, turnTime, OnFinishMoveBall);
    }

    public void OnFinishMoveBall()
    {
        foreach (var ball in mFateBalls)
        {
            var value = ball.Value;
            value.ball_pos = value.ball_pos == 0 ? FateArc.Last : value.ball_pos - 1;
            // The ball that has just reached place 0 takes the level for its next entry. With 10
            // in the middle that is 14, which is right for place 6 once 11 is in the middle.
            if (value.ball_pos == 0)
                (value.ball_id, value.ball_status) = (LevelAt(0, mFateLevel), false);
            ball.InvalidNow();
        }

        EndTurn();
    }

    void EndTurn()
    {
        // Must come before UpdateAddAttribute, because ShowGlow does nothing while the overlay is
        // active.
        mOverlay.Active = false;
        mIsCanClick = true;
        UpdateAddAttribute();
        if (mLordBefore is { } before)
            RaiseLord(before);
        mLordBefore = null;
    }

    void RaiseLord(HeroValue before)
    {
        if (mGlobalModel.GetMainHero() is not { } lord)
            return;
        // Only 4 and 5 are raised, to 5 and 6.
        if (lord.qua is 4 or 5)
            lord.qua++;
        HeroReliveSuccPopup.ShowEffect(() => HeroReliveSuccPopup.Show(lord, "MainHero", before), null);
        ShowLord();
        ModelManager.GetModel<HandUpModel>().NotifyAnObserver(HandUpEventType.UPDATE_HAND_UP_OWNER_HERO);
    }
}
