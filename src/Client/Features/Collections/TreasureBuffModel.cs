/*
 * Sends the request to enter a treasure and, once it is answered, stores the entry at level 1 in
 * GlobalModel. The red dot and the observers come after that, so they find the new state.
 */
namespace Sixfold;

/// <summary>Enters treasures into their collection.</summary>
[ForScripts]
public sealed class TreasureBuffModel : RemoteModel
{
    public const string ENTERED = "GetActivationTreasureResule";

    public TreasureBuffModel() : base(36) => Answer<ASObject>(5, OnEntered);

    /// <param name="args">"treasureid", the template.</param>
    public void DoGetActivationTreasureRequest(ASObject args) => Send(5, args);

    void OnEntered(ASObject reply, ASObject request)
    {
        // The treasure is taken from the request.
        ModelManager.GetModel<GlobalModel>().UpdateTreasuresCollect(new CollectInfoVO { id = request.Int("treasureid"), activate = 2, level = 1 });
        EquipBuffRedDot.SetTreasureBuffRedDot(request.Int("treasureid"));
        NotifyAnObserver(ENTERED);
        LabelAlert.Show("激活成功");
    }
}
