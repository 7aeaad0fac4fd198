/*
 * Shows one player's rank and how often he reached each stage, both in the ranking's list and as
 * the player's own line below it.
 */
namespace Sixfold;

/// <summary>How often somebody has won, and was among the last 4, 8 and 16.</summary>
[ForScripts]
[OnTemplate("StrongestMatch/StrongestMatchRankItemRender")]
public sealed class UIStrongestRankHeadItem : Cell<TopFightSixtenListVO>
{
    const int lastRank = 50;

    [Child] StrongestMatchRankLine mLine;
    [Child("RankingGroup/Champion")] Label mChampion;
    [Child("RankingGroup/Four")] Label mFour;
    [Child("RankingGroup/Eight")] Label mEight;
    [Child("RankingGroup/Sixteen")] Label mSixteen;

    /// <summary>
    /// The counts run from type4 for champions down to type1 for the last sixteen.
    /// </summary>
    protected override void Show(TopFightSixtenListVO row)
    {
        // Places 1 to 50 are shown as they are; 0 and 51 both read as unranked.
        mLine.Show(row.order, row.userinfo, row.order is > 0 and <= lastRank ? row.order : "未上榜");
        (mChampion.Text, mFour.Text, mEight.Text, mSixteen.Text) = ($"{row.type4}", $"{row.type3}", $"{row.type2}", $"{row.type1}");
    }
}
