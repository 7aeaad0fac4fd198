namespace Sixfold;

[ForScripts]
public sealed class ArenaModel : Model
{
    public void DoExchangeList() => SocketManager.GetInstance().Ask(14, 4, new ASObject());
}
