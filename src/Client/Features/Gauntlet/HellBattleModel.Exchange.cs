/*
 * Keeps the goods that stars and tallies buy, sorted into tabs, and handles their purchase.
 * IndexExchange builds the tabs from the fixed rows; OnExchangeList later attaches the server's
 * entry to each row it names. The red dot needs both, and so is dark until that list has arrived.
 * A purchase goes out with DoHellExchangeGoods and is confirmed in OnExchanged.
 */
namespace Sixfold;

// What tallies buy at all times.
public sealed partial class HellBattleModel
{
    /// <summary>
    /// The shop_type of the tab whose rows are earned by stars.
    /// </summary>
    const int rewards = 4;

    /// <summary>By tab, then by number.</summary>
    readonly Dictionary<int, OrderedDictionary<int, XmlHellExchange>> mHellExchangeDict = [];

    public void DoHellExchangeList() => Ask(15);

    public void DoHellExchangeGoods(int exid, int num) => Send(16, new ASObject { ["exid"] = exid, ["num"] = num });

    /// <summary>
    /// An unknown tab gives an empty collection and not null. The rows are copied into an array,
    /// but they are the same row objects.
    /// </summary>
    public ListCollection GetHellExchangeListByType(int type) => new(mHellExchangeDict.GetValueOrDefault(type)?.Values.ToArray() ?? []);

    [Waits(ModuleName.HellStoreNew)]
    static bool IsRewardWaiting() => ModelManager.GetModel<HellBattleModel>().CheckHellExchangeRedDot();

    /// <summary>A reward for stars waits.</summary>
    public bool CheckHellExchangeRedDot() =>
        mHellExchangeDict.GetValueOrDefault(rewards)?.Values.Any(row => row.need_stat <= TopStar && row.vo?.times > 0) == true;

    void IndexExchange()
    {
        foreach (var row in XmlModel.GetAll<XmlHellExchange>())
        {
            // The tab is made when its first row turns up, so there are no empty ones.
            if (!mHellExchangeDict.TryGetValue(row.shop_type, out var tab))
                mHellExchangeDict[row.shop_type] = tab = [];
            tab[row.id] = row;
        }
    }

    void OnExchangeList(ASObject reply)
    {
        // The entry is hung on the row itself, which the tabs also hold; that is how the tabs see
        // new counts without being rebuilt. Entries for unknown rows are skipped.
        foreach (var entry in ObjectHelper.Get<List<HellExchangeVO>>(reply["exchangelist"]))
            if (XmlModel.Get<XmlHellExchange>(entry.exid) is { } row)
                row.vo = entry;
        NotifyAnObserver(HellBattleEventType.EXCHANGE_LIST);
    }

    void OnExchanged(ASObject reply, ASObject request)
    {
        // What was bought, and how often, is taken from the request that this reply belongs to.
        var (exid, num) = (request.Int("exid"), request.Int("num"));
        // The first of the listed goods is the one shown. If the row is missing or lists nothing,
        // neither the popup nor the event follows.
        if (ResourceValue.ParseAll(XmlModel.Get<XmlHellExchange>(exid)?.exchage_things) is not [var goods, ..])
            return;
        RewardPopup.Show([goods.Times(num)]);
        NotifyAnObserver(HellBattleEventType.EXCHANGED, new ASObject { ["exid"] = exid, ["num"] = num });
    }
}
