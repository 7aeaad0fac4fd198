/*
 * Sends the mirror's eight requests and handles their answers. Some answers go to observers as
 * events; those that change the player's progress lead to a new request for the whole view, so the
 * map is redrawn from the server's state and not patched here. Where an answer belongs to a place,
 * the route_id is taken from the request that caused it.
 */
namespace Sixfold;

/// <summary>The mirror: a way of fights against people like oneself, boxes and altars.</summary>
[ForScripts]
public sealed class AttributeGameModel : RemoteModel, IAttributeGameModel
{
    /// <summary>
    /// The number given to Answer must be the one that the matching Do method passes to Ask or
    /// Send. Numbers 4 and 7 share OnFound, as both bring one thing won, and 8 needs nothing from
    /// its reply but that it came.
    /// </summary>
    public AttributeGameModel() : base(41)
    {
        Answer<AttributeGameViewVO>(1, AttributeGameEventType.OPEN_ATTRIBUTE_VIEW_RESULE, ActionResult.Type.ALERT);
        Answer<AttributeGameBattleViewVO>(2, OnOpponent);
        Answer<ASObject>(3, OnFight);
        Answer<ASObject>(4, OnFound);
        Answer<AttributeListVO>(5, OnBlessings);
        Answer<ASObject>(6, OnBlessed);
        Answer<ASObject>(7, OnFound);
        Answer<ASObject>(8, _ => DoOpenAttributeViewRequest());
    }

    public void DoOpenAttributeViewRequest() => Ask(1);

    public void DoOpenBattleViewRequest(ASObject args) => Ask(2, args);

    public void DoBattleActionRequest(ASObject args) => Send(3, args);

    public void DoGetTreasureAwardRequest(ASObject args) => Send(4, args);

    public void DoOpenAttributeNatureRequest(ASObject args) => Ask(5, args);

    public void DoAddAttributeRequest(ASObject args) => Send(6, args);

    public void DoGetScoreAwardRequest(ASObject args) => Send(7, args);

    public void DoResetAttributeRequest() => Send(8);

    [NotForScripts]
    public static ASObject At(int route) => new() { ["route_id"] = route };

    void OnOpponent(AttributeGameBattleViewVO view, ASObject request)
    {
        // The controller later reads Route to start the fight, so it has to be filled in before
        // observers are told.
        view.info.Route = request.Int("route_id");
        NotifyAnObserver(AttributeGameEventType.OPEN_BATTLE_VIEW_RESULT, view);
    }

    /// <summary>The map is up to date when the fight has been seen.</summary>
    void OnFight(ASObject reply)
    {
        var result = ObjectHelper.Get<AttributeGameBattleVO>(reply["info"]);
        var battle = ModelManager.GetModel<BattleModel>();
        // The reward is registered before the replay starts, so that it is in place when the fight
        // ends. A fight that isn't won asks for no new view and shows no reward, but is still
        // replayed.
        if (result.win_flag == 1)
        {
            battle.AfterFight(_ => RewardPopup.Show(result.reward_info));
            DoOpenAttributeViewRequest();
        }

        battle.StartReportBattle(result.battle_key);
    }

    void OnFound(ASObject reply)
    {
        RewardPopup.Show([ObjectHelper.Get<ResourceValue>(reply["info"])]);
        DoOpenAttributeViewRequest();
    }

    void OnBlessings(AttributeListVO blessings, ASObject request)
    {
        blessings.Route = request.Int("route_id");
        NotifyAnObserver(AttributeGameEventType.OPEN_ATTRIBUTE_NATURE_RESULT, blessings);
    }

    void OnBlessed(ASObject reply, ASObject request)
    {
        NotifyAnObserver(AttributeGameEventType.ADD_ATTRIBUTE_RESULT);
        // The same altar is asked for again because the list on show still has the old finish
        // flags and prices.
        DoOpenAttributeNatureRequest(At(request.Int("route_id")));
        DoOpenAttributeViewRequest();
    }
}
