namespace Sixfold;

/// <summary>Who fought whom, with the battle power of both.</summary>
[ForScripts]
public sealed class FinishSides : Component
{
    [Child("LeftName")] Label mLeftName;
    [Child("RightName")] Label mRightName;
    [Child("LeftAbility")] Label mLeftAbility;
    [Child("RightAbility")] Label mRightAbility;

    public void Show(BattleRewardValue reward)
    {
        // Players have typed these names.
        mLeftName.Text = Label.LiteralLine(reward.leftName);
        mRightName.Text = Label.LiteralLine(reward.rightName);
        mLeftAbility.Text = StringHelper.FormatNumber(reward.leftAbility);
        mRightAbility.Text = StringHelper.FormatNumber(reward.rightAbility);
    }
}
