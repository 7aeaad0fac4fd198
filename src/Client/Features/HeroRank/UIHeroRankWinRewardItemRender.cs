namespace Sixfold;

/// <summary>What a number of wins brings.</summary>
[ForScripts]
[OnTemplate("HeroRank/HeroRankWinRewardItemRender")]
public sealed class UIHeroRankWinRewardItemRender : RewardRow
{
    protected override void CommitData()
    {
        if (Data is HeroRankWinItemValue { info: var info, winNum: var wins })
            Show($"胜场达到{info.id}次", RewardCells.ByKind(info.reward), info.reach, $"{(wins < info.id ? "[ff0000]" : "[00ff00]")}( {wins} / {info.id} )");
    }
}
