namespace Sixfold;

/// <summary>Base of the pages of timed events, which the hub shows. Each opening asks the server anew.</summary>
public abstract class EventController : Controller
{
    [Child] protected EventPage mPage;

    protected ListCollection mRows = new();

    /// <summary>The event, where several share a page.</summary>
    protected int mActivityID;

    protected override void OnStart()
    {
        var hub = ModelManager.GetModel<MoreActivityModel>();
        mActivityID = hub.selectID;
        if (hub.GetActivityData(Object.Name, mActivityID) is { activityName: { } name })
            mPage.Title = name;
        mPage.Handler = OnRow;
        Hear();
        this.KeepAsking(Ask);
    }

    /// <summary>Observes the event's model.</summary>
    protected abstract void Hear();

    protected abstract void Ask();

    /// <summary>What the player does in a row.</summary>
    protected virtual void OnRow(string type, object? data)
    {
    }

    protected void Fill(IEnumerable<object> rows) => mPage.Fill(mRows = new ListCollection(rows.ToArray()));

    protected static void ShowGains(List<ResourceValue> gains, string title = "") => RewardPopup.Show(gains, tittle: title);
}
