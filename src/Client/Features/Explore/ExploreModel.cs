namespace Sixfold;

/// <summary>Buys rune stones.</summary>
[ForScripts]
public sealed class ExploreModel : Model
{
    const int module = 31;
    const int single = 2;

    readonly SocketManager mSocketManager = SocketManager.GetInstance();

    public ExploreModel()
    {
        mSocketManager.RegisterCallback(module, 14, OnShop, true);
        mSocketManager.RegisterCallback(module, 15, OnExchange, true);
        mSocketManager.RegisterCallback(module, 16, OnShop, true);
    }

    /// <summary>Seconds until the single stones are others.</summary>
    public int ColdTime { get; set; }

    /// <summary>1 when the shop is to open first.</summary>
    public int OpenType { get; set; }

    public void DoOpenShop() => mSocketManager.Ask(module, 14);

    /// <param name="id">Row of the shop.</param>
    public void DoExchange(int id, int num) => mSocketManager.PushMessage(module, 15, new ASObject { ["etid"] = id, ["num"] = num });

    public void DoRefreshShop() => mSocketManager.PushMessage(module, 16);

    void OnShop(ASObject? reply, ASObject? request)
    {
        if (!ActionResult.Check(reply?["actionResult"], ActionResult.Type.LABEL))
            return;
        var stones = new Queue<StoneValue>(ObjectHelper.Get<List<StoneValue>>(reply!["stoneList"]));
        var rows = XmlModel.GetAll<XmlExploreShop>().ConvertAll(row => new ExploreShopValue { xml = row, stone = row.purchase_type == single && stones.TryDequeue(out var stone) ? stone : null });
        if (reply.TryGetValue("cold", out var seconds))
            ColdTime = TypeHelper.ToInt32(seconds);
        NotifyAnObserver(ExploreEventType.OPEN_SHOP_SUCCEED, new ListCollection(rows));
    }

    /// <summary>What was bought has come by a push of its own.</summary>
    void OnExchange(ASObject? reply, ASObject? request)
    {
        if (!ActionResult.Check(reply?["actionResult"], ActionResult.Type.LABEL))
        {
            NotifyAnObserver(ExploreEventType.EXCHANGE_FAILED);
            return;
        }

        var stones = ObjectHelper.Get<List<StoneValue>>(reply!["stoneList"]);
        stones.ForEach(ModelManager.GetModel<GlobalModel>().FormatStoneWashAddBuyOne);
        if (stones is [var one])
            ExploreStonePopup.Show(one, null);
        else
            RewardPopup.Show(stones.Order(StoneValueComparer.Instance).ToList());
        NotifyAnObserver(ExploreEventType.EXCHANGE_SUCCEED, TypeHelper.ToInt32(request?["etid"]));
    }
}
