/*
 * Shows a team member, with the head count and fight button only in the row whose pri is 1. Only
 * the leader himself can start, and only with a full team.
 */
namespace Sixfold;

/// <summary>One of the player's team. Its leader's row begins the battle.</summary>
[ForScripts]
[OnTemplate("ArmyGroup/ArmyCopySmallTeamItemRenderer")]
public sealed class UIArmyCopySmallTeamItemRenderer : Cell<FamilySmallTeamValue>
{
    [Child("Person")] Person mPerson;
    [Child("Title")] Label mTitle;
    [Child("FightBtn")] Button mFightBtn;

    protected override void Show(FamilySmallTeamValue member)
    {
        mPerson.Show(member.hero_id, member.nickname, member.level, member.battle_num);
        mTitle.Object.Active = mFightBtn.Object.Active = member.pri == 1;
        mTitle.Text = $"[00da00]人数:{member.cur_num}/{member.max_num}[-]";
        // The button shows in the leader's row alone, so a foreign id here means the viewer is a
        // mere member. For the leader, 2/3 is refused and 3/3 offered.
        if (member.userid != GlobalModel.GetUser().id)
            mFightBtn.Refuse("等待开战");
        else if (member.cur_num < member.max_num)
            mFightBtn.Refuse("人数不足");
        else
            mFightBtn.Offer("开战");
    }

    public void OnFight() => eventHandler?.Invoke(ArmyGroupEventType.COPY_TEAM_GO_FIGHT, null);
}
