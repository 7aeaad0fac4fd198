namespace Sixfold;

[ForScripts]
[OnTemplate("Explore/ExploreRewardRender")]
public sealed class UIExploreRewardRender : RewardRow
{
    protected override void CommitData()
    {
        if (Data is not ExploreTotalRow row)
            return;
        Show(row.Text, RewardCells.ByNumber(row.Goods), 0);
        mGet.Object.Active = false;
    }
}
