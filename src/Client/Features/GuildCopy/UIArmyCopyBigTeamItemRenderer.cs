/*
 * Shows another's team by its leader's head, name and level with its head count, and on a tap to
 * join hands only the team_id to the handler.
 */
namespace Sixfold;

[ForScripts]
[OnTemplate("ArmyGroup/ArmyCopyBigTeamItemRenderer")]
public sealed class UIArmyCopyBigTeamItemRenderer : Cell<FamilyBigTeamValue>
{
    [Child("Person")] Person mPerson;
    [Child("NumLabel")] Label mNum;

    protected override void Show(FamilyBigTeamValue team)
    {
        mPerson.Show(team.hero_id, team.teamname + "的队伍", team.level);
        mNum.Text = $"[42FF00]人数:{team.cur_num}/{team.max_num}[-]";
    }

    public void OnJoin() => eventHandler?.Invoke(ArmyGroupEventType.JOIN_COPY_TEAM, Record!.team_id);
}
