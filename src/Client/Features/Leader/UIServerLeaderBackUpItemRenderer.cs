namespace Sixfold;

[ForScripts]
[OnTemplate("ServerLeader/UIServerLeaderBackUpItemRenderer")]
public sealed class UIServerLeaderBackUpItemRenderer : UIItemRenderer
{
    [Child("Person")] Person mPerson;

    protected override void CommitData()
    {
        if (mData is CandinfoValue somebody)
            mPerson.Show(somebody.hero_id, somebody.nickname, somebody.level, somebody.powernum, somebody.family_name);
    }

    public void OnHead()
    {
        if (mData is CandinfoValue somebody)
            CheckFormationPopup.Show(somebody.cuid, "", "", null);
    }
}
