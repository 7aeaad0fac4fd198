/*
 * Shows one member of the party, or hides its whole object when the place is empty. A guild name
 * goes on a line of its own above the nickname; without a guild that line is left out.
 */
namespace Sixfold;

/// <summary>Somebody who goes along.</summary>
public sealed class TreasureMapUser : Component
{
    [Child("Nickname")] Label mNickname;
    [Child("Image")] Picture mImage;
    [Child("Number")] Label mPower;

    public void Show(TreasureMapUserValue? member)
    {
        Object.Active = member is not null;
        if (member is null)
            return;
        var guild = member.fname.Length > 0 ? UserText.Guild(member.fname, "[ff7100]") + "\n" : "";
        mNickname.Text = guild + Label.LiteralLine(member.nickname);
        mPower.Text = StringHelper.FormatNumber(member.battle_num);
        mImage.Image = HeroFigure.OfUser(member.userid, member.hero_id);
    }
}
