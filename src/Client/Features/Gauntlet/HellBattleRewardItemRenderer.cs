namespace Sixfold;

/// <summary>What so many stars of several passes bring. For scripts.</summary>
[ForScripts]
[OnTemplate("HellBattle/HellBattleRewardItemRenderer")]
public sealed class HellBattleRewardItemRenderer : UIItemRenderer
{
    [Child("Star/Label")] Label mLblStar;
    [Child("RewardList/Grid")] Grid mItemGrid;

    protected override void CommitData()
    {
        if (Data is not BattleHellRewardInfoValue tier)
            return;
        mLblStar.Text = $"{tier.star}";
        RewardCells.Fill(mItemGrid, RewardCells.ByNumber([.. tier.reward ?? []]));
    }
}
