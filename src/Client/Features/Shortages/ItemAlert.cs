/*
 * Offers a refill for what has run out, from the bag or the shop. Show sets the kind and id, and
 * CommitData chooses from them the entry and item to display. UpdateNumbers then sets price, stock
 * and buttons, and runs again whenever the player's data or purchases change. Prices rest on the
 * last list of goods plus what mTimes has counted since, so the two must be renewed together.
 */
namespace Sixfold;

/// <summary>
/// Says that something has run out, and offers the consumable that refills it: to buy one more, or to use those in the bag.
/// A kind is one or more entries "6,consumable,number" with "|" between them; the number names its place in the shop or what it gives.
/// </summary>
[ForScripts]
[OnTemplate("Controls/ItemAlert")]
public sealed class ItemAlert : SinglePopup<ItemAlert>
{
    const int enduranceItem = 12023;
    const int orderItem = 12020;
    const int tenAtOnce = 10;
    const float buttonHeight = -120;

    /// <summary>
    /// Here the third field is the place in the shop, 3210, so the gain is written out in Describe
    /// instead.
    /// </summary>
    public static string ENDURACE = "6,12023,3210";
    public static string ORDERS = "6,12020,3209";

    /// <summary>The consumable that the id names.</summary>
    public static string OTHERS = "";
    /// <summary>
    /// The order matters: CommitData takes the first entry found in the bag, so the largest amount
    /// comes first. Here the third field is the silver gained, not a place in the shop.
    /// </summary>
    public static string SILVER = "6,12160,10000000|6,12159,5000000|6,12014,1000000|6,12013,500000|6,12012,100000|6,12011,10000";
    public static string GoldKey = "6,71003,1";
    public static string SliverKey = "6,71002,1";
    public static string CopperKey = "6,71001,1";
    public static string GoldBox = "6,70004,1";
    public static string SliverBox = "6,70002,1";
    public static string CopperBox = "6,70001,1";

    /// <summary>Set by scripts that add to the popup: its object, the kind and the id.</summary>
    public static Action<SceneObject, string, int>? onShow;

    [Child("Background")] Sprite mBackground;
    [Child("Background/LabelTittle")] Label mLblTittle;
    [Child("Background/LabelItem")] Label mLblItem;
    [Child("Background/LabelItem/LabelDesc")] Label mLblItemDesc;
    [Child("Background/LabelItem/Label")] Label mLblItemDescEnd;
    [Child("Background/Label")] Label mLblTip;
    [Child("Background/Label/Label")] Label mLblTipItem;
    [Child("Background/Label/Label/Label")] Label mLblTipDesc;
    [Child("Background/BtnRecharge")] Button mBtnRecharge;
    [Child("Background/BtnRecharge/Gold/Label")] Label mLblGold;
    [Child("Background/BtnUse")] Button mBtnUse;
    [Child("Background/BtnUse/LabelHave")] Label mLblHave;
    [Child("Background/BtnUseTen")] Button mBtnUseTen;

    /// <summary>By place in the shop: what was bought here since the shop told its prices.</summary>
    readonly Dictionary<int, int> mTimes = [];

    readonly ShopModel mShopModel = ModelManager.GetModel<ShopModel>();
    readonly BagModel mBagModel = ModelManager.GetModel<BagModel>();
    UIGoodsItemRenderer mItem;
    /// <summary>
    /// Null until the shop has told its goods; until then there is no price and buying is disabled.
    /// </summary>
    List<ShopGoodsValue>? mData;
    string mType = "";
    string mCurType = "";
    string mGain = "";
    /// <summary>
    /// For OTHERS this is the id given to Show; for other kinds CommitData replaces it with the
    /// item of the chosen entry.
    /// </summary>
    int mItemid;
    int mShopid;

    /// <summary>How many there were when the player last used some.</summary>
    long mBeforeUse;

    protected override bool IsModal => false;

    /// <summary>Beginners are only told. Silver without a bag to open leads to where more of it is.</summary>
    public static void Show(string type, int id)
    {
        var guide = ModelManager.GetModel<GuideModel>();
        if (guide.Step != 0)
        {
            LabelAlert.Show("资源不足");
            guide.NotifyAnObserver(GuideEventType.DESTROY_GUIDE);
            return;
        }

        if (type == SILVER && !Array.Exists(type.Split('|'), static entry => Stored(Field(entry, 1)) is not null))
        {
            DropForwardPopup.Show(DropForwardPopup.SLIVER);
            return;
        }

        if (OpenOne() is not { } popup)
            return;
        // Kind and id must be set before the redraw, since CommitData works everything out from
        // them.
        popup.mType = type;
        popup.mItemid = id;
        popup.InvalidNow();
        onShow?.Invoke(popup.Object, type, id);
    }

