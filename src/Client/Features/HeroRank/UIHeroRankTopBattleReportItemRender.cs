/*
 * Draws two ranked players side by side, the ak fields on the left and the df fields on the right,
 * and lets HeroRankModel look up the fight by its battleKey.
 */
namespace Sixfold;

/// <summary>A fight among the first, to be seen again.</summary>
[ForScripts]
[OnTemplate("HeroRank/HeroRankTopBattleReportItemRender")]
public sealed class UIHeroRankTopBattleReportItemRender : Cell<ArenaTopReportItemValue>
{
    [Child("LeftInfo/Head")] HeroHead mLeftHead;
    [Child("LeftInfo/Name")] Label mLeftName;
    [Child("LeftInfo/Rank")] Label mLeftRank;
    [Child("RightInfo/Head")] HeroHead mRightHead;
    [Child("RightInfo/Name")] Label mRightName;
    [Child("RightInfo/Rank")] Label mRightRank;

    protected override void Show(ArenaTopReportItemValue fight)
    {
        mLeftHead.Show(fight.akHeroid);
        mRightHead.Show(fight.dfHeroid);
        (mLeftName.Text, mRightName.Text) = (Label.LiteralLine(fight.akNickname), Label.LiteralLine(fight.dfNickname));
        (mLeftRank.Text, mRightRank.Text) = (Tell(fight.akOrder, fight.akPower), Tell(fight.dfOrder, fight.dfPower));
    }

    /// <summary>
    /// Rank and power share one label on two lines, and both sides use the same format.
    /// </summary>
    static string Tell(int rank, long power) => $"排名: {rank}\n{StringHelper.FormatNumber(power)}";

    /// <summary>
    /// The key comes from the row on display, so a press without a Record does nothing.
    /// </summary>
    public void OnCheck()
    {
        if (Record is { } fight)
            ModelManager.GetModel<HeroRankModel>().DoCheckTopBattleRecord(fight.battleKey);
    }
}
