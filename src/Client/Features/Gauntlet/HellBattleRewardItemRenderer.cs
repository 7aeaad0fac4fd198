namespace Sixfold;

/// <summary>What so many stars of several passes bring. For scripts.</summary>
[ForScripts]
[OnTemplate("HellBattle/HellBattleRewardItemRenderer")]
public sealed class HellBattleRewardItemRenderer : Cell<BattleHellRewardInfoValue>
{
    [Child("Star/Label")] Label mLblStar;
    [Child("RewardList/Grid")] Grid mItemGrid;

    protected override void Show(BattleHellRewardInfoValue tier)
    {
        mLblStar.Text = $"{tier.star}";
        RewardCells.Fill(mItemGrid, RewardCells.ByNumber([.. tier.reward ?? []]));
    }
}
