namespace Sixfold;

[ForScripts]
public sealed class ServerSprintModel : RemoteModel
{
    public const string OPEN_SUCCEED = "OpenServerSprintInfoSucceed";

    /// <summary>With the fields of the request.</summary>
    public const string GET_SUCCEED = "GetServerSprintRewardSucceed";

    const int Goals = 66;
    const int Claim = 67;

    public ServerSprintModel() : base(24, ActionResult.Type.ALERT)
    {
        Answer<OpenCQserverListValue>(Goals, OPEN_SUCCEED);
        Answer<ASObject>(Claim, (_, request) => NotifyAnObserver(GET_SUCCEED, request));
    }

    public void DoOpenServerSprintInfo(int activity_id) => Ask(Goals, new ASObject { ["activity_id"] = activity_id });

    public void DoGetServerSprintReward(int activity_id, int sid) => Send(Claim, new ASObject { ["activity_id"] = activity_id, ["sid"] = sid });
}
