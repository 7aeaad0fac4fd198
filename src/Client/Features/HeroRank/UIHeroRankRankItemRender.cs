namespace Sixfold;

/// <summary>A line of the ranking by points.</summary>
[ForScripts]
[OnTemplate("HeroRank/HeroRankRankItemRender")]
public sealed class UIHeroRankRankItemRender : HeroRankPersonRow
{
    protected override void CommitData()
    {
        if (Data is OpenArenaTopValue row)
            Show(row.nickname, row.fname, $"第{row.rank}名", row.pnum, row.herolist, $"积分: [ffff00]{row.score}", row.accountid == $"{GlobalModel.GetUser().id}");
    }
}
