namespace Sixfold;

[ForScripts]
[OnTemplate("ServerLeader/UIServerLeaderBackUpItemRenderer")]
public sealed class UIServerLeaderBackUpItemRenderer : Cell<CandinfoValue>
{
    [Child("Person")] Person mPerson;
    [Child("Seat")] SceneObject mSeat;

    protected override void Show(CandinfoValue somebody)
    {
        mPerson.Show(somebody.hero_id, somebody.nickname, somebody.level, somebody.powernum, somebody.family_name);
        mSeat.Active = somebody.cuid == ModelManager.GetModel<ServerLeaderModel>().OpenDistrictLeaderValue?.listvo?.leader?.cuid;
    }

    public void OnHead()
    {
        if (Record is { } somebody)
            CheckFormationPopup.Show(somebody.cuid, "", "", null);
    }
}
