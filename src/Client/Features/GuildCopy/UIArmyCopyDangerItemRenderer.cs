using System.Globalization;

namespace Sixfold;

/// <summary>What a member has done to the guild's bosses.</summary>
[ForScripts]
[OnTemplate("ArmyGroup/ArmyCopyDangerItemRenderer")]
public sealed class UIArmyCopyDangerItemRenderer : UIItemRenderer
{
    [Child("Place")] Label lblRank;
    [Child("Person")] Person mPerson;
    [Child("Reached")] Label lblDanger;

    protected override void CommitData()
    {
        if (mData is not GetFamilyFubenListVO row)
            return;
        lblRank.Text = row.rank.ToString(CultureInfo.InvariantCulture);
        mPerson.Show(row.hero_id, row.nickname, row.level);
        lblDanger.Text = StringHelper.Short(row.hp);
    }
}
