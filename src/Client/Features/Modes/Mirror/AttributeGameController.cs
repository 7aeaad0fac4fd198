/*
 * Joins the mirror's panels to AttributeGameModel. A panel raises an event through onTrigger,
 * OnPanel turns it into a request or a popup, and the model's answer comes back as an observed
 * event that fills the panels. Draw feeds map, bar and boxes from one view, while ShowOpponent and
 * ShowBlessings open panels of their own. A blessing's record doesn't name its altar, so
 * ShowBlessings has to set mRouteId before one can be taken.
 */
namespace Sixfold;

/// <summary>The mirror's map, with what is won on it above and below.</summary>
[ForScripts]
[OnTemplate("AttributeGame/AttributeGameModule")]
public sealed class AttributeGameController : Controller
{
    const string rules = "[000000]1.本玩法是镜像玩法，你的对手都是和你实力差不多的玩家。\n\n2.每个关卡可获得的挑战点是不同的，挑战点越高的关卡难度相对应的也越难。\n\n3.点击兑换按钮可以使用挑战点兑换宝箱，需要挑战点点数越高的宝箱，其宝箱的奖励也越丰富。\n\n4.本玩法的战斗是有[2AB300]特殊事件[-]的，所以玩家在神兽选择属性附加的时候要做好考虑。\n\n5.每日都有一次免费重置的机会，点击重置后所有据点附加的buff以及关卡记录都会清空。";

    [Child("ViewCanvas")] AttributeGameCanvas mMap;
    [Child("Pnl")] AttributeGameView mBar;
    [Child("AttributeGameUserinfo")] AttributeGameUserInfo mOpponent;
    [Child("AttributeGameNatureCanvas")] AttributeGameNatureCanvas mBlessings;
    [Child("AttributeGameBoxCanvas")] AttrbuteGameBoxCanvas mBoxes;

    IAttributeGameModel mModel;

    /// <summary>The altar whose blessings are shown.</summary>
    int mRouteId;

    protected override void OnStart()
    {
        mModel = ModelManager.GetModel<AttributeGameModel>();
        // The five panels share one handler, so event names must differ between them.
        foreach (var panel in (UIScriptBehaviour[])[mMap, mBar, mOpponent, mBlessings, mBoxes])
            panel.onTrigger = OnPanel;
        this.Observe(mModel, AttributeGameEventType.OPEN_ATTRIBUTE_VIEW_RESULE, view => Draw(((AttributeGameViewVO)view!).info));
        this.Observe(mModel, AttributeGameEventType.OPEN_BATTLE_VIEW_RESULT, view => ShowOpponent(((AttributeGameBattleViewVO)view!).info));
        this.Observe(mModel, AttributeGameEventType.OPEN_ATTRIBUTE_NATURE_RESULT, blessings => ShowBlessings((AttributeListVO)blessings!));
        // A higher level sells more resets.
        this.Observe(ModelManager.GetModel<GlobalModel>(), GlobalEventType.VIP_LEVELUP, _ => Questions.AskAgain(mModel.DoOpenAttributeViewRequest));
        this.KeepAsking(mModel.DoOpenAttributeViewRequest, isDaily: true);
    }

    public void OnClose() => ModuleManager.Back(Object);

    void OnPanel(string type, object? data)
    {
        // A case with a when clause needs the right kind of data as well as the name; if the data
        // is null or of another type, nothing happens.
        switch (type)
        {
            case AttributeGameEventType.ON_CLICK_ATTRIBUTE_ITEM when data is AttributeRouteVO node:
                OnNode(node);
                break;
            case AttributeGameEventType.ON_CLICK_ATTRIBUTE_FIGHT when data is AttributeGameBattleInfoVO opponent:
                mModel.DoBattleActionRequest(AttributeGameModel.At(opponent.Route));
                break;
            // A blessing with finish 1 matches no case, so a touch on a taken one sends nothing.
            case AttributeGameEventType.ON_CLICK_ATTRIBUTE_NATURE when data is AttributeNatureInfoVO { finish: 0 } blessing:
                mModel.DoAddAttributeRequest(new ASObject { ["route_id"] = mRouteId, ["attribute_id"] = blessing.id });
                break;
            case AttributeGameEventType.ON_CLICK_ATTRIBUTE_NATURE_CLOSE:
                // The map stays where the player looks.
                mMap.IsStill = true;
                mModel.DoOpenAttributeViewRequest();
                break;
            case AttributeGameEventType.ON_CLICK_ATTRIBUTE_BOX when data is XmlAttributeGameReward box:
                mModel.DoGetScoreAwardRequest(new ASObject { ["score"] = box.exchang_num });
                break;
            case AttributeGameEventType.ON_CLICK_ATTRIBUTE_SHOP:
                mBoxes.Object.Active = true;
                break;
            case AttributeGameEventType.ON_CLICK_ATTRIBUTE_EXPLAIN:
                ExplainPopup.Show(rules);
                break;
            case AttributeGameEventType.ON_CLICK_ATTRIBUTE_RESET when data is AttributeViewValue view:
                Reset(view);
                break;
        }
    }

