namespace Sixfold;

/// <summary>Sends a team on travels, and buys rune stones.</summary>
[ForScripts]
public sealed partial class ExploreModel : RemoteModel
{
    /// <summary>Under which the server answers travels.</summary>
    const int travels = 35;

    const int single = 2;

    readonly GlobalModel mPlayer = ModelManager.GetModel<GlobalModel>();

    /// <summary>By the server's clock: when the single stones are others.</summary>
    int mNextStones;

    public ExploreModel() : base(31)
    {
        Answer<ASObject>(14, OnShop);
        Answer<ASObject>(15, OnExchange, refused: _ => NotifyAnObserver(ExploreEventType.EXCHANGE_FAILED));
        Answer<ASObject>(16, OnShop);
        HearOfJourneys();
        Answer<ASObject>(11, OnCards, of: travels);
        Answer<ASObject>(12, _ =>
        {
            DoOpenSearching();
            NotifyAnObserver(ExploreEventType.FLASH_SEARCHING_SUCCEED);
        }, of: travels);
        Answer<ASObject>(13, OnTravel, of: travels);
    }

    /// <summary>Seconds until the single stones are others.</summary>
    public int ColdTime
    {
        get => Math.Max(0, mNextStones - TimeHelper.ServerTime);
        set => mNextStones = TimeHelper.ServerTime + value;
    }

    /// <summary>Of talismans, which pay for stones.</summary>
    public long Paper => mPlayer.GetDirectCountByID(StoneRules.Paper);

    /// <summary>1 when the shop is to open first.</summary>
    public int OpenType { get; set; }

    /// <summary>None before the first answer.</summary>
    public ExploreSearchingListVO? GetExploreSearchingVO { get; private set; }

    public void DoOpenSearching() => Ask(11, of: travels);

    public void DoFlashSearching() => Send(12, of: travels);

    /// <param name="tick">One of <see cref="ExploreTick"/>.</param>
    public void DoGetSearchingReward(int id, int tick) => Send(13, new ASObject { ["id"] = id, ["tick"] = tick }, travels);

    public void DoOpenShop() => Ask(14);

    /// <param name="id">Row of the shop.</param>
    public void DoExchange(int id, int num) => Send(15, new ASObject { ["etid"] = id, ["num"] = num });

    public void DoRefreshShop() => Send(16);

    void OnCards(ASObject reply)
    {
        GetExploreSearchingVO = ObjectHelper.Get<ExploreSearchingListVO>(reply["listvo"]);
        NotifyAnObserver(ExploreEventType.OPEN_SEARCHING_SUCCEED);
    }

    void OnTravel(ASObject reply, ASObject request)
    {
        var tick = request.Int("tick");
        GetExploreSearchingVO?.istick = tick == ExploreTick.SetOut ? request.Int("id") : 0;
        if (tick == ExploreTick.SetOut)
            NotifyAnObserver(ExploreEventType.GET_SEARCHING_REWARD2_SUCCEED);
        else
            NotifyAnObserver(ExploreEventType.GET_SEARCHING_REWARD_SUCCEED, tick);
        DoOpenSearching();
    }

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
        stones.ForEach(mPlayer.FormatStoneWashAddBuyOne);
        if (stones is [var one])
            ExploreStonePopup.Show(one, null);
        else
            ExploreStoneRewardPopup.Show(stones.Order(StoneValueComparer.Instance).ToList(), null, "");
        NotifyAnObserver(ExploreEventType.EXCHANGE_SUCCEED, request.Int("etid"));
    }
}