    public void OnClickClose() => Close();

    protected override void OnStart()
    {
        // CommitData and WriteGain both write to this cell, so it is made before anything is
        // observed or asked for.
        mItem = UIGoodsItemRenderer.Make(mBackground.Object);
        mItem.onValidate = WriteGain;
        this.Observe(mShopModel, ShopEventType.GET_ITEM_LIST_SUCC, OnGetItemList);
        this.Observe(mShopModel, ShopEventType.BOUGHT, OnBuyItem);
        this.Observe(mBagModel, BagEventType.USE_ITEM_SUCCEED, OnUseItem);
        var player = ModelManager.GetModel<GlobalModel>();
        this.Observe(player, GlobalEventType.UPDATE_USER_AFTER, _ => UpdateNumbers());
        this.Observe(player, GlobalEventType.ANSWER_LOST, OnAnswerLost);
        this.KeepAsking(mShopModel.DoGetItemList);
        base.OnStart();
    }

    protected override void CommitData()
    {
        var entries = mType.Split('|');
        // With 12014 and 12011 in the bag, 12014 is chosen. With none of them, the last entry
        // stands, so the popup still has an item to show.
        mCurType = Array.Find(entries, static entry => Stored(Field(entry, 1)) is not null) ?? entries[^1];
        if (mType != OTHERS)
            mItemid = Field(mCurType, 1);
        var (name, word, gain) = Describe();
        mLblTittle.Text = "提示";
        // Set before the cell gets its data, because WriteGain reads it when the cell validates;
        // for item 12014 it is "铜币+1000000".
        mGain = word + gain;
        mItem.Data = new DirectValue { item_id = mItemid };
        WriteShortage(word);
        WriteTip(name, mType == OTHERS ? "可开启宝箱" : "可以增加" + word);
        PlaceButtons();
        UpdateNumbers();
    }

    public void OnUse() => Use(1);

    public void OnUseTen() => Use(tenAtOnce);

    /// <summary>
    /// A missing or unreadable field counts as 0: index 2 of "6,12023,3210" gives 3210, index 3
    /// gives 0.
    /// </summary>
    static int Field(string entry, int index) => entry.Split(',') is var fields && index < fields.Length && int.TryParse(fields[index], out var number) ? number : 0;

    static DirectValue? Stored(int id) => ModelManager.GetModel<GlobalModel>().GetDirectByID(id);

    /// <summary>
    /// Depends on mItemid, so it holds only after CommitData has chosen the item. Silver bags, keys
    /// and boxes shown by their own kinds can only be used here.
    /// </summary>
    bool IsSold => mType == OTHERS || mItemid is enduranceItem or orderItem;

    (string Name, string Word, string Gain) Describe()
    {
        var name = XmlModel.Get<XmlItemDirect>(mItemid)?.name ?? "";
        // The two items with fixed gains are matched by id first, even when the kind is OTHERS.
        return mItemid switch
        {
            enduranceItem => (name, "耐力", "+10"),
            orderItem => (name, "体力", "+48"),
            _ when mType == OTHERS => (name, name, "+1"),
            _ => (name, "铜币", $"+{Field(mCurType, 2)}"),
        };
    }

    /// <summary>In place of the name that the cell writes.</summary>
    void WriteGain()
    {
        mItem.GoodName.Text = mGain;
        mItem.GoodName.Tint = Palette.Of(ColorConfig.Green);
    }

    void WriteShortage(string word)
    {
        mLblItem.Text = word;
        mLblItemDesc.Text = "您的";
        mLblItemDescEnd.Text = "不足";
        var width = WidthOf(mLblItem);
        // The outer labels stand 5 beyond each half of the word: a width of 61 gives -35 and 35,
        // as whole numbers drop the half.
        mLblItemDesc.Object.X = -width / 2 - 5;
        mLblItemDescEnd.Object.X = width / 2 + 5;
    }

    void WriteTip(string name, string use)
    {
        mLblTip.Text = "使用";
        mLblTipItem.Text = name;
        mLblTipDesc.Text = use;
        // Each label is a child of the one before, so moving the first carries all three, and the
        // others count from their parent. Widths 40, 100 and 60 with two gaps of 5 start at -105,
        // then 45 and 105.
        mLblTip.Object.X = (-(WidthOf(mLblTip) + WidthOf(mLblTipItem) + WidthOf(mLblTipDesc)) - 10) / 2;
        mLblTipItem.Object.X = WidthOf(mLblTip) + 5;
        mLblTipDesc.Object.X = WidthOf(mLblTipItem) + 5;
    }

