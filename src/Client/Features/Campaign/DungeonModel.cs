namespace Sixfold;

[ForScripts]
public sealed class DungeonModel : Model
{
    public void DoGetActivityFuben() => SocketManager.GetInstance().PushMessage(4, 11);
}
