/*
 * Fills the two sides that FightersView lays out with names and battle power; LiteralLine is used
 * for the names because players type them.
 */
namespace Sixfold;

/// <summary>Both players of a fight with their power.</summary>
[ForScripts]
[OnTemplate("Battle/BattleUserInfo")]
public sealed class BattleUserController : FightersView
{
    protected override void ShowSides(BattleRewardValue fight)
    {
        mLeftNickname.Text = Label.LiteralLine(fight.leftName);
        mLeftAbility.Text = StringHelper.FormatNumber(fight.leftAbility);
        mRightNickname.Text = Label.LiteralLine(fight.rightName);
        mRightAbility.Text = StringHelper.FormatNumber(fight.rightAbility);
    }
}
