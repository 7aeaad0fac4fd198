namespace Sixfold;

[ForScripts]
[OnTemplate("ServerLeader/UIServerLeaderBackUpItemRenderer")]
public sealed class UIServerLeaderBackUpItemRenderer : Cell<CandinfoValue>
{
    [Child("Person")] Person mPerson;

    protected override void Show(CandinfoValue somebody) => mPerson.Show(somebody.hero_id, somebody.nickname, somebody.level, somebody.powernum, somebody.family_name);

    public void OnHead()
    {
        if (Record is { } somebody)
            CheckFormationPopup.Show(somebody.cuid, "", "", null);
    }
}
