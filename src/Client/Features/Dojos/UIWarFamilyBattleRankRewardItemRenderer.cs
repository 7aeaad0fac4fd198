namespace Sixfold;

/// <summary>What a place in a dojo brings.</summary>
[ForScripts]
[OnTemplate("WarFamily/WarFamilyBattleRankRewardItemRender")]
public sealed class UIWarFamilyBattleRankRewardItemRenderer : Cell<WarFamilyBattleRankRewardItemValue>
{
    [Child("Rank")] Label mLblRank;
    [Child("Rewards")] Grid mRewards;

    protected override void Show(WarFamilyBattleRankRewardItemValue place)
    {
        mLblRank.Text = place.index < 4 ? $"第{place.index}名" : "幸运";
        RewardCells.Fill(mRewards, RewardCells.ByNumber(ResourceValue.ParseAll(place.reward)));
    }
}
