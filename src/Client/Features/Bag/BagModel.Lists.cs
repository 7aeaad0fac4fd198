/*
 * Keeps up to four collections built from the player's consumables and treasures: two for showing,
 * two for selling. A getter fills its field on first use and hands out the same collection
 * afterwards. The Update methods look an entry up by etid and let Follow add, refresh or remove
 * it; a list that has not been built yet is left alone. Clear drops all four, so the next getter
 * reads mGlobalModel again.
 */
namespace Sixfold;

/// <summary>The lists that the bag shows. Each is made once for a visit and then follows what the player owns.</summary>
public sealed partial class BagModel
{
    const int treasureMap = 8;

    ListCollection? mDirectCollection;
    ListCollection? mTreasureCollection;
    ListCollection? mDirectSellCollection;
    ListCollection? mTreasureSellCollection;

    public ListCollection GetAllDirect()
    {
        // Sorting happens only here. A stack that arrives later is added by Follow without sorting
        // the list again.
        mDirectCollection ??= new ListCollection(mGlobalModel.Direct.Order(DirectValueComparer.Instance).ToArray());
        if (SortType == 1)
            PutMapFirst(mDirectCollection);
        // The wish for a map counts for one call, but a map that was moved stays in front until
        // Clear.
        SortType = 0;
        return mDirectCollection;
    }

    public ListCollection GetAllTreasures() =>
        mTreasureCollection ??= new ListCollection(mGlobalModel.Treasures.Order(TreasureValueComparer.Instance).ToArray());

    /// <summary>Nothing is ticked when the list is shown again.</summary>
    public ListCollection GetAllDirectForSell()
    {
        // Offer gives null for what cannot be sold, and OfType drops those nulls.
        mDirectSellCollection ??= new ListCollection(mGlobalModel.Direct.Order(DirectValueComparer.Instance).Select(Offer).OfType<DirectCheckValue>().ToArray());
        foreach (DirectCheckValue entry in mDirectSellCollection)
            entry.isSelected = false;
        return mDirectSellCollection;
    }

    public ListCollection GetAllTreasureForSell()
    {
        mTreasureSellCollection ??= new ListCollection(mGlobalModel.Treasures.Order(TreasureValueComparer.Instance).Select(Offer).OfType<TreasureCheckValue>().ToArray());
        foreach (TreasureCheckValue entry in mTreasureSellCollection)
            entry.isSelected = false;
        return mTreasureSellCollection;
    }

    public DirectValue? GetDirectByTID(int tid) => mDirectCollection?.Cast<DirectValue>().FirstOrDefault(item => item.etid == tid);

    public TreasureValue? GetTreasureByTID(int tid) => mTreasureCollection?.Cast<TreasureValue>().FirstOrDefault(item => item.etid == tid);

    public DirectCheckValue? GetDirectSellByTID(int tid) => mDirectSellCollection?.Cast<DirectCheckValue>().FirstOrDefault(entry => entry.direct.etid == tid);

    public TreasureCheckValue? GetTreasureSellByTID(int tid) => mTreasureSellCollection?.Cast<TreasureCheckValue>().FirstOrDefault(entry => entry.treasure.etid == tid);

    public void UpdateDirect(DirectValue? item)
    {
        // Follow answers -1 after adding, refreshing or doing nothing, so only a removal is told.
        // Place 0 is a real place and is told as well.
        if (item is not null && Follow(mDirectCollection, GetDirectByTID(item.etid), item, item.num) is >= 0 and var place)
            NotifyAnObserver(BagEventType.ITEM_SCROLLER_POS, place);
    }

    public void UpdateDirectForSell(DirectValue? item)
    {
        if (item is not null)
            Follow(mDirectSellCollection, GetDirectSellByTID(item.etid), Offer(item), item.num);
    }

    public void UpdateTreasure(TreasureValue? item)
    {
        if (item is not null)
            Follow(mTreasureCollection, GetTreasureByTID(item.etid), item, item.num);
    }

    public void UpdateTreasureForSell(TreasureValue? item)
    {
        if (item is not null)
            Follow(mTreasureSellCollection, GetTreasureSellByTID(item.etid), Offer(item), item.num);
    }

    public void Clear()
    {
        // Emptied before they are dropped, so that whoever still holds one of these collections
        // keeps no old entries.
        foreach (var list in (ReadOnlySpan<ListCollection?>)[mDirectCollection, mTreasureCollection, mDirectSellCollection, mTreasureSellCollection])
            list?.Clear();
        mDirectCollection = mTreasureCollection = mDirectSellCollection = mTreasureSellCollection = null;
    }

    static DirectCheckValue? Offer(DirectValue item) =>
        XmlModel.Get<XmlItemDirect>(item.item_id) is { sell_able: 1 } ? new DirectCheckValue { direct = item } : null;

    /// <summary>
    /// A treasure with hpos of 1 or more is not offered, whatever its table row says. Null means
    /// not for sale.
    /// </summary>
    static TreasureCheckValue? Offer(TreasureValue item) =>
        item.hpos < 1 && XmlModel.Get<XmlItemTreasure>(item.item_id) is { sell_able: 1 } ? new TreasureCheckValue { treasure = item } : null;

    /// <summary>Where the entry was that had to go; -1 when none had to.</summary>
    static int Follow(ListCollection? list, object? known, object? made, long count)
    {
        // An unknown entry is added only if there is something to add and its count is at least 1;
        // a push with count 0 for an unlisted stack must not make an empty row.
        if (list is null || (known is null && (made is null || count < 1)))
            return -1;
        if (known is null)
        {
            list.Add(made);
            return -1;
        }

        if (count > 0)
        {
            // The known entry keeps its place and is only refreshed; made serves for additions
            // alone.
            list.UpdateItem(known);
            return -1;
        }

        var place = list.IndexOf(known);
        list.RemoveAt(place);
        return place;
    }

    static void PutMapFirst(ListCollection items)
    {
        for (var i = 0; i < items.Count; i++)
        {
            // An item without a table row yields null here, which differs from the map's type, so
            // it is passed over.
            if (XmlModel.Get<XmlItemDirect>(((DirectValue)items[i]!).item_id)?.minor_type != treasureMap)
                continue;
            var map = items[i];
            // With a map at place 3, the entries at 0 to 2 move to 1 to 3. Only the first map
            // found is moved, and the loop ends since the places have shifted.
            items.RemoveAt(i);
            items.Insert(0, map);
            return;
        }
    }
}
