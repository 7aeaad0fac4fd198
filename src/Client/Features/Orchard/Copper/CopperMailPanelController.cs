namespace Sixfold;

/// <summary>Reports of fights for the player's places.</summary>
[ForScripts]
[OnTemplate("Copper/CopperModule", "MailPanel")]
public sealed class CopperMailPanelController : Component
{
    [Child] ReportList mReports;

    readonly CopperModel mModel = ModelManager.GetModel<CopperModel>();

    /// <summary>Those that have come since the panel was opened.</summary>
    public int Page
    {
        get => mReports.Read;
        set => mReports.Read = value;
    }

    /// <summary>The last page.</summary>
    public List<CopperMailVO>? Data
    {
        get;
        set
        {
            field = value;
            if (value is not null)
                mReports.Show(value);
        }
    }

    public void Show()
    {
        Object.Active = true;
        (mReports.Ask, mReports.Replay) = (page => mModel.DoOpenPeentoMailRequest(new ASObject { ["page"] = page }), ModelManager.GetModel<ReportModel>().DoReport);
        // An answer may have come after it was closed.
        Page = 0;
        mReports.Ask(1);
    }

    public void OnClickClose()
    {
        Page = 0;
        Object.Active = false;
    }
}
