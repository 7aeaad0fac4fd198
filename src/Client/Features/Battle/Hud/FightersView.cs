/*
 * Common base of the views that present two fighters. Setting Data stores the fight and calls
 * InvalidNow; CommitData sets the marks and leaves names and amounts to ShowSides of the subclass.
 * As CommitData is sealed and returns without a fight, ShowSides never gets null.
 */
namespace Sixfold;

/// <summary>Both players of a fight; a mark stands beside the one who strikes first.</summary>
[ForScripts]
public abstract class FightersView : UIAutoCommitBehaviour
{
    [Child("Left/Nickname")] protected Label mLeftNickname;
    [Child("Left/Ability")] protected Label mLeftAbility;
    [Child("Left/Sprite")] SceneObject mLeftFlag;
    [Child("Right/Nickname")] protected Label mRightNickname;
    [Child("Right/Ability")] protected Label mRightAbility;
    [Child("Right/Sprite")] SceneObject mRightFlag;

    BattleRewardValue? mData;

    public BattleRewardValue? Data
    {
        set
        {
            mData = value;
            InvalidNow();
        }
    }

    protected sealed override void CommitData()
    {
        if (mData is null)
            return;
        // If firstName matches neither side, both marks are hidden.
        mLeftFlag.Active = mData.leftName == mData.firstName;
        mRightFlag.Active = mData.rightName == mData.firstName;
        ShowSides(mData);
    }

    protected abstract void ShowSides(BattleRewardValue fight);
}