    void Reset(AttributeViewValue view)
    {
        if (XmlModel.Get<XmlVip>(GlobalModel.GetUser().vip_lv) is not { } vip)
            return;
        // Free resets go before paid ones. With xunbao_limit 5 and num_cost 3, two are used, so
        // Price(2) is what the question names. The last message takes the count of VIP rows
        // without resets as the level to reach: if rows 0 to 2 have a limit of 0, it says VIP3,
        // which needs levels that start at 0 and have those rows first.
        if (view.num_free > 0)
            Alert.Ask("重置将立即结束本次挑战，你决定要重置吗？", mModel.DoResetAttributeRequest);
        else if (view.num_cost > 0)
            Alert.Ask($"是否花费{new ExtraAttempts(vip.xunbao_limit, vip.xunbao_cost).Price(Math.Max(0, vip.xunbao_limit - view.num_cost))}元宝重置", mModel.DoResetAttributeRequest);
        else
            LabelAlert.Show(vip.xunbao_limit > 0 ? "重置次数已用完" : $"达到VIP{XmlModel.GetAll<XmlVip>().Count(static row => row.xunbao_limit == 0)}或以上时，每日可获得额外的重置机会");
    }

    void Draw(AttributeViewValue view)
    {
        // A new view closes the opponent card, which is how it goes away after a won fight.
        mOpponent.Close();
        mMap.Data = mBar.Data = mBoxes.Data = view;
        GlobalModel.GetUser().SetMark(Marks.AttributeGame, view.num_free > 0 ? 1 : 0);
    }

    void ShowOpponent(AttributeGameBattleInfoVO opponent)
    {
        mOpponent.Object.Active = true;
        mOpponent.Data = opponent;
    }

    void ShowBlessings(AttributeListVO blessings)
    {
        // OnPanel sends this place along with the chosen blessing's id, so it has to change
        // together with the list on show.
        mRouteId = blessings.Route;
        mBlessings.Object.Active = true;
        mBlessings.Data = blessings;
    }

    void OnNode(AttributeRouteVO node)
    {
        if (XmlModel.Get<XmlAttributegameRoute>(node.id) is not { } row)
            return;
        // A closed place gives at most a preview of its box. Altars are tested before type 0, so
        // one without blessings left can still be opened, while a finished fight or box only gets
        // the message. What remains at the end is a box that can be taken.
        if (node.flag == 0)
        {
            if (row.level_style == XmlAttributegameRoute.Box)
                Preview(row);
        }
        else if (row.level_style == XmlAttributegameRoute.Altar)
            mModel.DoOpenAttributeNatureRequest(AttributeGameModel.At(node.id));
        else if (node.type == 0)
            LabelAlert.Show("这里已经走过了");
        else if (row.level_style == XmlAttributegameRoute.Battle)
            mModel.DoOpenBattleViewRequest(AttributeGameModel.At(node.id));
        else
            mModel.DoGetTreasureAwardRequest(AttributeGameModel.At(node.id));
    }

    static void Preview(XmlAttributegameRoute row)
    {
        // The key is stored as text; if it is no number or no treasure has it, the touch does
        // nothing. Contents gives each thing a count of 0, so "1,20|2,30" becomes "1,20,0|2,30,0"
        // before it is parsed.
        if (int.TryParse(row.level_style_01, out var box) && XmlModel.Get<XmlAttributeGameTreasure>(box) is { } treasure)
            RewardPreviewPopup.Show(Contents(treasure.reward), info: "[ffd800]通过前面关卡有几率获得奖励");
    }

    /// <summary>What a box may hold: "kind,id" joined by |.</summary>
    internal static List<ResourceValue> Contents(string things) => ResourceValue.ParseAll(string.Join('|', things.Split('|').Select(static thing => thing + ",0")));
}
