/*
 * Offers the things in mData for sale and sends the ticked ones to EquipModel as one request.
 * CommitData clears the ticks, judges by the first thing whether these are pieces or fragments and
 * picks the cell template, then Offer filters, sorts and shows them. The tick is priceValue on the
 * thing itself, so the quality popup and the totals work on the same state. SELL_ITEM_SUCC leads
 * to OnSellItemSucc, which removes what was sold and offers the rest again.
 */
namespace Sixfold;

/// <summary>Sells from the page of the equipment bag that was open. What is ticked stands in the list itself.</summary>
[ForScripts]
[OnTemplate("Equip/EquipModule", "SellItemWin")]
public sealed class SellItemWin : UIScriptBehaviour
{
    [Child("ScrollView")] ScrollView mScroll;
    [Child("ScrollView/ListContent")] UIListContent mListContent;
    [Child("Bottom/BatchBtn")] Button mBatchBtn;
    [Child("Bottom/ItemNum")] Label mItemNum;
    [Child("Bottom/Price")] Label mPrice;
    [Child("Empty")] SceneObject mEmpty;

    EquipModel mModel;

    public EventHandler? CloseHandler { private get; set; }

    /// <summary>The kind of things in the list.</summary>
    public int BagFlag { get; set; }

    ListCollection Things => (ListCollection)mData!;

    /// <summary>
    /// Runs anew at each use, so it reflects the ticks of that moment. It searches the whole of
    /// mData, including things that the filter hides.
    /// </summary>
    IEnumerable<EquipItemValue> Ticked => Things.OfType<EquipItemValue>().Where(static item => item.priceValue);

    /// <summary>In silver, for one.</summary>
    public static long PriceOf(EquipItemValue item) => item is CopyEquipValue piece
        ? piece.sellPrice + (XmlModel.Get<XmlItemArm>(item.item_id)?.sell_num ?? 0)
        : XmlModel.Get<XmlItemFragment>(item.item_id)?.sell_num ?? 0;

    protected override void OnStart()
    {
        mModel = ModelManager.GetModel<EquipModel>();
        this.Observe(mModel, EquipEventType.SELL_ITEM_SUCC, OnSellItemSucc);
        mListContent.eventHandler = OnCell;
        base.OnStart();
    }

    /// <summary>Every list begins without ticks.</summary>
    protected override void CommitData()
    {
        if (mData is not ListCollection things)
            return;
        foreach (var item in things.OfType<EquipItemValue>())
            item.priceValue = false;
        // The first thing speaks for the whole list, so kinds must not be mixed: Offer casts each
        // thing of an equipment list to CopyEquipValue. An empty list counts as equipment.
        var isEquipment = things.Count == 0 || things[0] is CopyEquipValue;
        BagFlag = isEquipment ? ResourceType.EquipBid : ResourceType.EquipFragmentBid;
        mBatchBtn.Object.Active = isEquipment;
        mListContent.ItemRenderer = AssetManager.Instace.LoadAtModule(isEquipment ? "EquipSellItemRenderer" : "EquipFragmentSellItemRenderer", ModuleName.Equip);
        Offer();
        mListContent.InvalidAnimateNow(1);
    }

    /// <summary>What is worn or good is not for sale.</summary>
    public static ListCollection RemoveInHeroEquip(ListCollection list) => list.Count > 0 && list[0] is CopyEquipValue
        ? new ListCollection(list.Cast<CopyEquipValue>().Where(static piece => piece.hero_id == 0 && XmlModel.Get<XmlItemArm>(piece.item_id)?.quality < Quality.Purple).ToArray())
        : list;

    void Offer()
    {
        // A piece without a row has null as its quality, and null < Purple is false, so it is left
        // out. Fragments come back unfiltered, as the same collection.
        var offered = RemoveInHeroEquip(Things);
        Show(BagFlag == ResourceType.EquipBid ? new ListCollection(offered.Cast<CopyEquipValue>().Order(new EquipReverserClass()).ToArray()) : offered);
    }

    void Show(ListCollection list)
    {
        mListContent.DataProvider = list;
        mEmpty.Active = list.Count == 0;
        Count();
    }

    void Count()
    {
        mItemNum.Text = $"{Ticked.Count()}";
        // The price is for one, so a stack of 5 at 20 each adds 100.
        mPrice.Text = $"{Ticked.Sum(static item => PriceOf(item) * item.num)}";
    }

    void OnCell(string type, object? data)
    {
        if (type == EquipEventType.CLICK_CHECK)
            Count();
    }

    public void OnSell()
    {
        // Things 12 and 15 with num 1 and 3 give "12:1|15:3". OnSellItemSucc reads the ids back
        // out of this form, so both must change together.
        var sold = string.Join('|', Ticked.Select(static item => $"{item.etid}:{item.num}"));
        if (sold.Length == 0)
            Alert.Show("还没有选择需要出售的物品");
        else
            mModel.DoSellItem(BagFlag, sold);
    }

    public void OnBatch() => StarToSellWin.Show(mListContent.DataProvider, null, null, list => Show((ListCollection)list!));

    /// <summary>Only what the request has named: the player may have ticked more since.</summary>
    void OnSellItemSucc(object? request)
    {
        if (mData is null || (request as ASObject)?["istr"] is not string sold)
            return;
        var ids = sold.Split('|').Select(static item => item.Split(':')[0]).ToHashSet();
        // ToArray finds the matches first, since the loop removes from the very collection that is
        // searched.
        foreach (var item in Things.OfType<EquipItemValue>().Where(item => ids.Contains($"{item.etid}")).ToArray())
        {
            var player = ModelManager.GetModel<GlobalModel>();
            if (item is CopyEquipValue)
                player.RemoveEquip(item.etid);
            else
                player.RemoveEquipFragment(item.etid);
            Things.Remove(item);
        }

        mScroll.KeepPlace(Offer);
    }

    public void OnClose()
    {
        CloseHandler?.Invoke(mData);
        Object.Active = false;
    }

    /// <summary>The plainest first, and of these the most grown.</summary>
    public sealed class EquipReverserClass : RankComparer<CopyEquipValue, (int, int, int)>
    {
        public override (int, int, int) Rank(CopyEquipValue piece)
        {
            var row = XmlModel.Get<XmlItemArm>(piece.item_id);
            // Level is negated so that higher ones rank lower: with equal quality and
            // qualifications, level 30 gives -30 and comes before level 10 with -10.
            return (row?.quality ?? 0, row?.qualifications ?? 0, -piece.level);
        }
    }
}
