namespace Sixfold;

/// <summary>The games of one match, each to be seen again.</summary>
[ForScripts]
[OnTemplate("StrongestMatch/StrongestMatchReportPopup")]
public sealed class StrongestMatchReportPopup : SinglePopup<StrongestMatchReportPopup>
{
    public Template row;

    [Child("ScrollView/ListContent")] UIListContent mListContent;

    TopFightWedndayBattleVO mMatch = new();

    public static void Show(TopFightWedndayBattleVO match)
    {
        if (OpenOne() is not { } popup)
            return;
        popup.mMatch = match;
        popup.InvalidNow();
    }

    protected override void CommitData()
    {
        mListContent.ItemRenderer = row;
        mListContent.eventHandler = OnPlay;
        mListContent.DataProvider = new ListCollection(mMatch.battle_result.ConvertAll(game => new TopFightReportValue { ak = mMatch.ak, df = mMatch.df, battle_result = game }));
    }

    static void OnPlay(string type, object? data)
    {
        if (type == UIStrongestMatchReportItemRenderer.Play && data is TopFightReportValue report)
            ModelManager.GetModel<StrongestMatchModel>().StartStrongestMatchBattle(report.battle_result.battle_key);
    }

    public void OnClose() => Close();
}
