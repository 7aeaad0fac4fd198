/*
 * Fills the ranking list and the player's own line from one DiamondBattleRankInfoValue; other data
 * leaves the panel as it was, and closing only hides it.
 */
namespace Sixfold;

/// <summary>Who has dug how much this evening, and the player's own place.</summary>
[ForScripts]
[OnTemplate("DiamondBattle/DiamondBattleModule", "RankPanle")]
public sealed class DiamondBattleRankCanvas : UIScriptBehaviour
{
    [Child("ScrollView/ListContent")] UIListContent mListContent;
    [Child("LabelName")] Label mLblName;

    public void OnClose() => Object.Active = false;

    protected override void CommitData()
    {
        if (mData is not DiamondBattleRankInfoValue ranking)
            return;
        mListContent.DataProvider = new ListCollection(ranking.rankList);
        // An order_num of 0 reads as not ranked, 1 as first.
        mLblName.Text = "您的排名：" + (ranking.order_num < 1 ? "未上榜" : $"{ranking.order_num}");
    }
}
