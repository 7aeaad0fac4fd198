/*
 * Hands a ranking entry to the shared person row, and marks it as the player's own when accountid
 * equals his id written as text.
 */
namespace Sixfold;

/// <summary>A line of the ranking by points.</summary>
[ForScripts]
[OnTemplate("HeroRank/HeroRankRankItemRender")]
public sealed class UIHeroRankRankItemRender : HeroRankPersonRow<OpenArenaTopValue>
{
    protected override void Show(OpenArenaTopValue row) => Show(row.nickname, row.fname, $"第{row.rank}名", row.pnum, row.herolist, $"积分: [ffff00]{row.score}", row.accountid == $"{GlobalModel.GetUser().id}");
}