    static int WidthOf(Label label) => (int)label.PrintedSize.X;

    void PlaceButtons()
    {
        var isEndurance = mType == ENDURACE;
        // The buttons stand further apart for endurance, the only kind that also shows the button
        // for ten.
        var side = isEndurance ? 130 : 95;
        mBtnRecharge.Object.Active = IsSold;
        mBtnRecharge.Object.Position = new Vector2(-side, buttonHeight);
        mBtnUse.Object.Position = new Vector2(IsSold ? side : 0, buttonHeight);
        mBtnUseTen.Object.Active = isEndurance;
    }

    /// <summary>What the shop does not tell the price of cannot be bought here.</summary>
    void UpdateNumbers()
    {
        // Only sold kinds may read the third field as a place in the shop; for silver it is an
        // amount. OTHERS takes the place from the item's own row.
        mShopid = !IsSold ? 0 : mType == OTHERS ? XmlModel.Get<XmlItemDirect>(mItemid)?.buy_shop ?? 0 : Field(mCurType, 2);
        var offered = mData?.Find(goods => goods.shopid == mShopid);
        var price = offered is null ? null : PriceOf(offered);
        mLblGold.Text = $"{price}";
        // Checked before the price, because a sold-out row can still have one. With bproc 2 and
        // two bought since the list came, it is refused.
        if (offered is not null && IsSoldOut(offered))
            mBtnRecharge.Refuse(ButtonState.SoldOut);
        else
            (mBtnRecharge.Usable, mBtnRecharge.Text) = (price is not null, "购买");

        var stored = Stored(mItemid);
        mBtnUse.Usable = stored is not null;
        // Without any in the bag the comparison is with null, which gives false.
        mBtnUseTen.Usable = stored?.num >= tenAtOnce;
        // With nothing left to use, buying is what players want.
        mBtnRecharge.ShowAsMain(stored is null);
        mLblHave.Text = $"[ffff00]当前拥有：[00ff00]{stored?.num ?? 0}";
    }

    /// <summary>
    /// The price can depend on how many were bought: proc_count 3 and two more since then ask for
    /// the price after 5. Without a row there is no price.
    /// </summary>
    int? PriceOf(ShopGoodsValue goods) => goods.Row?.PriceAfter(goods.proc_count + mTimes.GetValueOrDefault(goods.shopid));

    /// <summary>For today.</summary>
    bool IsSoldOut(ShopGoodsValue goods) => goods.Row is { times_limit_every: > 0 } && goods.bproc <= mTimes.GetValueOrDefault(goods.shopid);

    public void OnClickRecharge() => mShopModel.DoBuyItem(new ASObject { ["shopid"] = mShopid, ["num"] = 1 });

    void Use(int count)
    {
        if (Stored(mItemid) is not { } stored)
            return;
        // Kept before the request goes out, so that OnAnswerLost can tell whether the use counted.
        mBeforeUse = stored.num;
        mBagModel.DoUseDirect(stored.etid, count, 0);
    }

    void OnGetItemList(object? data)
    {
        mData = [.. ((ListCollection)data!).OfType<ShopGoodsValue>()];
        // The new list starts the count afresh; keeping the old purchases would add them to its
        // numbers a second time.
        mTimes.Clear();
        InvalidNow();
    }

    void OnBuyItem(object? data)
    {
        if (data is not ASObject bought)
            return;
        var place = bought.Int("shopid");
        // Adds up by place, so purchases of other goods do not change this item's price.
        mTimes[place] = mTimes.GetValueOrDefault(place) + bought.Int("num");
        UpdateNumbers();
    }

    /// <summary>It may have counted all the same.</summary>
    void OnAnswerLost(object? data)
    {
        // With 7 before and 6 now the use is taken as done; with 7 still there nothing happens.
        // Before any use mBeforeUse is 0, so this cannot hold.
        if ((Stored(mItemid)?.num ?? 0) < mBeforeUse)
            OnUseItem(data);
    }

    /// <summary>Whoever has eaten or drunk can go on with what he wanted.</summary>
    void OnUseItem(object? data)
    {
        // Other kinds stay open and are drawn again, so that when one size of silver bag is used
        // up the next one held takes its place.
        if (mItemid is enduranceItem or orderItem)
            Close();
        else
            InvalidNow();
    }
}
