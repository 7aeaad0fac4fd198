namespace Sixfold;

[ForScripts]
public sealed class ArenaModel : Model
{
    /// <summary>The page that the arena opens with: 1 the ranking, 2 the exchange.</summary>
    public int ShowType { get; set; }

    public void DoExchangeList() => SocketManager.GetInstance().Ask(14, 4, new ASObject());

    [FirstQuestion(ModuleName.Arena)]
    static void AskFirst() => ModelManager.GetModel<ArenaModel>().DoExchangeList();
}
