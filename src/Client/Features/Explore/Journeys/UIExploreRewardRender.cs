namespace Sixfold;

/// <summary>A line of a journey's sums, no higher than what it brought.</summary>
[ForScripts]
[OnTemplate("Explore/ExploreRewardRender")]
public sealed class UIExploreRewardRender : RewardRow<ExploreTotalRow>
{
    const int lineHeight = 42;
    const int fullHeight = 146;

    public int Height => Record is { Goods.Count: > 0 } ? fullHeight : lineHeight;

    protected override void Show(ExploreTotalRow row)
    {
        Show(row.Goods.Count > 0 ? $"{row.Text}，{row.Brought}：" : row.Text + "。", RewardCells.ByNumber(row.Goods), 0);
        mGet.Object.Active = false;
        Object.Get<Sprite>()!.Height = Height;
    }
}
