namespace Sixfold;

[ForScripts]
public sealed class DungeonModel : Model
{
    /// <summary>Whether a node was never beaten at this difficulty.</summary>
    public bool IsFirstFightTheNode(int npcID, int degree) => false;

    public void DoGetActivityFuben() => SocketManager.GetInstance().Ask(4, 11);
}
