namespace Sixfold;

/// <summary>Somebody who could go along.</summary>
[ForScripts]
[OnTemplate("GrabPearl/GtMemberItemRenderer")]
public sealed class UIGtMemberItemRenderer : UIItemRenderer
{
    [Child("Person")] Person mPerson;
    [Child("LineUpBtn")] Button mLineUpBtn;
    [Child("CheckToggle")] Toggle mCheckToggle;
    [Child("ConveneLabel")] SceneObject mConveneLabel;
    [Child("BtnBuy")] Button mBtnBuy;

    MyCrewInfoValue? Member => mData as MyCrewInfoValue;

    protected override void OnStart()
    {
        mLineUpBtn.Clicked.Add(() => CheckFormationPopup.Show(Member!.user_id, "", "", null));
        mBtnBuy.Clicked.Add(() => GrabTeamBuyPopup.Show(Member!));
        mCheckToggle.Changed.Add(OnCheck);
        base.OnStart();
    }

    protected override void CommitData()
    {
        if (Member is not { } member)
            return;
        mPerson.Show(member.img_id, member.nick_name, member.level, member.battle_num);
        mCheckToggle.Object.Active = !member.have_call;
        mConveneLabel.Active = mBtnBuy.Object.Active = member.have_call;
        mCheckToggle.SetSilently(member.selected == 1);
    }

    void OnCheck(Toggle toggle)
    {
        if (Member is not { } member)
            return;
        member.selected = toggle.IsOn ? 1 : 0;
        eventHandler?.Invoke(GrabPearlEventType.SELECTED_TEAMMATE, member);
    }
}
