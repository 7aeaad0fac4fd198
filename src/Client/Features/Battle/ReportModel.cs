namespace Sixfold;

/// <summary>Fights of the past.</summary>
[ForScripts]
public sealed class ReportModel : Model
{
    public void DoReport(string key) => ModelManager.GetModel<BattleModel>().StartReportBattle(key);
}
