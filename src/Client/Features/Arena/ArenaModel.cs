namespace Sixfold;

[ForScripts]
public sealed class ArenaModel : Model
{
    public void DoExchangeList() => SocketManager.GetInstance().PushMessage(14, 4, new ASObject());
}
