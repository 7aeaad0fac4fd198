/*
 * Offers possible treasures under two tabs and hands the ticked one to CloseHandler. Show stores
 * the list and the handler, and CommitData shows the entries that match the tab. OnChange keeps
 * the ticks in mData, which holds the entries of both tabs, and OnClickConfirm closes the popup
 * and reports the choice.
 */
namespace Sixfold;

/// <summary>Lets the player choose what an evolution shall bring. Scripts open it.</summary>
[ForScripts]
[OnTemplate("TreasureEvoluation/TreasureEvoluationSelectPopup")]
public sealed class TreasureEvoluationSelectPopup : SinglePopup<TreasureEvoluationSelectPopup>
{
    const int mount = 5;
    const int book = 6;

    [Child("Background/TabHorse")] Toggle mTabHorse;
    [Child("Background/TabBook")] Toggle mTabBook;
    [Child("Background/ScrollView/ListContent")] UIListLayoutTiled mListContent;

    ListCollection? mData;
    TreasureEvoluationSelectItemValue? mSelectedReward;

    public EventHandler? CloseHandler;

    /// <summary>While it is open it keeps its list and handler.</summary>
    /// <param name="data">Entries of <see cref="TreasureEvoluationSelectItemValue"/>.</param>
    /// <param name="closeHandler">Hears the chosen one.</param>
    public static void Show(object? data, EventHandler? closeHandler, SceneObject? parent)
    {
        if (IsOpen || OpenOne(parent) is not { } popup)
            return;
        (popup.mData, popup.CloseHandler) = (data as ListCollection, closeHandler);
        popup.InvalidNow();
    }

    protected override void OnStart()
    {
        mListContent.EventHandler = OnChange;
        // Either tab has the list filtered again by CommitData.
        mTabHorse.Changed.Add(InvalidNow);
        mTabBook.Changed.Add(InvalidNow);
        base.OnStart();
    }

    protected override void CommitData()
    {
        if (mData is null)
            return;
        // Mounts win if both tabs are on; with neither, 0 matches no mount and no book.
        var kind = mTabHorse.IsOn ? mount : mTabBook.IsOn ? book : 0;
        mListContent.DataProvider = new ListCollection(mData.OfType<TreasureEvoluationSelectItemValue>()
            .Where(entry => XmlModel.Get<XmlItemTreasure>(entry.treasureValue.item_id)?.minor_type == kind).ToArray());
    }

    void OnChange(string type, object? data)
    {
        // Only ticking is handled here. An entry that is unticked stays in mSelectedReward, so
        // OnClickConfirm has to check isSelected again.
        if (type != TreasureEvoluationEventType.SELECT_REWARD || data is not TreasureEvoluationSelectItemValue { isSelected: true } chosen || mData is null)
            return;
        mSelectedReward = chosen;
        // Runs over mData and not the filtered list, so that a tick under the other tab goes, too.
        // Entries are compared by item_id, so those of the same item are ticked together.
        foreach (TreasureEvoluationSelectItemValue entry in mData)
        {
            entry.isSelected = entry.treasureValue.item_id == chosen.treasureValue.item_id;
            mListContent.DataProvider?.UpdateItem(entry);
        }
    }

    public void OnClickConfirm()
    {
        if (mSelectedReward is not { isSelected: true } chosen)
        {
            LabelAlert.Show("请勾选橙色宝物");
            return;
        }

        if (CloseHandler is not { } handler)
            return;
        // The handler is called after closing, so whatever it opens doesn't meet this popup.
        Close();
        handler(chosen);
    }
}
