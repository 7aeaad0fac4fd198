namespace Sixfold;

[ForScripts]
public sealed class OnlineRewardModel : Model
{
    public void DoGetOnlineAwardListRequest() => SocketManager.GetInstance().PushMessage(23, 1);
}
