namespace Sixfold;

/// <summary>Who has picked the most peaches this week, and what that will bring on Sunday.</summary>
[ForScripts]
[OnTemplate("Factory/FactoryRankPopup")]
public sealed class FactoryRankPopup() : GrowersPopup<FactoryRankPopup>(1)
{
    [Child("Info/Rank")] Label mLblRank;
    [Child("Info/Score")] Label mLblScore;

    public static void Show() => OpenOne();

    protected override void Show(GetFactoryTopListValue top)
    {
        mLblRank.Text = $"您的排名: {(top.selforder == 0 ? "未上榜" : top.selforder)}";
        mLblScore.Text = $"您获得的蜜桃数: {StringHelper.Short(top.exp)}";
    }
}
