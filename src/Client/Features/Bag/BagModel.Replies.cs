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
    static bool IsOwn(ASObject? request) => request?.Int("bid") is ResourceType.DirectBid or ResourceType.TreasureBid;

    void SellCallback(ASObject? response, ASObject? request)
    {
        if (!IsOwn(request) || !ActionResult.Check(response, true))
            return;
        // It says what was earned.
        LabelAlert.Show(ObjectHelper.Get<ActionResult>(response).msg);
        NotifyAnObserver(BagEventType.SELL_SUCCEED);
    }

    /// <summary>The server does not tell the new room.</summary>
    void ExpandCallback(ASObject? response, ASObject? request)
    {
        if (!IsOwn(request) || !ActionResult.Check(response, true))
            return;
        var bid = request!.Int("bid");
        var step = XmlModel.Get<XmlBagAdd>(bid)?.each ?? 0;
        if (bid == ResourceType.DirectBid)
            mGlobalModel.User.max_direct += step;
        else
            mGlobalModel.User.max_treasure += step;
        NotifyAnObserver(BagEventType.EXPAND_SUCCEED);
    }

    /// <summary>Requests with a type are those of lucky boxes.</summary>
    void UseDirectCallback(ASObject? response, ASObject? request)
    {
        WaitAlert.Hide();
        if (request?.ContainsKey("type") == true)
            return;
        if (request is not null)
            mInUse[request.Int("etid")] = mInUse.GetValueOrDefault(request.Int("etid")) - request.Long("num");
        if (response is null || !ActionResult.Check(response["actionResult"], true))
            return;
        var gains = ObjectHelper.Get<List<ResourceValue>>(response["list"]);
        if (gains is [{ ctype: { } kind } only] && units.TryGetValue(kind, out var unit))
            LabelAlert.Show($"您获得了 {only.num}{unit}");
        else
            RewardPopup.Show(gains);
        NotifyAnObserver(BagEventType.USE_ITEM_SUCCEED);
    }

    void StrengthenCallback(ASObject? response, ASObject? request)
    {
        if (ActionResult.Check(response?["actionResult"], true))
            NotifyAnObserver(BagEventType.STRENGTHEN_SUCCEED, Merge(response!));
    }

    void RefineCallback(ASObject? response, ASObject? request)
    {
        if (IsDoneOrSaid(response))
            NotifyAnObserver(BagEventType.REFINE_SUCCEED, Merge(response!));
    }

    TreasureValue? Merge(ASObject response) => mGlobalModel.UpdateTreasure(ObjectHelper.Get<TreasureValue>(response["datavo"]));

    /// <summary>Stored at once: the page that asked may be gone by now.</summary>
    void UpgradeCallback(ASObject? response, ASObject? request)
    {
        if (!ActionResult.Check(response?["actionResult"], true))
            return;
        var upgraded = ObjectHelper.Get<GetItemTreasureListValue>(response);
        upgraded.listvo.ForEach(treasure => mGlobalModel.UpdateTreasure(treasure));
        NotifyAnObserver(BagEventType.START_TREASURE_UPGRADE_SUCCEED, upgraded);
    }

    /// <summary>Whoever unrolls the map leads the way.</summary>
    void TreasureMapCallback(ASObject? response, ASObject? request)
    {
        if (!IsDoneOrSaid(response))
            return;
        var party = ModelManager.GetModel<TreasureMapModel>();
        party.IsCaptain = true;
        party.SetData(response!);
        ModuleGate.Open(ModuleName.TreasureMap);
    }

    static bool IsDoneOrSaid(ASObject? response)
    {
        if (ActionResult.Check(response?["actionResult"], false))
            return true;
        LabelAlert.Show(ObjectHelper.Get<ActionResult>(response?["actionResult"]).msg);
        return false;
    }
}
