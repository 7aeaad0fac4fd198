/*
 * Sends request 1 of 23 through the shared SocketManager, keeping no state.
 */
namespace Sixfold;

[ForScripts]
public sealed class OnlineRewardModel : Model
{
    public void DoGetOnlineAwardListRequest() => SocketManager.GetInstance().Ask(23, 1);
}
