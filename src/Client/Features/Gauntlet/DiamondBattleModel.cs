/*
 * Asks the server how the diamond contest stands, and asks again after a reconnection if that
 * module is the current one.
 */
namespace Sixfold;

[ForScripts]
public sealed class DiamondBattleModel : Model, IReconnected
{
    public void DoGetDiamondBattleInfoRequest() => SocketManager.GetInstance().Ask(39, 1, new ASObject());

    /// <summary>The mines have changed hands meanwhile.</summary>
    void IReconnected.OnReconnected()
    {
        if (ModuleManager.Current.Live()?.Name == ModuleName.DiamondBattle)
            DoGetDiamondBattleInfoRequest();
    }
}
