/*
 * Fills the two sides that FightersView lays out with server and name, such as "S12-Name", and
 * with the stake of each player. The inherited ability labels carry the amount of the stake here,
 * not battle power.
 */
namespace Sixfold;

/// <summary>Both players of a fight for red diamonds, with what each of them has at stake.</summary>
[ForScripts]
[OnTemplate("Battle/BattleDiamondUserInfo")]
public sealed class BattleDiamondUserController : FightersView
{
    [Child("Left/Type")] Sprite mLeftType;
    [Child("Right/Type")] Sprite mRightType;

    protected override void ShowSides(BattleRewardValue fight)
    {
        mLeftNickname.Text = Label.LiteralLine($"S{fight.leftServerid}-{fight.leftName}");
        ShowStake(fight.leftReward, mLeftAbility, mLeftType);
        mRightNickname.Text = Label.LiteralLine($"S{fight.rightServerid}-{fight.rightName}");
        ShowStake(fight.rightReward, mRightAbility, mRightType);
    }

    static void ShowStake(ResourceValue? stake, Label amount, Sprite type)
    {
        // Without a stake, the amount and the picture stay as they are.
        if (stake is null)
            return;
        amount.Text = $"{stake.num}";
        type.Picture = stake.ctype;
    }
}
