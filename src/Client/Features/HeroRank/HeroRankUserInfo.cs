/*
 * Fills the player's card with head, name, power and VIP level, the level being drawn as one
 * picture per digit.
 */
namespace Sixfold;

/// <summary>Who takes part: the player's card above a race.</summary>
[OnTemplate("HeroRank/HeroRankModule", "PointRaceView/UserInfo")]
public sealed class HeroRankUserInfo : Component
{
    [Child("Head")] HeroHead mHead;
    [Child("Name")] Label mName;
    [Child("Vip/Num1")] Sprite mTens;
    [Child("Vip/Num2")] Sprite mOnes;
    [Child("Ability/Number")] Label mPower;

    public void Show(UserValue user)
    {
        mHead.Show(user.hero_id);
        mName.Text = Label.LiteralLine(user.nickname);
        mPower.Text = $"战力 {StringHelper.FormatNumber(user.battle_num)}";
        // Level 12 shows 1 and 2. Level 7 puts its only digit into the first picture and hides the
        // second, which would repeat it.
        var digits = $"{user.vip_lv}";
        mTens.Picture = $"b_vip_{digits[0]}";
        mOnes.Object.Active = digits.Length > 1;
        mOnes.Picture = $"b_vip_{digits[^1]}";
    }
}
