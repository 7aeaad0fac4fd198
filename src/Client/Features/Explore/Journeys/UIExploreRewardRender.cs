namespace Sixfold;

[ForScripts]
[OnTemplate("Explore/ExploreRewardRender")]
public sealed class UIExploreRewardRender : RewardRow<ExploreTotalRow>
{
    protected override void Show(ExploreTotalRow row)
    {
        Show(row.Text, RewardCells.ByNumber(row.Goods), 0);
        mGet.Object.Active = false;
    }
}
