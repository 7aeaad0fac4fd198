/*
 * Draws one row of the reward popup: DojoPlace turns the index into a medal or a word, and the
 * reward text is parsed into cells beside it.
 */
namespace Sixfold;

/// <summary>What a place in a dojo brings.</summary>
[ForScripts]
[OnTemplate("WarFamily/WarFamilyBattleRankRewardItemRender")]
public sealed class UIWarFamilyBattleRankRewardItemRenderer : Cell<WarFamilyBattleRankRewardItemValue>
{
    [Child("Rank")] DojoPlace mPlace;
    [Child("Rewards")] Grid mRewards;

    protected override void Show(WarFamilyBattleRankRewardItemValue place)
    {
        mPlace.Show(place.index);
        RewardCells.Fill(mRewards, RewardCells.ByNumber(ResourceValue.ParseAll(place.reward)));
    }
}
