/*
 * Lists the games of one match and has the model start the one that is picked. CommitData gives
 * each row both fighters along with its game, since battle_result by itself doesn't name them.
 */
namespace Sixfold;

/// <summary>The games of one match, each to be seen again.</summary>
[ForScripts]
[OnTemplate("StrongestMatch/StrongestMatchReportPopup")]
public sealed class StrongestMatchReportPopup : DataPopup<StrongestMatchReportPopup, TopFightWedndayBattleVO>
{
    [Child("ScrollView/ListContent")] UIListContent mListContent;

    protected override void CommitData()
    {
        mListContent.eventHandler = OnPlay;
        mListContent.DataProvider = new ListCollection(mData.battle_result.ConvertAll(game => new TopFightReportValue { ak = mData.ak, df = mData.df, battle_result = game }));
    }

    static void OnPlay(string type, object? data)
    {
        // The battle_key belongs to the single game, not to the match.
        if (type == UIStrongestMatchReportItemRenderer.Play && data is TopFightReportValue report)
            ModelManager.GetModel<StrongestMatchModel>().StartStrongestMatchBattle(report.battle_result.battle_key);
    }
}
