namespace Sixfold;

/// <summary>Reports of fights for the player's places.</summary>
[ForScripts]
[OnTemplate("Copper/CopperModule", "MailPanel")]
public sealed class CopperMailPanelController : Component
{
    [Child] ReportList mReports;

    readonly CopperModel mModel = ModelManager.GetModel<CopperModel>();

    public void Show()
    {
        Object.Active = true;
        (mReports.Ask, mReports.Replay) = (page => mModel.DoOpenPeentoMailRequest(new ASObject { ["page"] = page }), ModelManager.GetModel<ReportModel>().DoReport);
        mReports.Begin();
    }

    public void Take(List<CopperMailVO> reports) => mReports.Take(reports);

    public void OnClickClose() => Object.Active = false;
}
