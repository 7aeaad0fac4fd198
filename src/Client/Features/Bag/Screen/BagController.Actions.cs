/*
 * Turns clicks into windows, popups and requests, and brings the results back into the lists.
 * Events of rows and of the treasure popup meet in OnTriggerEvent; UseDirect decides how a
 * consumable is used, and OnClickSell and OnSell lead through a sale. Pushed changes go to the
 * shown list and to the one for selling before the capacity is counted again. OnListed builds the
 * lists anew instead of following single changes.
 */
using System.Collections;

namespace Sixfold;

// What the player does with what lies there, and what has come of it.
public sealed partial class BagController
{
    const int giftOfChoice = 7;
    const int treasureMap = 8;
    const int renameCard = 5;

    BagUseWindowController? mUseController;
    BagSelectRewardWindowController? mSelectController;

    void OnTriggerEvent(string type, object? data)
    {
        switch (type, data)
        {
            case (BagEventType.USE_ITEM, DirectValue item):
                UseDirect(item);
                break;
            case (BagEventType.CLICK_ITEM, _):
                DirectPopup.Show(data!);
                break;
            case (BagEventType.CLICK_TREASURE, TreasureValue treasure):
                // The popup gets this same method as its handler, so its strengthen and refine
                // events come back to the cases below.
                TreasurePopup.Show(treasure, "Strengthen|Refine", OnTriggerEvent);
                break;
            case (GlobalEventType.TREASURE_STRENGTHEN, TreasureValue) when GrowthGate.MayShow(EquipPromoteType.TreasureStrengthen, data):
                EquipPromotePopup.Show(EquipPromoteType.TreasureStrengthen, data, null, null, 0);
                break;
            case (GlobalEventType.TREASURE_REFINE, TreasureValue) when GrowthGate.MayShow(EquipPromoteType.TreasureRefine, data):
                EquipPromotePopup.Show(EquipPromoteType.TreasureRefine, data, null, null, 0);
                break;
        }
    }

    public void UseDirect(DirectValue item)
    {
        if (XmlModel.Get<XmlItemDirect>(item.item_id) is not { } row)
            return;
        // The order matters. Maps and gifts of choice are handled before HasNeeded, so need_item
        // plays no part for them. HasNeeded tells the player what is missing, after which nothing
        // is used. A stack of 5 with minor_type 3 opens BagUseWindow; a single one, or a type not
        // named here, is used at once with count 1 and inkey 0.
        if (row.minor_type == treasureMap)
            mBagModel.DoUseTreasureMap(item.item_id);
        else if (row.minor_type == giftOfChoice)
            (mSelectController = Open(mSelectController, "BagSelectRewardWindow"))?.Data = item;
        else if (!HasNeeded(row))
            return;
        else if (row.minor_type == renameCard)
            ChangeNamePopup.Show();
        else if (item.num > 1 && row.minor_type is 1 or 3 or 6)
            (mUseController = Open(mUseController, "BagUseWindow"))?.Data = item;
        else
            mBagModel.DoUseDirect(item.etid, 1, 0);
    }

    /// <summary>A chest without its key says where there is one.</summary>
    bool HasNeeded(XmlItemDirect row)
    {
        // A need_item of 0 means that nothing else is needed.
        if (row.need_item == 0 || mGlobalModel.GetDirectByID(row.need_item) is not null)
            return true;
        // With buy_shop below 1 a plain message names the needed item. Otherwise, also when it has
        // no table row, ItemAlert takes over.
        if (XmlModel.Get<XmlItemDirect>(row.need_item) is { buy_shop: < 1 } needed)
            Alert.Show("需要1个" + needed.name);
        else
            ItemAlert.Show(ItemAlert.OTHERS, row.need_item);
        return false;
    }

    /// <summary>The window that is there already, or a new one.</summary>
    T? Open<T>(T? window, string name) where T : Component
    {
        // The reward window destroys itself on closing while the field still refers to it, hence
        // the check with Live before it is used again. The result is null if the template does not
        // load, so callers go on with "?.".
        window = window.Live() ?? LoadCell(name)?.Make(Object).Get<T>();
        window?.Object.Active = true;
        return window;
    }

