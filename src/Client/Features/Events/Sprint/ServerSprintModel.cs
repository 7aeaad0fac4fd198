/*
 * Sends the sprint's two requests and turns their replies into the events that
 * ServerSprintController observes.
 */
namespace Sixfold;

[ForScripts]
public sealed class ServerSprintModel : RemoteModel
{
    const int Goals = 66;
    const int Claim = 67;

    public ServerSprintModel() : base(24, ActionResult.Type.ALERT)
    {
        Answer<OpenCQserverListValue>(Goals, ServerSprintTypeEvent.OPEN_SERVER_SPRINT_INFO_SUCCEED);
        // Passes on the request instead of the reply, because the controller reads from it which
        // sid was claimed.
        Answer<ASObject>(Claim, (_, request) => NotifyAnObserver(ServerSprintTypeEvent.GET_SERVER_SPRINT_REWARD_SUCCEED, request));
    }

    public void DoOpenServerSprintInfo(int activity_id) => Ask(Goals, new ASObject { ["activity_id"] = activity_id });

    public void DoGetServerSprintReward(int activity_id, int sid) => Send(Claim, new ASObject { ["activity_id"] = activity_id, ["sid"] = sid });
}
