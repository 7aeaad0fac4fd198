namespace Sixfold;

/// <summary>Who came for whose trees, and how that ended.</summary>
[ForScripts]
[OnTemplate("Factory/FactoryBattleReportView")]
public sealed class FactoryBattleReportController : Controller
{
    [Child] ReportList mReports;

    protected override void OnStart()
    {
        var model = ModelManager.GetModel<FactoryModel>();
        (mReports.Ask, mReports.Replay) = (model.DoOpenFactoryMail, ModelManager.GetModel<BattleModel>().StartFactoryBattleReportBattle);
        this.Observe(model, FactoryTypeEvent.OPEN_FACTORY_MAIL_SUCCEED, reports => mReports.Take((List<CopperMailVO>)reports!));
        // Whoever comes for the player's tree leaves a report, too.
        this.Observe(model, FactoryTypeEvent.GET_FACTORY_LIST_SUCCESSED, _ =>
        {
            if (IsWorking)
                mReports.AskAgain();
        });
        Begin();
    }

    /// <summary>From the first page again.</summary>
    public void Begin() => mReports.Begin();
}