    /// <summary>
    /// Only room for consumables is bought here, in step with CanGrow in Bag, which hides the
    /// button on the treasure tab. The request waits for the player's answer to the question from
    /// AskForRoom.
    /// </summary>
    public override void OnClickExpand() =>
        AskForRoom(ResourceType.DirectBid, mGlobalModel.User.max_direct, "道具", "扩充数量已达上限，无法继续购买", () => mBagModel.DoExpandBag(ResourceType.DirectBid), "扩充背包", ColorConfig.GreenString);

    public override void OnClickSell()
    {
        if (mListTab == mTabDirect)
            SellItemPopup.Show(mBagModel.GetAllDirectForSell(), LoadCell("BagDirectSellRenderer"), ResourceType.DirectBid, OnSell);
        else
            SellItemPopup.Show(mBagModel.GetAllTreasureForSell(), LoadCell("BagTreasureSellRenderer"), ResourceType.TreasureBid, OnSell);
    }

    void OnSell(object? data)
    {
        var things = data as ArrayList ?? [];
        // Whole stacks are sold: etid 7 with num 2 becomes "7:2|". The tab must still be the one
        // the popup was opened from, because OfType drops things of the other kind.
        if (things.Count == 0)
            LabelAlert.Show("还没有选择需要出售的物品");
        else if (mListTab == mTabDirect)
            mBagModel.DoSellItem(ResourceType.DirectBid, string.Concat(things.OfType<DirectValue>().Select(static item => $"{item.etid}:{item.num}|")));
        else
            mBagModel.DoSellItem(ResourceType.TreasureBid, string.Concat(things.OfType<TreasureValue>().Select(static item => $"{item.etid}:{item.num}|")));
    }

    void OnSellSucceed(object? data)
    {
        // Sold stacks do not leave the lists here but through the update events of mGlobalModel.
        SellItemPopup.Reset();
        UpdateCapacity();
    }

    void OnExpandSucceed(object? data)
    {
        LabelAlert.Show("扩充成功");
        // BagModel raises the maximum before it tells of the success, so the label already gets
        // the new number.
        UpdateCapacity();
    }

    /// <summary>One that comes or goes is pushed.</summary>
    void OnTreasureGrown(Change<TreasureValue> change)
    {
        if (change is { Before: not null, After: { } treasure })
            mBagModel.UpdateTreasure(treasure);
    }

    /// <summary>After a lost connection nobody tells what came and went meanwhile.</summary>
    void OnListed(Listed listed)
    {
        // Compared by reference with the player's own lists; news about other lists must not cost
        // a rebuild.
        if (listed.List != mGlobalModel.Direct && listed.List != mGlobalModel.Treasures && listed.List != mGlobalModel.TreasureStones)
            return;
        // Has to come first, or the getters would return the old collections.
        mBagModel.Clear();
        var (entries, nothing) = mListTab == mTabDirect ? (mBagModel.GetAllDirect(), noItems) : (mBagModel.GetAllTreasures(), noTreasures);
        KeepPlace(() => Fill(entries, nothing));
        if (!SellItemPopup.IsOpen)
            return;
        // The popup was showing a collection that Clear has just emptied, so it is reset and then
        // shown on a rebuilt one, with nothing ticked.
        SellItemPopup.Reset();
        OnClickSell();
    }

    void OnUpdateDirect(object? data)
    {
        // Anything but a DirectValue becomes null, which both updates ignore. The list for selling
        // is kept up even while unseen, since it is reused until Clear. Capacity comes last
        // because it counts the rows.
        KeepPlace(() => mBagModel.UpdateDirect(data as DirectValue));
        mBagModel.UpdateDirectForSell(data as DirectValue);
        UpdateCapacity();
    }

    void OnUpdateTreasure(object? data)
    {
        KeepPlace(() => mBagModel.UpdateTreasure(data as TreasureValue));
        mBagModel.UpdateTreasureForSell(data as TreasureValue);
        UpdateCapacity();
    }
}
