/*
 * Asks for the ranking over all weeks at the start, and on the answer fills the list and the
 * player's own line from the same reply. OpenType, set by whoever opens the view, decides how it
 * closes.
 */
namespace Sixfold;

/// <summary>Who has come how far in all weeks, and how far the player has.</summary>
[ForScripts]
[OnTemplate("StrongestMatch/StrongestMatchRankView")]
public sealed class StrongestRankView : StrongestMatchView
{
    /// <summary>
    /// The value of OpenType for a view that stands by itself.
    /// </summary>
    const int alone = 1;

    [Child("ScrollView/ListContent")] UIListContent mListContent;
    [Child("MyRank")] StrongestRankViewMyInfo mMyRank;

    /// <summary>1 when no screen has opened it.</summary>
    public int OpenType { get; set; }

    public override string CloseEvent => "StrongestMatchRankShowEvent";

    protected override void OnStart()
    {
        base.OnStart();
        this.Observe(mModel, StrongestMatchEventType.GET_TOP_FIGHT_SIXTEEN_SUCCESS, _ => Data = mModel.OpenTopFightSixteenTopList);
        mModel.DoGetTopPlayerTwo();
    }

    protected override void CommitData()
    {
        if (Data is not OpenTopFightSixteenTopListVO ranking)
            return;
        mListContent.DataProvider = new ListCollection(ranking.listvo);
        mMyRank.Data = ranking;
    }

    public override void OnClose()
    {
        // No screen is there to act on CloseEvent, so the view removes its own object.
        if (OpenType == alone)
            Object.Destroy();
        else
            base.OnClose();
    }
}
