/*
 * Turns the server's answers into model state and events. The model's constructor binds these
 * handlers to their message numbers. Where an answer is kept, it is kept before the event goes
 * out, so observers can read it from the model. Region, page and similar keys are copied from the
 * request onto the answer, and actions that change trees, peaches or the shop ask for the new
 * state themselves.
 */
namespace Sixfold;

public sealed partial class FactoryModel
{
    void OnList(OpenFactoryInfoListValue list, ASObject request)
    {
        (list.region, list.page) = (request.Int("region_id"), request.Int("page_id"));
        OpenFactoryInfoListValue = list;
        NotifyAnObserver(FactoryTypeEvent.GET_FACTORY_LIST_SUCCESSED, list);
    }

    void OnDetail(CheckFactoryPosInfoValue tree, ASObject request)
    {
        (tree.region_id, tree.page_id, tree.page_pos) = (request.Int("region_id"), request.Int("page_id"), request.Int("page_pos"));
        NotifyAnObserver(FactoryTypeEvent.CHECK_FACTORY_INFO_SUCCEED, tree);
    }

    void OnTaken(OccupFactoryBattleValue result, ASObject request)
    {
        (result.region_id, result.page_id, result.page_pos) = (request.Int("region_id"), request.Int("page_id"), request.Int("page_pos"));
        DoGetFactoryList(result.region_id, result.page_id);
        // An empty df means the tree was free; after a robbery no alert shows here, and observers
        // only get the event.
        if (request["df"] is "")
            LabelAlert.Show("占领成功");
        NotifyAnObserver(FactoryTypeEvent.OCCUP_FACTORY_POS_SUCCESSED, result);
    }

    void OnDropped(OccupFactoryBattleValue harvest)
    {
        // The page seen last is reloaded, which need not be the page of the tree that was left.
        if (OpenFactoryInfoListValue is { } list)
            DoGetFactoryList(list.region, list.page);
        NotifyAnObserver(FactoryTypeEvent.DROP_FACTORY_SUCCEED, harvest);
    }

    void OnCollected(OccupFactoryBattleValue harvest)
    {
        // Without its basket the list no longer counts as a waiting harvest in HasHarvest, though
        // a tree held for a day still does.
        OpenFactoryInfoListValue?.bag = null;
        NotifyAnObserver(FactoryTypeEvent.GET_FACTORY_BAG_SUCCEED, harvest);
        // The peaches are in the furnace now.
        DoOpenFactoryWork(0);
    }

    void OnFurnace(OpenFactoryWorkInfoValue furnace, ASObject request)
    {
        OpenFactoryWorkInfoValue = furnace;
        // With isCheck 1 the furnace is stored silently; a screen that must redraw has to ask with
        // 0.
        if (request.Int("isCheck") == 0)
            NotifyAnObserver(FactoryTypeEvent.OPEN_FACTORY_WORK_SUCCEED);
    }

    void OnShop(OpenFactoryShopValue shop)
    {
        Shop = shop;
        NotifyAnObserver(FactoryTypeEvent.OPEN_FACTORY_SHOP_SUCCEED, shop);
    }

    void OnBought()
    {
        if (SelectedItem is { } goods)
        {
            goods.has = 1;
            // The collection exists only once FactoryStoreItemCollection has been read. Marking
            // the goods here shows the purchase before the new offer arrives.
            mFactoryStoreItemCollection?.UpdateItem(goods);
            NotifyAnObserver(FactoryTypeEvent.BUY_FACTORY_STORE_ITEM_SUCCEED, goods);
        }

        DoOpenFactoryShop();
    }

    void OnRefreshed()
    {
        DoOpenFactoryShop();
        LabelAlert.Show("刷新成功");
    }

    void OnTop(GetFactoryTopListValue top, ASObject request)
    {
        (top.checkRegion, top.checkType) = (request.Int("region_id"), request.Int("type"));
        NotifyAnObserver(FactoryTypeEvent.OPEN_FACTORY_TOP_SUCCEED, top);
    }
}
