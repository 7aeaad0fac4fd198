namespace Sixfold;

[ForScripts]
public sealed class DiamondBattleModel : Model
{
    public void DoGetDiamondBattleInfoRequest() => SocketManager.GetInstance().PushMessage(39, 1, new ASObject());
}
