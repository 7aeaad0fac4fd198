/*
 * Shows one candidate and marks as leader the one whose cuid equals that of the leader in the
 * model's last answer to command 9. Before that answer there is nothing to equal, so the label
 * says candidate.
 */
namespace Sixfold;

[ForScripts]
[OnTemplate("ServerLeader/UIServerLeaderBackUpItemRenderer")]
public sealed class UIServerLeaderBackUpItemRenderer : Cell<CandinfoValue>
{
    [Child("Person")] Person mPerson;
    [Child("Type")] Label mType;

    protected override void Show(CandinfoValue somebody)
    {
        mPerson.Show(somebody.hero_id, somebody.nickname, somebody.level, somebody.powernum, somebody.family_name);
        mType.Text = somebody.cuid == ModelManager.GetModel<ServerLeaderModel>().OpenDistrictLeaderValue?.listvo?.leader?.cuid ? "天下共主" : "候选人";
    }

    public void OnHead()
    {
        if (Record is { } somebody)
            CheckFormationPopup.Show(somebody.cuid, "", "", null);
    }
}
