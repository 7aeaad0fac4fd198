/*
 * Opens a popup with the rounds of a battle and starts the replay that a row asks for. Show makes
 * the popup and hands it the rounds, and CommitData passes them on to the layout. Row events come
 * back through the layout's EventHandler, which acts only on CHECK_REPORT with a string key.
 */
namespace Sixfold;

/// <summary>All duels of a team battle. Each can be seen in full; the list stays open below.</summary>
[ForScripts]
[OnTemplate("BattleTeam/BattleTeamReport")]
public sealed class UIBattleTeamReport : UIScriptBehaviour
{
    [Child("ScrollView/Layout")] UIListLayout mLayout;

    public static void Show(ListCollection rounds)
    {
        if (AssetManager.Instace.LoadAtModule("BattleTeamReport", ModuleName.BattleTeam)?.Make().Get<UIBattleTeamReport>() is not { } report)
            return;
        PopupManager.AddPopup(report.Object);
        report.Data = rounds;
    }

    public void OnClose() => PopupManager.RemovePopup(Object);

    protected override void OnStart()
    {
        mLayout.EventHandler = (type, key) =>
        {
            if (type == BattleTeamEventType.CHECK_REPORT && key is string text)
                ModelManager.GetModel<BattleModel>().StartReportBattle(text);
        };
        base.OnStart();
    }

    protected override void CommitData() => mLayout.DataProvider = mData as ListCollection;
}
