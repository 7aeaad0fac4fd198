namespace Sixfold;

/// <summary>Who came for whose trees, and how that ended.</summary>
[ForScripts]
[OnTemplate("Factory/FactoryBattleReportView")]
public sealed class FactoryBattleReportController : Controller
{
    [Child] ReportList mReports;

    /// <summary>The next one to ask for.</summary>
    public int Page
    {
        get => mReports.Read + 1;
        set => mReports.Read = value - 1;
    }

    protected override void OnStart()
    {
        var model = ModelManager.GetModel<FactoryModel>();
        (mReports.Ask, mReports.Replay) = (model.DoOpenFactoryMail, ModelManager.GetModel<BattleModel>().StartFactoryBattleReportBattle);
        this.Observe(model, FactoryTypeEvent.OPEN_FACTORY_MAIL_SUCCEED, reports => Take((List<CopperMailVO>)reports!));
        // Whoever comes for the player's tree leaves a report, too.
        this.Observe(model, FactoryTypeEvent.GET_FACTORY_LIST_SUCCESSED, _ =>
        {
            if (IsWorking)
                mReports.AskAgain();
        });
        model.DoOpenFactoryMail(Page);
    }

    void Take(List<CopperMailVO> reports)
    {
        if (!SocketManager.IsUnasked)
            Page++;
        // Who has read on keeps his pages.
        else if (mReports.Read > 1)
            return;
        mReports.Show(reports);
    }
}
