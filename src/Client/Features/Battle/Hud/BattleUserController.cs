namespace Sixfold;

/// <summary>Both players of a fight with their power; a mark stands beside the one who strikes first.</summary>
[ForScripts]
[OnTemplate("Battle/BattleUserInfo")]
public sealed class BattleUserController : UIAutoCommitBehaviour
{
    [Child("Left/Nickname")] Label mLeftNickname;
    [Child("Left/Ability")] Label mLeftAbility;
    [Child("Left/Sprite")] SceneObject mLeftFlag;
    [Child("Right/Nickname")] Label mRightNickname;
    [Child("Right/Ability")] Label mRightAbility;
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

    protected override void CommitData()
    {
        if (mData is null)
            return;
        mLeftNickname.Text = Label.LiteralLine(mData.leftName);
        mLeftAbility.Text = StringHelper.FormatNumber(mData.leftAbility);
        mLeftFlag.Active = mData.leftName == mData.firstName;
        mRightNickname.Text = Label.LiteralLine(mData.rightName);
        mRightAbility.Text = StringHelper.FormatNumber(mData.rightAbility);
        mRightFlag.Active = mData.rightName == mData.firstName;
    }
}
