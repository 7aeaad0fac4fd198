namespace Sixfold;

/// <summary>Both players of a fight with their power; a mark stands beside the one who strikes first.</summary>
[ForScripts]
[OnTemplate("Battle/BattleUserInfo")]
public class BattleUserController : UIAutoCommitBehaviour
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
        mLeftFlag.Active = mData.leftName == mData.firstName;
        mRightFlag.Active = mData.rightName == mData.firstName;
        ShowSides(mData);
    }

    protected virtual void ShowSides(BattleRewardValue fight)
    {
        mLeftNickname.Text = Label.LiteralLine(fight.leftName);
        mLeftAbility.Text = StringHelper.FormatNumber(fight.leftAbility);
        mRightNickname.Text = Label.LiteralLine(fight.rightName);
        mRightAbility.Text = StringHelper.FormatNumber(fight.rightAbility);
    }
}
