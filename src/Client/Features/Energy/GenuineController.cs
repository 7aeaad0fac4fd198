/*
 * Holds three pages behind tabs: practice, exchange and the store of orbs. OnStart subscribes,
 * asks the server for practice and exchange, and turns on the tab that the model's OpenType names.
 * Each tab handler shows its page and hands it the data held at that time. Answers that arrive
 * later refresh the pages through the observers, and the exchange list is kept so that its page
 * can be opened before or after its answer.
 */
namespace Sixfold;

/// <summary>All about genuine energy: practice, exchange, and the store of orbs.</summary>
[ForScripts]
[OnTemplate("Genuine/GenuineModule")]
public sealed class GenuineController : UIAutoCommitBehaviour
{
    const int getPage = 0;
    const int shopPage = 1;
    const int bagPage = 2;

    [Child("Background")] public Picture background;
    [Child("Border/TabGet")] Toggle mTabGenuineGet;
    [Child("Border/TabShop")] Toggle mTabGenuineShop;
    [Child("Border/TabBag")] Toggle mTabGenuineBag;
    [Child("GenuineGet")] GenuineGetController mGenuineGet;
    [Child("GenuineShop")] GenuineShopController mGenuineShop;
    [Child("GenuineBag")] GenuineBagController mGenuineBag;

    readonly GlobalModel mGlobalModel = ModelManager.GetModel<GlobalModel>();
    readonly GenuineModel mGenuineModel = ModelManager.GetModel<GenuineModel>();
    /// <summary>
    /// Empty until the exchange answer arrives, so the tab can hand it over at any time.
    /// </summary>
    ListCollection mShopCollection = new();

    protected override void OnStart()
    {
        ShowPieces(Object);
        this.Observe(mGenuineModel, GenuineEventType.OPEN_CHANGE_ENERGY_RESULT, OnOpenChangeEnergyResult);
        this.Observe(mGenuineModel, GenuineEventType.GET_GENUINE_LIST_RESULT, OnGetGenuineListResult);
        this.Hear<Listed>(OnListed);
        this.KeepAsking(Ask);
        // Gives a defined page first, since an OpenType outside the three turns no tab on.
        ShowPage(getPage);
        // It shows its page when it starts itself.
        (mGenuineModel.OpenType switch { getPage => mTabGenuineGet, shopPage => mTabGenuineShop, bagPage => mTabGenuineBag, _ => null })?.IsOn = true;
        // Used up by this opening; the next one starts with practice unless somebody sets it
        // again.
        mGenuineModel.OpenType = getPage;
        base.OnStart();
    }

    public void OnClose() => ModuleManager.Back(Object);

    /// <summary>The player's riches, and the pieces among them.</summary>
    [NotForScripts]
    public static void ShowPieces(SceneObject screen, int y = -32) =>
        SubUserInfoController.Show(screen, (screen.Get<Panel>()?.Depth ?? 55) + 5, y, SubUserInfoType.Other, ResourceType.ResourceBid, GenuineModel.PieceResource, ModelManager.GetModel<GenuineModel>().Piece);

    /// <summary>
    /// Both are asked whichever page is open: the first answer feeds the practice page, the second
    /// the exchange and the pieces.
    /// </summary>
    void Ask()
    {
        mGenuineModel.DoGetGenuineListRequest();
        mGenuineModel.DoOpenChangeEnergyRequest();
    }

    void ShowPage(int page)
    {
        mGenuineGet.Object.Active = page == getPage;
        mGenuineShop.Object.Active = page == shopPage;
        mGenuineBag.Object.Active = page == bagPage;
    }

    /// <summary>
    /// A tab that is being turned off does nothing here, so the page is left to the tab that is
    /// turned on; the same holds for the other two.
    /// </summary>
    public void OnGenuineGet(Toggle tab)
    {
        if (!tab.IsOn)
            return;
        ShowPage(getPage);
        // The practice page is drawn again here when the model's Invalidate is set.
        if (mGenuineModel.Invalidate)
            mGenuineGet.OnGetGenuineListResult();
    }

    public void OnGenuineShop(Toggle tab)
    {
        if (!tab.IsOn)
            return;
        ShowPage(shopPage);
        mGenuineShop.Data = mShopCollection;
    }

    public void OnGenuineBag(Toggle tab)
    {
        if (!tab.IsOn)
            return;
        ShowPage(bagPage);
        mGenuineBag.Data = mGlobalModel.Genuines;
        // Data just stores the list; this call has it drawn at once.
        mGenuineBag.InvalidNow();
    }

    /// <summary>The server has told anew of all orbs.</summary>
    void OnListed(Listed listed)
    {
        // The event can concern another list, so the reference is compared. Going through the
        // tab's handler keeps the store untouched while its tab is off, as the handler returns
        // early then.
        if (listed.List == mGlobalModel.Genuines)
            OnGenuineBag(mTabGenuineBag);
    }

    void OnGetGenuineListResult(object? data) => mGenuineGet.OnGetGenuineListResult();

    void OnOpenChangeEnergyResult(object? data)
    {
        mShopCollection = new ListCollection(((GenuineVO)data!).listvo);
        // The pieces are shown again because this answer may follow an exchange that spent some.
        ShowPieces(Object);
        // A hidden exchange page needs nothing now; its tab hands over the new collection when it
        // is turned on.
        if (mGenuineShop.Object.Active)
            mGenuineShop.Data = mShopCollection;
    }
}
