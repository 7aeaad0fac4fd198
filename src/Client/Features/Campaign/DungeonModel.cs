namespace Sixfold;

[ForScripts]
public sealed class DungeonModel : Model
{
    public void DoGetActivityFuben() => SocketManager.GetInstance().Ask(4, 11);
}
