namespace Sixfold;

/// <summary>What a member has done to the guild's bosses. Whose head is touched shows his line-up.</summary>
[ForScripts]
[OnTemplate("ArmyGroup/ArmyCopyDangerItemRenderer")]
public sealed class UIArmyCopyDangerItemRenderer : UIItemRenderer
{
    [Child("Place")] RankPlace mPlace;
    [Child("Person")] Person mPerson;
    [Child("Reached")] Label lblDanger;

    protected override void CommitData()
    {
        if (mData is not GetFamilyFubenListVO row)
            return;
        mPlace.Show(row.rank);
        mPerson.Show(row.hero_id, row.nickname, row.level);
        lblDanger.Text = StringHelper.Short(row.hp);
    }

    public void OnHead()
    {
        if (mData is GetFamilyFubenListVO { uid: > 0 and var member })
            CheckFormationPopup.Show(member, "", "", null);
    }
}
