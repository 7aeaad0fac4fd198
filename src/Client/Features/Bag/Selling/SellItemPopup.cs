/*
 * Lets the player tick records of a list, sums up what they bring, and hands the ticked things to
 * the opener's handler. Show opens the popup and gives it the list, the cell and the kind of
 * things; CommitData then draws them. Ticks by hand and ticks by the filter both end in OnChange,
 * which keeps the selection and the sums in step. The popup sells nothing itself: after a sale the
 * opener calls Reset.
 */
using System.Collections;

namespace Sixfold;

/// <summary>Several things are ticked in a list and sold together. What is done with them is up to who has opened it.</summary>
[ForScripts]
[OnTemplate("Controls/SellItemPopup")]
public sealed class SellItemPopup : SinglePopup<SellItemPopup>
{
    [Child("Top/Filter")] Button mFilter;
    [Child("Bottom/Select/Label")] Label mLblSelect;
    [Child("Bottom/Price/Label")] Label mLblPrice;
    [Child("Bottom/Soul")] SceneObject mSoul;
    [Child("Bottom/Soul/Label")] Label mLblSoul;
    [Child("ScrollView")] ScrollView mScroll;
    [Child("ScrollView/ListContent")] UIListLayoutVertical mListContent;
    [Child("Empty")] SceneObject mEmpty;
    [Child("SellFilterPanel")] SellFilterPanel mFilterPanel;
    [Child("TreasureSellFilterPanel")] TreasureSellFilterPanel mTreasureFilterPanel;

    /// <summary>In the order in which they were ticked.</summary>
    readonly List<ThingForSale> mSelectItems = [];

    EventHandler? mHandler;
    ListCollection? mDataProvider;
    Template? mItemRenderer;
    int mMajorType;

    /// <param name="dataProvider">Records that can be ticked.</param>
    /// <param name="renderer">Their cell, which tells of a tick with "Change".</param>
    /// <param name="majorType">The kind of things, a <see cref="MajorType"/>.</param>
    /// <param name="handler">Hears the ticked things themselves.</param>
    public static void Show(ListCollection dataProvider, Template? renderer, int majorType, EventHandler? handler)
    {
        if (OpenOne() is not { } popup)
            return;
        popup.mHandler = handler;
        popup.Set(dataProvider, renderer, majorType);
    }

    /// <summary>What was ticked has been sold.</summary>
    public static void Reset() => mInstance.Live()?.Clear();

    public void Set(ListCollection dataProvider, Template? renderer, int majorType)
    {
        (mDataProvider, mItemRenderer, mMajorType) = (dataProvider, renderer, majorType);
        InvalidNow();
    }

    public void Clear()
    {
        // Only the selection is emptied; the list and its records are not touched here.
        mSelectItems.Clear();
        WriteSums();
    }

    protected override void OnStart()
    {
        // Both panels share one handler, as only the one that fits the kind of things is opened by
        // OnClickFilter.
        mFilterPanel.Handler = mTreasureFilterPanel.Handler = OnFilter;
        mListContent.EventHandler = OnChange;
        base.OnStart();
    }

    protected override void CommitData()
    {
        mFilter.Object.Active = mMajorType is MajorType.Hero or MajorType.Treasure;
        mSoul.Active = mMajorType == MajorType.Hero;
        mListContent.ItemRenderer = mItemRenderer;
        mScroll.KeepPlace(() => mListContent.DataProvider = mDataProvider);
        WriteSums();
    }

    public void OnClickFilter() => (mMajorType == MajorType.Hero ? mFilterPanel : mTreasureFilterPanel).Object.Active = true;

    /// <summary>
    /// The handler gets a new list of the stored records, without the tick wrappers and in the
    /// order of ticking. With nothing ticked it gets an empty list.
    /// </summary>
    public void OnSell() => mHandler?.Invoke(new ArrayList(mSelectItems.ConvertAll(static offer => offer.Thing)));

    void OnChange(string type, object? record)
    {
        // The offer is a snapshot of the record, so the record's own tick must be changed before
        // this is called.
        if (type != "Change" || ThingForSale.Of(record) is not { } offer)
            return;
        // The thing is taken out whether it was ticked or not. A tick reported twice therefore
        // counts once, and an unticked thing is simply gone.
        mSelectItems.RemoveAll(other => other.Thing == offer.Thing);
        if (offer.IsSelected)
            mSelectItems.Add(offer);
        WriteSums();
    }

    void WriteSums()
    {
        // A missing list counts as an empty one.
        mEmpty.Active = mDataProvider is not { Count: > 0 };
        mLblSelect.Text = $"{mSelectItems.Count}";
        mLblPrice.Text = $"{mSelectItems.Sum(static offer => offer.Silver)}";
        mLblSoul.Text = $"{mSelectItems.Sum(static offer => offer.Soul)}";
    }

    /// <summary>Heroes whom the line-up needs are only ticked by hand.</summary>
    void OnFilter(object? data)
    {
        mFilterPanel.Object.Active = mTreasureFilterPanel.Object.Active = false;
        // Both panels are closed by now, even when no list of qualities came.
        if (data is not List<int> qualities || mDataProvider is not { } records)
            return;
        HashSet<object> needed = [.. HeroHelper.GetNeededHeroes()];
        foreach (var record in records)
        {
            // Only records whose tick differs from the wanted one are turned over. With qualities
            // 1 and 2, an untouched treasure of table quality 4 counts as 2 and gets ticked, while
            // a grown one counts as 0 and loses a tick set by hand. An empty choice unticks
            // everything.
            if (ThingForSale.Of(record) is not { } offer || offer.IsSelected == (qualities.Contains(offer.Quality) && !needed.Contains(offer.Thing)))
                continue;
            ((ITickable)record).IsSelected = !offer.IsSelected;
            records.UpdateItem(record);
            // Called directly, so that the selection and the sums follow each record that was
            // turned over.
            OnChange("Change", record);
        }
    }
}
