/*
 * Fills a reward row with the name and parsed rewards of one result, and hides mGet.
 */
namespace Sixfold;

/// <summary>What one result brings.</summary>
[ForScripts]
[OnTemplate("StrongestMatch/StrongestMatchRewardItemRender")]
public sealed class UIStrongestMatchRewardItem : RewardRow<XmlTopFightReward>
{
    protected override void Show(XmlTopFightReward row)
    {
        Show(row.name, RewardCells.ByKind(ResourceValue.ParseAll(row.reward)), 0);
        mGet.Object.Active = false;
    }
}
