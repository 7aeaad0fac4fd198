namespace Sixfold;

/// <summary>Reports of fights for the player's places.</summary>
[ForScripts]
[OnTemplate("Copper/CopperModule", "MailPanel")]
public sealed class CopperMailPanelController : Component
{
    [Child] ReportList mReports;

    protected override void OnStart()
    {
        var model = ModelManager.GetModel<CopperModel>();
        (mReports.Ask, mReports.Replay) = (page => model.DoOpenPeentoMailRequest(new ASObject { ["page"] = page }), ModelManager.GetModel<ReportModel>().DoReport);
        this.Observe(model, CopperTypeEvent.REPORTS, reports => mReports.Take((List<CopperMailVO>)reports!));
    }

    public void OnClickClose()
    {
        AudioManager.PlayButtonSound();
        Object.Active = false;
    }
}
