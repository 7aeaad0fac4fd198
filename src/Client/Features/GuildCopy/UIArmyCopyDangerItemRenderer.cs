namespace Sixfold;

/// <summary>What a member has done to the guild's bosses. Whose head is touched shows his line-up.</summary>
[ForScripts]
[OnTemplate("ArmyGroup/ArmyCopyDangerItemRenderer")]
public sealed class UIArmyCopyDangerItemRenderer : Cell<GetFamilyFubenListVO>
{
    [Child("Place")] RankPlace mPlace;
    [Child("Person")] Person mPerson;
    [Child("Reached")] Label lblDanger;

    protected override void Show(GetFamilyFubenListVO row)
    {
        mPlace.Show(row.rank);
        mPerson.Show(row.hero_id, row.nickname, row.level, guild: row.family_name);
        lblDanger.Text = $"[ff8a3a]造成伤害总量：[-]\n{row.hp}";
    }

    public void OnHead()
    {
        if (Record is { uid: > 0 and var member })
            CheckFormationPopup.Show(member, "", "", null);
    }
}
