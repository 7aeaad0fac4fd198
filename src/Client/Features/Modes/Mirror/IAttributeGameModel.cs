namespace Sixfold;

public interface IAttributeGameModel : IModel
{
    void DoOpenAttributeViewRequest();

    /// <param name="args">With the route_id, as for all that happens at a place.</param>
    void DoOpenBattleViewRequest(ASObject args);

    void DoBattleActionRequest(ASObject args);

    void DoGetTreasureAwardRequest(ASObject args);

    void DoOpenAttributeNatureRequest(ASObject args);

    /// <param name="args">With the route_id, and the blessing's attribute_id.</param>
    void DoAddAttributeRequest(ASObject args);

    /// <param name="args">With the box's price as score.</param>
    void DoGetScoreAwardRequest(ASObject args);

    void DoResetAttributeRequest();
}
