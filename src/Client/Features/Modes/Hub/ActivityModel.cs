namespace Sixfold;

/// <summary>What the hub remembers, and when the contest for red diamonds opens.</summary>
[ForScripts]
public sealed class ActivityModel : Model
{
    /// <summary>Who asks for the red diamonds: 0 the hub, 1 the search for where things drop.</summary>
    public int openType;

    /// <summary>The tab chosen last.</summary>
    public int flagType = 1;

    readonly SocketManager mSocket = SocketManager.GetInstance();

    public ActivityModel() => mSocket.RegisterCallback(39, 1, GetDiamondBattleInfoCallback, true);

    public void DoGetDiamondBattleInfoRequest() => mSocket.Ask(39, 1, new ASObject { ["activity"] = 1 });

    /// <summary>The contest itself asks, too, and without that word.</summary>
    public void GetDiamondBattleInfoCallback(ASObject? response, ASObject? request)
    {
        if (request?.ContainsKey("activity") == true && ActionResult.Check(response, ActionResult.Type.NONE))
            NotifyAnObserver(openType == 0 ? ActivityEventType.ACTIVITY_DIAMOND : ActivityEventType.ACTIVITY_DIAMOND_TO_CHART, ObjectHelper.Get<DiamondBattleInfoValue>(response));
    }
}
