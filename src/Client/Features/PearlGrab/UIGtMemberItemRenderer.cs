/*
 * Shows a member with a check box, or with a label and a buy button while he wants to be paid. A
 * tick is written to the shared record and reported to GrabTeamWin, which may take it back.
 */
namespace Sixfold;

/// <summary>Somebody who could go along.</summary>
[ForScripts]
[OnTemplate("GrabPearl/GtMemberItemRenderer")]
public sealed class UIGtMemberItemRenderer : Cell<MyCrewInfoValue>
{
    [Child("Person")] Person mPerson;
    [Child("CheckToggle")] Toggle mCheckToggle;
    [Child("ConveneLabel")] SceneObject mConveneLabel;
    [Child("BtnBuy")] Button mBtnBuy;

    protected override void OnStart()
    {
        mCheckToggle.Changed.Add(OnCheck);
        base.OnStart();
    }

    protected override void Show(MyCrewInfoValue member)
    {
        mPerson.Show(member.img_id, member.nick_name, member.level, member.battle_num);
        mCheckToggle.Object.Active = !member.have_call;
        mConveneLabel.Active = mBtnBuy.Object.Active = member.have_call;
        // Set silently, so that drawing a record does not pass through OnCheck as if the player
        // had ticked it.
        mCheckToggle.SetSilently(member.selected == 1);
    }

    public void OnLineUp() => CheckFormationPopup.Show(Record!.user_id, "", "", null);

    public void OnBuy() => GrabTeamBuyPopup.Show(Record!);

    void OnCheck(Toggle toggle)
    {
        if (Record is not { } member)
            return;
        // The flag has to be set before the event, because GrabTeamWin reads the new choice from
        // it.
        member.selected = toggle.IsOn ? 1 : 0;
        eventHandler?.Invoke(GrabPearlEventType.SELECTED_TEAMMATE, member);
    }
}
