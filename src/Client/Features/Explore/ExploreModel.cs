namespace Sixfold;

/// <summary>Buys rune stones.</summary>
[ForScripts]
public sealed class ExploreModel : RemoteModel
{
    const int single = 2;

    public ExploreModel() : base(31)
    {
        Answer<ASObject>(14, OnShop);
        Answer<ASObject>(15, OnExchange, refused: _ => NotifyAnObserver(ExploreEventType.EXCHANGE_FAILED));
        Answer<ASObject>(16, OnShop);
    }

    /// <summary>Seconds until the single stones are others.</summary>
    public int ColdTime { get; set; }

    /// <summary>1 when the shop is to open first.</summary>
    public int OpenType { get; set; }

    public void DoOpenShop() => Ask(14);

    /// <param name="id">Row of the shop.</param>
    public void DoExchange(int id, int num) => Send(15, new ASObject { ["etid"] = id, ["num"] = num });

    public void DoRefreshShop() => Send(16);

    void OnShop(ASObject reply)
    {
        var stones = new Queue<StoneValue>(ObjectHelper.Get<List<StoneValue>>(reply["stoneList"]));
        var rows = XmlModel.GetAll<XmlExploreShop>().ConvertAll(row => new ExploreShopValue { xml = row, stone = row.purchase_type == single && stones.TryDequeue(out var stone) ? stone : null });
        if (reply.TryGetValue("cold", out var seconds))
            ColdTime = TypeHelper.ToInt32(seconds);
        NotifyAnObserver(ExploreEventType.OPEN_SHOP_SUCCEED, new ListCollection(rows));
    }

    /// <summary>What was bought has come by a push of its own.</summary>
    void OnExchange(ASObject reply, ASObject request)
    {
        var stones = ObjectHelper.Get<List<StoneValue>>(reply["stoneList"]);
        stones.ForEach(ModelManager.GetModel<GlobalModel>().FormatStoneWashAddBuyOne);
        if (stones is [var one])
            ExploreStonePopup.Show(one, null);
        else
            RewardPopup.Show(stones.Order(StoneValueComparer.Instance).ToList());
        NotifyAnObserver(ExploreEventType.EXCHANGE_SUCCEED, request.Int("etid"));
    }
}
