namespace Sixfold;

[ForScripts]
public sealed class SnatchTreasureModel : Model
{
    /// <summary>None before the screen has loaded it.</summary>
    public SnatchTreasureValue? snatchTreasureValue;

    public void DoGetFragmentList(int typeid, int treasureid) =>
        SocketManager.GetInstance().Ask(16, 1, new ASObject { ["typeid"] = typeid, ["treasureid"] = treasureid });

    [FirstQuestion(ModuleName.SnatchTreasure)]
    static void AskFirst() => ModelManager.GetModel<SnatchTreasureModel>().DoGetFragmentList(1, 0);

    [Waits(ModuleName.SnatchTreasure)]
    static bool IsTreasureComplete() => ModelManager.GetModel<GlobalModel>().CheckTreasureFargmentCompose();
}
