namespace Sixfold;

/// <summary>Both players of a fight for red diamonds, with what each of them has at stake.</summary>
[ForScripts]
[OnTemplate("Battle/BattleDiamondUserInfo")]
public sealed class BattleDiamondUserController : UIAutoCommitBehaviour
{
    [Child("Left/Nickname")] Label mLeftNickname;
    [Child("Left/Ability")] Label mLeftAbility;
    [Child("Left/Type")] Sprite mLeftType;
    [Child("Left/Sprite")] SceneObject mLeftFlag;
    [Child("Right/Nickname")] Label mRightNickname;
    [Child("Right/Ability")] Label mRightAbility;
    [Child("Right/Type")] Sprite mRightType;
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
        mLeftNickname.Text = Label.LiteralLine($"S{mData.leftServerid}-{mData.leftName}");
        mLeftFlag.Active = mData.leftName == mData.firstName;
        ShowStake(mData.leftReward, mLeftAbility, mLeftType);
        mRightNickname.Text = Label.LiteralLine($"S{mData.rightServerid}-{mData.rightName}");
        mRightFlag.Active = mData.rightName == mData.firstName;
        ShowStake(mData.rightReward, mRightAbility, mRightType);
    }

    static void ShowStake(ResourceValue? stake, Label amount, Sprite type)
    {
        if (stake is null)
            return;
        amount.Text = $"{stake.num}";
        type.Picture = stake.ctype;
    }
}
