/*
 * Shows a goal of wins with its goods, claim state and progress: 3 of 5 is red, 5 of 5 is green.
 */
namespace Sixfold;

/// <summary>What a number of wins brings.</summary>
[ForScripts]
[OnTemplate("HeroRank/HeroRankWinRewardItemRender")]
public sealed class UIHeroRankWinRewardItemRender : RewardRow<HeroRankWinItemValue>
{
    protected override void Show(HeroRankWinItemValue row)
    {
        var (gift, wins) = (row.info, row.winNum);
        Show($"胜场达到{gift.id}次", RewardCells.ByKind(gift.reward), gift.reach, $"{(wins < gift.id ? "[ff0000]" : "[00ff00]")}( {wins} / {gift.id} )");
    }
}
