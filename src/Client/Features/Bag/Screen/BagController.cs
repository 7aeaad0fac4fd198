/*
 * Puts three tabs on BagScreen and ties them to the lists of BagModel. OnStart subscribes to both
 * models and makes the tabs; choosing one runs its callback, which hands a row template, a row
 * height and a collection to ShowList, or shows the book instead. From then on mListTab tells
 * which kind selling, capacity and rebuilding are about. Leaving removes the marks and clears the
 * model's lists, so the next visit starts from fresh ones.
 */
namespace Sixfold;

/// <summary>The bag: consumables, treasures, and the book of all treasures.</summary>
[ForScripts]
[OnTemplate("Bag/BagModule")]
public sealed partial class BagController : BagScreen
{
    const int itemRow = 128;
    const int treasureRow = 162;
    const string noItems = "当前还未有道具！";
    const string noTreasures = "当前还未有宝物！";

    [Child("TreasureCollectfPanel")] TreasureBuffController mCollect;

    readonly BagModel mBagModel = ModelManager.GetModel<BagModel>();
    readonly GlobalModel mGlobalModel = ModelManager.GetModel<GlobalModel>();
    Toggle mTabDirect;
    Toggle mTabTreasure;
    Toggle mTabTreasureCollect;

    protected override SceneObject Collection => mCollect.Object;

    /// <summary>
    /// ShowLists assigns these in order to the sell button, the expand button and the bottom bar,
    /// so the order must stay.
    /// </summary>
    protected override (bool IsSold, bool CanGrow, bool IsLimited) Bag => (true, mListTab == mTabDirect, true);

    /// <summary>
    /// Counts rows, not pieces: a stack of 30 takes one place. Before a list is set the number is
    /// 0.
    /// </summary>
    protected override (int Carried, int Most) Room =>
        (mListContent.DataProvider?.Count ?? 0, mListTab == mTabDirect ? mGlobalModel.User.max_direct : mGlobalModel.User.max_treasure);

    protected override void OnStart()
    {
        // Handlers and subscriptions stand before MakeTabs, which ends by opening a tab and so can
        // already fill a list.
        mListContent.eventHandler = OnTriggerEvent;
        this.Hear<Change<TreasureValue>>(OnTreasureGrown);
        this.Hear<Listed>(OnListed);
        this.Observe(mBagModel, BagEventType.SELL_SUCCEED, OnSellSucceed);
        this.Observe(mBagModel, BagEventType.EXPAND_SUCCEED, OnExpandSucceed);
        this.Observe(mGlobalModel, GlobalEventType.UPDATE_DIRECT, OnUpdateDirect);
        this.Observe(mGlobalModel, GlobalEventType.UPDATE_TREASURE, OnUpdateTreasure);
        MakeTabs();
        base.OnStart();
    }

    protected override void OnDestroyed()
    {
        // Marks last for the whole visit, as MakeTabs still reads the flag and isNew; leaving
        // counts as having seen everything.
        NavigationHelper.RemoveFlag(ModuleName.Bag);
        NavigationHelper.RemoveNew(ModuleName.Bag);
        NavigationHelper.RemoveDirectNew();
        NavigationHelper.RemoveTreasureNew();
        mBagModel.Clear();
        // The field is static and outlives the screen, so without this the next visit would open
        // on the same tab again.
        BagModel.DefaultOpen = 0;
    }

    void MakeTabs()
    {
        // The collection is fetched each time the tab is chosen, not when the tab is made, so a
        // list dropped by Clear is built again.
        mTabDirect = MakeTab("道具", () => ShowList(mTabDirect, LoadCell("BagDirectRenderer"), itemRow, mBagModel.GetAllDirect(), noItems));
        mTabTreasure = MakeTab("宝物", () => ShowList(mTabTreasure, LoadCell("BagTreasureRenderer"), treasureRow, mBagModel.GetAllTreasures(), noTreasures));
        mTabTreasureCollect = MakeTab("宝物图鉴", OnChangeTreasureCollect);
        mTabTreasureCollect.Object.Active = Config.IsShowVip;
        // The tab is marked only if the bag has its flag and a treasure can be inserted; a single
        // new treasure is enough to leave the mark off.
        if (NavigationHelper.HasFlag(ModuleName.Bag))
            Mark(mTabTreasure, mGlobalModel.isHasTreasureCanInsert && !mGlobalModel.Treasures.Exists(static treasure => treasure.isNew));
        Mark(mTabTreasureCollect, NavigationHelper.CanCollectTreasures());
        // It shows its list when it starts itself.
        TabPlace.Open(Object, BagModel.DefaultOpen == 0 ? mTabDirect : mTabTreasure, mTabDirect, mTabTreasure, mTabTreasureCollect);
    }

    static Template? LoadCell(string name) => AssetManager.Instace.LoadAtModule(name, ModuleName.Bag);

    void OnChangeTreasureCollect()
    {
        // While the feature is closed, ShowCollection puts the player back on the last list and
        // returns false, so there is nothing to refresh.
        if (ShowCollection(mTabTreasureCollect, "TreasureCollect"))
            mCollect.InvalidNow();
    }
}
