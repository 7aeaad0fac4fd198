namespace Sixfold;

/// <summary>What one result brings.</summary>
[ForScripts]
[OnTemplate("StrongestMatch/StrongestMatchRewardItemRender")]
public sealed class UIStrongestMatchRewardItem : RewardRow
{
    protected override void CommitData()
    {
        if (Data is not XmlTopFightReward row)
            return;
        Show(row.name, RewardCells.ByKind(ResourceValue.ParseAll(row.reward)), 0);
        mGet.Object.Active = false;
    }
}
