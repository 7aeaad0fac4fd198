namespace Sixfold;

/// <summary>Peach trees that players hold and rob, the furnace that makes money of the peaches, and the shop that takes it.</summary>
[ForScripts]
public sealed partial class FactoryModel : RemoteModel
{
    /// <summary>How <see cref="DoOverFactoryTime"/> is paid for.</summary>
    internal const int ForNothing = 1;
    internal const int ForCharcoal = 2;

    /// <summary>What it does.</summary>
    internal const int Light = 1;
    internal const int Lengthen = 2;

    ListCollection? mFactoryStoreItemCollection;

    public FactoryModel() : base(30)
    {
        Answer<OpenFactoryInfoListValue>(11, OnList, ActionResult.Type.ALERT);
        Answer<CheckFactoryPosInfoValue>(12, OnDetail, ActionResult.Type.ALERT);
        Answer<OccupFactoryBattleValue>(13, OnTaken, ActionResult.Type.ALERT);
        Answer<OccupFactoryBattleValue>(14, OnDropped, ActionResult.Type.ALERT);
        Answer<ASObject>(15, _ => NotifyAnObserver(FactoryTypeEvent.BUY_FACTORY_PROC_SUCCEED));
        Answer<OpenFactoryWorkInfoValue>(16, OnFurnace, refused: _ => NotifyAnObserver(FactoryTypeEvent.OPEN_FACTORY_WORK_FAILED));
        Answer<ActionResult>(17, FactoryTypeEvent.QUICK_PRODUCT_SUCCEED);
        Answer<ASObject>(18, (_, request) => NotifyAnObserver(FactoryTypeEvent.OVER_FACTORY_TIME_SUCCEED, request.Int("start")));
        Answer<OpenPeentoMailValue>(19, page => NotifyAnObserver(FactoryTypeEvent.OPEN_FACTORY_MAIL_SUCCEED, page.mailinfo));
        Answer<OpenFactoryShopValue>(20, OnShop);
        Answer<ASObject>(21, _ => OnBought());
        Answer<ASObject>(22, _ => OnRefreshed());
        Answer<ASObject>(23, _ => NotifyAnObserver(FactoryTypeEvent.CHANGE_PUBLIC_PRAISE_SUCCEED));
        Answer<OccupFactoryBattleValue>(24, OnCollected, refused: () => NotifyAnObserver(FactoryTypeEvent.GET_FACTORY_BAG_FAILED));
        Answer<GetFactoryTopListValue>(25, OnTop);
    }

    /// <summary>The page that was seen last; none before the first answer. Screens bring it up to date by themselves.</summary>
    public OpenFactoryInfoListValue? OpenFactoryInfoListValue { get; set; }

    /// <summary>The furnace; none before the first answer.</summary>
    public OpenFactoryWorkInfoValue? OpenFactoryWorkInfoValue { get; set; }

    /// <summary>The offer; none before the first answer.</summary>
    [NotForScripts] public OpenFactoryShopValue? Shop { get; private set; }

    /// <summary>What the player is about to buy.</summary>
    public FactoryShopValue? SelectedItem { get; set; }

    /// <summary>For scripts.</summary>
    public bool IsShowShop { get; set; }

    /// <summary>The offer as a new list; none before the server has told it.</summary>
    public ListCollection? FactoryStoreItemCollection
    {
        get
        {
            if (Shop is null)
                return null;
            mFactoryStoreItemCollection?.Clear();
            foreach (var goods in Shop.shopList)
                goods.isDiscount = Shop.distime > 0;
            return mFactoryStoreItemCollection = new ListCollection(Shop.shopList);
        }
    }

    public void DoGetFactoryList(int region_id, int page_id) => Ask(11, new ASObject { ["region_id"] = region_id, ["page_id"] = page_id });

    public void DoCheckFactoryInfo(int region_id, int page_id, int page_pos) => Ask(12, At(region_id, page_id, page_pos));

    /// <param name="df">Who holds the tree, as the player sees it; empty for a free one.</param>
    public void DoOccupFactoryPos(int region_id, int page_id, int page_pos, string df)
    {
        var request = At(region_id, page_id, page_pos);
        request["df"] = df;
        Send(13, request);
    }

    /// <summary>Takes the harvest and leaves the tree.</summary>
    public void DoDropFactory(int region_id, int page_id, int page_pos) => Send(14, At(region_id, page_id, page_pos));

    /// <summary>One more attempt to rob.</summary>
    public void DoBuyFactoryProc() => Send(15);

    /// <param name="isCheck">1 to know it only, 0 to tell the screens.</param>
    public void DoOpenFactoryWork(int isCheck) => Ask(16, new ASObject { ["isCheck"] = isCheck });

    public void DoQuickProduct() => Send(17);

    /// <param name="type">2 for the longer extension, which costs something.</param>
    /// <param name="start">1 to light the furnace, 2 to let it burn longer.</param>
    public void DoOverFactoryTime(int type, int start) => Send(18, new ASObject { ["type"] = type, ["start"] = start });

    public void DoOpenFactoryMail(int page) => Ask(19, new ASObject { ["page"] = page });

    public void DoOpenFactoryShop() => Ask(20);

    public void DoBuyFactoryStoreItem(int sid, int oid) => Send(21, new ASObject { ["sid"] = sid, ["oid"] = oid });

    public void DoRefreshFactoryStore() => Send(22);

    public void DoChangePublilPraise() => Send(23);

    /// <summary>What was left when the player was robbed.</summary>
    public void DoGetFactoryBag() => Send(24);

    /// <param name="type">1 for the week's peaches, 2 for reputations.</param>
    public void DoOpenFactoryTop(int region_id, int type) => Ask(25, new ASObject { ["region_id"] = region_id, ["type"] = type });

    static ASObject At(int region, int page, int place) => new() { ["region_id"] = region, ["page_id"] = page, ["page_pos"] = place };
}
