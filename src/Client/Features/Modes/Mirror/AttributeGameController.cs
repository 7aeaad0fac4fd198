namespace Sixfold;

/// <summary>The mirror's map, with what is won on it above and below.</summary>
[ForScripts]
[OnTemplate("AttributeGame/AttributeGameModule")]
public sealed class AttributeGameController : Controller
{
    const string rules = "[000000]1.本玩法是镜像玩法，你的对手都是和你实力差不多的玩家。\n\n2.每个关卡可获得的挑战点是不同的，挑战点越高的关卡难度相对应的也越难。\n\n3.点击兑换按钮可以使用挑战点兑换宝箱，需要挑战点点数越高的宝箱，其宝箱的奖励也越丰富。\n\n4.本玩法的战斗是有[2AB300]特殊事件[-]的，所以玩家在神兽选择属性附加的时候要做好考虑。\n\n5.每日都有一次免费重置的机会，点击重置后所有据点附加的buff以及关卡记录都会清空。";

    [Child("ViewCanvas")] AttributeGameCanvas mMap;
    [Child("Border/Score")] Label mScore;
    [Child("Border/Additions")] Label mAdditions;
    [Child("Bottom/Label")] Label mFreeResets;
    [Child("AttributeGameUserinfo")] AttributeGameUserInfo mOpponent;
    [Child("AttributeGameNatureCanvas")] AttributeGameNatureCanvas mBlessings;
    [Child("AttributeGameBoxCanvas")] AttrbuteGameBoxCanvas mBoxes;

    AttributeGameModel mModel;
    AttributeViewValue? mView;

    protected override void OnStart()
    {
        mModel = ModelManager.GetModel<AttributeGameModel>();
        mMap.Clicked = OnNode;
        this.Observe(mModel, AttributeGameEventType.OPEN_ATTRIBUTE_VIEW_RESULE, view => Draw(((AttributeGameViewVO)view!).info));
        this.Observe(mModel, AttributeGameEventType.OPEN_BATTLE_VIEW_RESULT, view => ShowOpponent(((AttributeGameBattleViewVO)view!).info));
        this.Observe(mModel, AttributeGameEventType.OPEN_ATTRIBUTE_NATURE_RESULT, blessings => mBlessings.Show((AttributeListVO)blessings!));
        this.KeepAsking(mModel.DoOpenAttributeViewRequest, isDaily: true);
    }

    public void OnClose() => ModuleManager.Back(Object);

    public void OnExplain() => ExplainPopup.Show(rules);

    public void OnShop() => mBoxes.Show(mView?.score ?? 0);

    /// <summary>A map that was closed after an altar stays where the player looks.</summary>
    public void OnBlessingsClosed()
    {
        mBlessings.Object.Active = false;
        mMap.IsStill = true;
    }

    public void OnReset()
    {
        if (mView is not { } view || XmlModel.Get<XmlVip>(GlobalModel.GetUser().vip_lv) is not { } vip)
            return;
        if (view.num_free > 0)
            Alert.Ask("重置将立即结束本次挑战，你决定要重置吗？", mModel.DoResetAttributeRequest);
        else if (view.num_cost > 0)
            Alert.Ask($"是否花费{new ExtraAttempts(vip.xunbao_limit, vip.xunbao_cost).Price(Math.Max(0, vip.xunbao_limit - view.num_cost))}元宝重置", mModel.DoResetAttributeRequest);
        else
            LabelAlert.Show(vip.xunbao_limit > 0 ? "重置次数已用完" : $"达到VIP{XmlModel.GetAll<XmlVip>().Count(static row => row.xunbao_limit == 0)}或以上时，每日可获得额外的重置机会");
    }

    void Draw(AttributeViewValue view)
    {
        mView = view;
        mOpponent.Close();
        mMap.Show(view);
        mScore.Text = $"鉴识点：{view.score}";
        mAdditions.Text = view.attribute.Count == 0 ? "祭坛的祝福会写在这里" : "[00ff00]" + string.Join("   ", view.attribute.Select(static addition => addition.Describe()));
        mFreeResets.Text = $"剩余免费重置次数：{view.num_free}";
        if (mBoxes.Object.Active)
            mBoxes.Show(view.score);
        GlobalModel.GetUser().SetMark(Marks.AttributeGame, view.num_free > 0 ? 1 : 0);
    }

    void ShowOpponent(AttributeGameBattleInfoVO opponent)
    {
        mOpponent.Object.Active = true;
        mOpponent.Data = opponent;
    }

    void OnNode(AttributeRouteVO node)
    {
        if (XmlModel.Get<XmlAttributegameRoute>(node.id) is not { } row)
            return;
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
        if (int.TryParse(row.level_style_01, out var box) && XmlModel.Get<XmlAttributeGameTreasure>(box) is { } treasure)
            RewardPopup.Show(Contents(treasure.reward), tittle: "[ffd800]通过前面关卡有几率获得奖励");
    }

    /// <summary>What a box may hold: "kind,id" joined by |.</summary>
    internal static List<ResourceValue> Contents(string things) => ResourceValue.ParseAll(string.Join('|', things.Split('|').Select(static thing => thing + ",0")));
}
