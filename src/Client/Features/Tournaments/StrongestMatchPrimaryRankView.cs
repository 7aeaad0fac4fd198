/*
 * Asks the model for the group-fight ranking at the start, and fills the list and the player's own
 * line once the success event comes. The event handler only sets Data; CommitData then draws, and
 * passes over anything that isn't an OpenTusdayTopListVO.
 */
namespace Sixfold;

/// <summary>How the group fights stand.</summary>
[ForScripts]
[OnTemplate("StrongestMatch/StrongestMatchPrimaryRankView")]
public sealed class StrongestMatchPrimaryRankView : StrongestMatchView
{
    [Child("ScrollView/ListContent")] UIListContent mListContent;
    [Child("ScoreAndOrder")] UIUIStrongestMatchPrimaryMyRankInfo mPrimaryRank;

    public override string CloseEvent => "StrongestMatchPrimaryRankShowEvent";

    protected override void OnStart()
    {
        base.OnStart();
        // Observed before the request below goes out, so that the answer finds a listener.
        this.Observe(mModel, StrongestMatchEventType.GET_PRIMARY_RANK_SUCCESS, _ => Data = mModel.OpenTusdayTopList);
        mModel.DoGetTuePlayerOrder();
    }

    protected override void CommitData()
    {
        if (Data is not OpenTusdayTopListVO ranking)
            return;
        mListContent.DataProvider = new ListCollection(ranking.listvo);
        mPrimaryRank.Data = ranking;
    }
}
