/*
 * Lets the player choose a number no higher than the row's stock and what his currency pays for.
 * Show takes the goods and the handler, CommitData works out the limit, and OnConfirm sends the
 * choice back as EXCHANGE_ITEM_NUM.
 */
namespace Sixfold;

/// <summary>Asks how many of an exchange's row to take.</summary>
[ForScripts]
[OnTemplate("Arena/ArenaChangeWindow")]
public sealed class ArenaChangeWindowController : SinglePopup<ArenaChangeWindowController>
{
    [Child("Form")] CountForm mForm;
    [Child("Form/Number")] Label mNumber;
    [Child("Form/Name")] Label mName;

    ArenaGoodsValue mData = new();

    /// <summary>Hears how many the player takes.</summary>
    public TypeEventHandler? eventHandler;

    public ArenaGoodsValue Data
    {
        set
        {
            mData = value;
            InvalidNow();
        }
    }

    public static void Show(ArenaGoodsValue goods, TypeEventHandler handler)
    {
        if (OpenOne() is not { } window)
            return;
        (window.Data, window.eventHandler) = (goods, handler);
    }

    protected override void CommitData()
    {
        if (XmlModel.Get<XmlRankingExchange>(mData.exid) is not { } row)
            return;
        mNumber.Text = $"共可购买 [ffff00]{mData.num}[-] 个";
        mName.Text = row.name;
        // A positive exchange_cost means the row is paid in reputation, otherwise in medals. With
        // 7 left, 100 owned and a price of 30 the limit is min(7, 3) = 3; a price of zero skips
        // the division and leaves the stock as limit.
        var (owned, price) = row.exchange_cost > 0 ? (mData.reputation, row.exchange_cost) : (mData.medal, row.exchange_cost_hz);
        mForm.Begin(price > 0 ? Math.Min(mData.num, owned / price) : mData.num);
    }

    public void OnConfirm()
    {
        // Overwrites the stock in the caller's object, so the handler reads num as the chosen
        // count.
        mData.num = mForm.Count;
        Close();
        eventHandler?.Invoke(ArenaEventType.EXCHANGE_ITEM_NUM, mData);
    }
}
