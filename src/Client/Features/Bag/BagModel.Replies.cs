namespace Sixfold;

public sealed partial class BagModel
{
    static readonly Dictionary<string, string> units = new()
    {
        [ResourceType.Silver] = " 铜币",
        [ResourceType.Gold] = " 元宝",
        [ResourceType.Order] = " 点体力",
        [ResourceType.Endurace] = " 点耐力",
    };

    /// <summary>Other kinds of things are sold and widened by their own features, over the same pairs.</summary>
    static bool IsOwnBag(ASObject request) => request.Int("bid") is ResourceType.DirectBid or ResourceType.TreasureBid;

    void OnSold(ASObject reply, ASObject request)
    {
        // It says what was earned.
        LabelAlert.Show(ObjectHelper.Get<ActionResult>(reply).msg);
        NotifyAnObserver(BagEventType.SELL_SUCCEED);
    }

    /// <summary>The server does not tell the new room.</summary>
    void OnBagGrown(ASObject reply, ASObject request)
    {
        var bid = request.Int("bid");
        var step = XmlModel.Get<XmlBagAdd>(bid)?.each ?? 0;
        if (bid == ResourceType.DirectBid)
            mGlobalModel.User.max_direct += step;
        else
            mGlobalModel.User.max_treasure += step;
        NotifyAnObserver(BagEventType.EXPAND_SUCCEED);
    }

    /// <summary>Requests with a type are those of lucky boxes.</summary>
    static bool IsUse(ASObject request) => !request.ContainsKey("type");

    void Settle(ASObject request)
    {
        WaitAlert.Hide();
        mInUse[request.Int("etid")] = mInUse.GetValueOrDefault(request.Int("etid")) - request.Long("num");
    }

    void OnUsed(ASObject reply, ASObject request)
    {
        Settle(request);
        var gains = ObjectHelper.Get<List<ResourceValue>>(reply["list"]);
        if (gains is [{ ctype: { } kind } only] && units.TryGetValue(kind, out var unit))
            LabelAlert.Show($"您获得了 {only.num}{unit}");
        else
            RewardPopup.Show(gains);
        NotifyAnObserver(BagEventType.USE_ITEM_SUCCEED);
    }

    TreasureValue? Merge(ASObject reply) => mGlobalModel.UpdateTreasure(ObjectHelper.Get<TreasureValue>(reply["datavo"]));

    /// <summary>Stored at once: the page that asked may be gone by now.</summary>
    void OnUpgraded(GetItemTreasureListValue upgraded)
    {
        upgraded.listvo.ForEach(treasure => mGlobalModel.UpdateTreasure(treasure));
        NotifyAnObserver(BagEventType.START_TREASURE_UPGRADE_SUCCEED, upgraded);
    }

    /// <summary>Whoever unrolls the map leads the way.</summary>
    void OnMap(ASObject reply)
    {
        var party = ModelManager.GetModel<TreasureMapModel>();
        party.IsCaptain = true;
        party.SetData(reply);
        ModuleGate.Open(ModuleName.TreasureMap);
    }
}
