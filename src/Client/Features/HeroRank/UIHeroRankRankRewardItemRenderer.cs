/*
 * Lists the goods for a span of ranks, with the rank title as one more item where chenghao is
 * above 0.
 */
namespace Sixfold;

/// <summary>What ranks bring at the end of a race.</summary>
[ForScripts]
[OnTemplate("HeroRank/HeroRankRankRewardItemRenderer")]
public sealed class UIHeroRankRankRewardItemRenderer : RewardRow<HeroRankRankRewardItemValue>
{
    protected override void Show(HeroRankRankRewardItemValue row)
    {
        var goods = ResourceValue.ParseAll(row.reward.Replace(':', ','));
        if (row.chenghao > 0)
            goods.Add(ResourceValue.Of(GoodsLook.RankTitle, row.chenghao));
        // Ranks 1 to 1 read "1", ranks 4 to 10 read "4~10".
        Show(row.rank1 == row.rank2 ? $"排名：{row.rank1}" : $"排名：{row.rank1}~{row.rank2}", RewardCells.ByKind(goods), 0);
        mGet.Object.Active = false;
    }
}
