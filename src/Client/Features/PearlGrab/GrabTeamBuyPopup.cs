/*
 * Shows what a member wants for coming once more and sends the purchase through GrabPearlModel.
 * Show fills the popup as soon as it is open, so mMember is there before OnClickBuy needs it.
 */
namespace Sixfold;

/// <summary>Somebody who went along today comes once more for copper.</summary>
[ForScripts]
[OnTemplate("GrabPearl/GrabTeamBuyPopup")]
public sealed class GrabTeamBuyPopup : SinglePopup<GrabTeamBuyPopup>
{
    const float partOfPower = 20;

    [Child("Head")] HeroHead mHeadIcon;
    [Child("Name")] Label mName;
    [Child("Price")] PriceTag mLblPrice;

    MyCrewInfoValue mMember;

    public static GrabTeamBuyPopup? Show(object data)
    {
        var popup = OpenOne();
        popup?.Fill((MyCrewInfoValue)data);
        return popup;
    }

    void Fill(MyCrewInfoValue member)
    {
        mMember = member;
        mHeadIcon.Show(member.img_id);
        mName.Text = Label.LiteralLine(member.nick_name);
        // The float divisor keeps the fraction, and the price is rounded up: a power of 101 gives
        // 5.05 and costs 6.
        mLblPrice.Show(ResourceValue.Silver((long)MathF.Ceiling(member.battle_num / partOfPower)));
    }

    public void OnClickBuy()
    {
        ModelManager.GetModel<GrabPearlModel>().DoGrabTeamBuyRequest(new ASObject { ["cuser_id"] = mMember.user_id });
        OnClickClose();
    }

    public void OnClickClose() => Close();
}
