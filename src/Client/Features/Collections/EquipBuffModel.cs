namespace Sixfold;

/// <summary>Enters equipment into its collection, and raises what stands in it or among the treasures.</summary>
[ForScripts]
public sealed class EquipBuffModel : RemoteModel
{
    public const string ENTERED = "GetActivationItemResule";
    public const string RAISED = "GetUpItemResule";
    public const string NOT_RAISED = "GetUpItemResuleFalse";

    /// <summary>A level has been added to what the player's collections hold.</summary>
    public const string GROWN = "GetUpItem";

    static GlobalModel Player => ModelManager.GetModel<GlobalModel>();

    public EquipBuffModel() : base(36)
    {
        Answer<ASObject>(2, OnEntered);
        Answer<ASObject>(3, (_, request) => OnRaised(Player.GetEquipCollectByID(request.Int("itemid")), Player.UpdateEquipCollect), refused: _ => NotifyAnObserver(NOT_RAISED));
        Answer<ASObject>(7, (_, request) => OnRaised(Player.GetTreasuresCollectByID(request.Int("itemid")), Player.UpdateTreasuresCollect), refused: _ => NotifyAnObserver(NOT_RAISED));
    }

    /// <param name="args">"itemid", the template.</param>
    public void DoGetActivationItemRequest(ASObject args) => Send(2, args);

    /// <param name="args">"itemid", the template.</param>
    public void DoGetUpItemRequest(ASObject args) => Send(3, args);

    /// <param name="args">"itemid", the template.</param>
    public void DoGetUpItemTreasrueRequest(ASObject args) => Send(7, args);

    void OnEntered(ASObject reply, ASObject request)
    {
        Player.UpdateEquipCollect(new CollectInfoVO { id = request.Int("itemid"), activate = 2, level = 1 });
        EquipBuffRedDot.SetEquipBuffRedDot(request.Int("itemid"));
        NotifyAnObserver(ENTERED);
        LabelAlert.Show("激活成功");
    }

    void OnRaised(CollectInfoVO? entry, Func<CollectInfoVO, CollectInfoVO?> update)
    {
        NotifyAnObserver(RAISED);
        if (entry is null)
            return;
        update(new CollectInfoVO { id = entry.id, activate = 2, level = Math.Max(1, entry.level) + 1 });
        // Only one of them knows it.
        EquipBuffRedDot.SetEquipBuffRedDot(entry.id);
        EquipBuffRedDot.SetTreasureBuffRedDot(entry.id);
        NotifyAnObserver(GROWN);
    }
}
