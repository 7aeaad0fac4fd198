namespace Sixfold;

/// <summary>How the group fights stand.</summary>
[ForScripts]
[OnTemplate("StrongestMatch/StrongestMatchPrimaryRankView")]
public sealed class StrongestMatchPrimaryRankView : StrongestMatchView
{
    const int lastRank = 256;

    public Template row;

    [Child("ScrollView/ListContent")] UIListContent mListContent;
    [Child("ScoreAndOrder/MyScore")] Label mScore;
    [Child("ScoreAndOrder/MyOrder")] Label mOrder;

    public override string CloseEvent => "StrongestMatchPrimaryRankShowEvent";

    protected override void OnStart()
    {
        base.OnStart();
        this.Observe(mModel, StrongestMatchEventType.GET_PRIMARY_RANK_SUCCESS, _ => Data = mModel.OpenTusdayTopList);
        mModel.DoGetTuePlayerOrder();
    }

    protected override void CommitData()
    {
        if (Data is not OpenTusdayTopListVO ranking)
            return;
        mListContent.ItemRenderer = row;
        mListContent.DataProvider = new ListCollection(ranking.listvo);
        mScore.Text = $"{ranking.selflist.score}";
        mOrder.Text = ranking.selflist.order is > 0 and <= lastRank ? $"{ranking.selflist.order}" : "256名以后";
    }
}
