namespace Sixfold;

[ForScripts]
public sealed class TreasureMapModel : Model
{
    /// <summary>Leads its group, so that leaving dissolves it.</summary>
    public bool IsCaptain;

    public void DoClose() => SocketManager.GetInstance().PushMessage(38, IsCaptain ? 8 : 6, new ASObject());
}
