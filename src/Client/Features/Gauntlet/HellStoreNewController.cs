/*
 * Lists the exchanges of the chosen tab and lets the player trade tallies for them.
 * HellBattleModel holds the rows, and its events drive the screen: a new list or state redraws the
 * tab, while a finished exchange changes one row. OnRow checks a tap against the limits and the
 * tallies before it sends anything or asks for a number.
 */
namespace Sixfold;

/// <summary>What tallies buy at all times, in four tabs. The last one rewards stars.</summary>
[ForScripts]
[OnTemplate("HellStoreNew/HellStoreNewModule")]
public sealed class HellStoreNewController : Controller
{
    const int rewards = 4;
    const string tooFew = "虎符不足，无法兑换";

    [Child("TabBackground/Grid")] SceneObject mTabs;
    [Child("ScrollView/ListContent")] UIListContent mListContent;
    [Child("Stars")] Label mCurTopStarNum;

    readonly HellBattleModel mModel = ModelManager.GetModel<HellBattleModel>();
    readonly GlobalModel mGlobalModel = ModelManager.GetModel<GlobalModel>();
    /// <summary>
    /// The collection that the list shows, kept so that OnExchanged can update a row in place.
    /// </summary>
    ListCollection mRows = new();
    int mTab = 1;

    long Tallies => mGlobalModel.GetDirectCountByID(HellStoreModel.Tally);

    protected override void OnStart()
    {
        mListContent.eventHandler = OnRow;
        this.Observe(mModel, HellBattleEventType.EXCHANGE_LIST, _ => ShowRows());
        this.Observe(mModel, HellBattleEventType.EXCHANGED, result => OnExchanged((ASObject)result!));
        this.Observe(mModel, HellBattleEventType.STATE, _ => ShowRows());
        this.KeepAsking(mModel.DoHellExchangeList);
    }

    public void OnTab(Toggle tab)
    {
        // The toggle that is switched off is passed over, so that the new tab alone sets mTab.
        if (!tab.IsOn)
            return;
        // Children count from 0, tabs from 1.
        mTab = mTabs.Children.IndexOf(tab.Object) + 1;
        ShowRows();
    }

    void ShowRows()
    {
        mListContent.DataProvider = mRows = mModel.GetHellExchangeListByType(mTab);
        mCurTopStarNum.Text = $"最高得星 [ffff00]{mModel.TopStar}[-]";
        MarkRewards();
    }

    /// <summary>
    /// The dot goes on the last tab whichever tab is open.
    /// </summary>
    void MarkRewards() => RedDot.Show(mTabs.Children[rewards - 1], mModel.CheckHellExchangeRedDot());

    void OnRow(string type, object? data)
    {
        if (data is not XmlHellExchange { vo: { } left } row)
            return;
        // A row with neither a daily nor a total limit is sold even when left.times is 0.
        var isLimited = row.times_day > 0 || row.times > 0;
        if (isLimited && left.times < 1)
            LabelAlert.Show("兑换次数已用完");
        else if (Tallies < row.Price)
            LabelAlert.Show(tooFew);
        else if (left.times > 1 && row.Price > 0)
            ShopBuyWin.Show(ResourceValue.ParseAll(row.exchage_things)[0], left.times, row.PriceOf, count => mModel.DoHellExchangeGoods(left.exid, count), $"共可购买 [ffff00]{Math.Min(left.times, Tallies / row.Price)}[-] 个");
        else
            mModel.DoHellExchangeGoods(left.exid, 1);
    }

    /// <summary>The list stays where the player reads.</summary>
    void OnExchanged(ASObject result)
    {
        // The answer may belong to a row of another tab, if the player has switched meanwhile;
        // then no row is changed here.
        if (mRows.Cast<XmlHellExchange>().FirstOrDefault(row => row.vo?.exid == result.Int("exid")) is { vo: { } left } row)
        {
            left.times = Math.Max(left.times - result.Int("num"), 0);
            mRows.UpdateItem(row);
        }

        // An exchange can use up a reward, so the dot is worked out anew.
        MarkRewards();
    }

    public void OnClose() => ModuleManager.GoOn(ModuleName.HellBattle);
}
