namespace Sixfold;

/// <summary>A line of a journey's sums, no higher than its words and what it brought.</summary>
[ForScripts]
[OnTemplate("Explore/ExploreRewardRender")]
public sealed class UIExploreRewardRender : RewardRow<ExploreTotalRow>
{
    const int edge = 14;
    const int goodsHeight = 104;

    [Child("Title")] Label mWords;
    [Child("Rewards")] Grid mGoods;

    public float Height => mWords.Height + edge + (Record is { Goods.Count: > 0 } ? goodsHeight : 0);

    protected override void Show(ExploreTotalRow row)
    {
        Show(row.Goods.Count > 0 ? $"{row.Text}，{row.Brought}：" : row.Text + "。", RewardCells.ByNumber(row.Goods), 0);
        mGet.Object.Active = false;
        mGoods.Object.Y = -mWords.Height - goodsHeight / 2;
        Object.Get<Sprite>()!.Height = Height;
    }
}
