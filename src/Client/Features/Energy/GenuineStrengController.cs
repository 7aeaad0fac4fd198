/*
 * Keeps at most one growth screen, in mInstance, with feeding on the screen itself and two child
 * pages for advancing and for practice by the server. Show makes or reuses the screen and gives it
 * the orb, the page and the way back. ShowPage switches tabs and pages, and FeedPages hands the
 * orb to the child on show. A reply replaces mData, and a new list from the server has it looked
 * up again by etid. Close leads back, while entering a module merely removes the screen.
 */
namespace Sixfold;

/// <summary>Where an orb grows: by other orbs that it takes in, into a better one, or by practice that the server does on its own.</summary>
[ForScripts]
[OnTemplate("Genuine/GenuineStreng")]
public sealed partial class GenuineStrengController : OrbView
{
    /// <summary>
    /// Two different countings that share a number: this one is the hub's OpenType, the next the
    /// type given to Show.
    /// </summary>
    const int storePage = 2;
    const int advancePage = 2;

    static GenuineStrengController? mInstance;

    [Child("Top/ToggleStreng")] FormationToggleTabController mToggleStrength;
    [Child("Top/ToggleSuccinct")] FormationToggleTabController mToggleSuccinct;
    [Child("Top/ToggleSmart")] FormationToggleTabController mToggleSmart;
    [Child("GenuineContent")] SceneObject genuineContent;
    [Child("Page")] SceneObject mPage;
    [Child("GenuineContent/GenuineBody/Sprite")] UIAnimation mEffect;

    readonly GenuineModel mGenuineModel = ModelManager.GetModel<GenuineModel>();
    readonly GlobalModel mGlobalModel = ModelManager.GetModel<GlobalModel>();
    GenuineSuccintController? mGenuineSuccintController;
    GenuineSmartController? mGenuineSmartController;
    GenuineValue? mData;
    CloseEventHandler? mCloseHandler;
    int mOpenType;

    public GenuineValue? Data
    {
        set => mData = value;
    }

    public CloseEventHandler? CloseHandler
    {
        set => mCloseHandler = value;
    }

    XmlZhenqi? Row => XmlModel.Get<XmlZhenqi>(mData?.item_id ?? 0);

    /// <summary>Goes back to the city and opens over it. While it is open the tab stays.</summary>
    /// <param name="closeHandler">Says where the way back leads; without one to the store of orbs.</param>
    /// <param name="type">The page: 1 raises the orb's level, 2 its quality.</param>
    public static void Show(GenuineValue? value, CloseEventHandler? closeHandler, int type)
    {
        if (mInstance.Live() is null)
        {
            // Going home comes before the screen is made, because entering a module runs Remove
            // and could take away a screen opened earlier.
            ModuleManager.GoOn(ModuleName.Home);
            mInstance = AssetManager.Instace.LoadAtModule("GenuineStreng", ModuleName.Genuine)?.Make().Get<GenuineStrengController>();
            mInstance?.Open();
        }

        // Still null when the asset could not be loaded; then nothing opens.
        if (mInstance is not { } screen)
            return;
        (screen.mData, screen.mOpenType, screen.mCloseHandler) = (value, type, closeHandler);
        screen.InvalidNow();
        // A child page that is already open holds its own Data and would otherwise keep the former
        // orb.
        screen.FeedPages();
    }

    /// <summary>Closes it, which leads back to where it was opened.</summary>
    public static void Hide() => mInstance.Live()?.Close();

    /// <summary>
    /// Clearing mInstance makes the next Show build a new screen instead of filling the removed
    /// one.
    /// </summary>
    static void Remove()
    {
        PopupManager.RemovePopup(mInstance.Live()?.Object);
        mInstance = null;
    }

    public void Open() => PopupManager.AddScreen(Object);

    public void UpdataGenuine(GenuineValue value)
    {
        mData = value;
        InvalidNow();
    }

    protected override void OnStart()
    {
        mEffect.onFinished = () => mEffect.Object.Active = false;
        GenuineController.ShowPieces(Object);
        // The hub may not have been open yet.
        this.Observe(mGenuineModel, GenuineEventType.OPEN_CHANGE_ENERGY_RESULT, _ => GenuineController.ShowPieces(Object));
        // Asked after the observer is in place, so that the reply with the number of pieces is
        // heard.
        mGenuineModel.DoOpenChangeEnergyRequest();
        this.Observe(mGenuineModel, GenuineEventType.UP_ENERGY_LEVEL_RESULT, OnUpEnergyLevelResult);
        // After a lost answer the orbs here may be out of date. All are asked for again, and
        // OnListed takes up the new list.
        this.Observe(mGlobalModel, GlobalEventType.ANSWER_LOST, _ => mGenuineModel.DoGetGenuines());
        this.Hear<Listed>(OnListed);
        StartFeeding();
        mGenuineSuccintController = MakePage<GenuineSuccintController>("GenuineSuccinctView");
        mGenuineSuccintController?.Handler = (_, _) => Close();
        mGenuineSmartController = MakePage<GenuineSmartController>("GenuineSmartView");
        mGenuineSmartController?.Handler = (_, _) => Close();
        foreach (var tab in (FormationToggleTabController[])[mToggleStrength, mToggleSuccinct, mToggleSmart])
            tab.Toggle.Changed.Add(toggle => OnTab(tab, toggle.IsOn));
        base.OnStart();
        // Runs last, when the pages exist and the tabs are heard. mOpenType is read only here, so
        // a Show on a started screen does not change the tab.
        if (mOpenType == advancePage)
            OnTab(mToggleSuccinct, true);
    }

    T? MakePage<T>(string name) where T : Component
    {
        var page = AssetManager.Instace.LoadAtModule(name, ModuleName.Genuine)?.Make(Object, name);
        // Hidden until ShowPage chooses it. Without the asset the result is null, which the
        // callers pass over.
        page?.Active = false;
        return page?.Get<T>();
    }

    void OnTab(FormationToggleTabController tab, bool isOn)
    {
        // The tab that goes off reports as well; only the one that goes on chooses a page.
        if (!isOn)
            return;
        if (tab == mToggleSuccinct && Row?.quality_up < 1)
        {
            LabelAlert.Show("该真气无法进阶");
            // The tapped toggle has already moved, so the tab of the page still on show is chosen
            // again.
            tab = mGenuineSmartController?.Object.Active == true ? mToggleSmart : mToggleStrength;
        }

        ShowPage(tab);
    }

    void ShowPage(FormationToggleTabController chosen)
    {
        // Sets all tabs itself, since the chosen one may differ from the one tapped.
        foreach (var tab in (FormationToggleTabController[])[mToggleStrength, mToggleSuccinct, mToggleSmart])
            tab.Set(tab == chosen);
        genuineContent.Active = mPage.Active = chosen == mToggleStrength;
        mGenuineSuccintController?.Object.Active = chosen == mToggleSuccinct;
        mGenuineSmartController?.Object.Active = chosen == mToggleSmart;
        // The feeding page is drawn by this screen's own CommitData, which FeedPages does not
        // reach.
        if (chosen == mToggleStrength)
            InvalidNow();
        FeedPages();
    }

    /// <summary>The page on show works on the same orb.</summary>
    void FeedPages()
    {
        // A hidden page is left out and catches up when ShowPage calls this again.
        if (mGenuineSuccintController is { Object.Active: true } advance)
            advance.Data = mData;
        if (mGenuineSmartController is { Object.Active: true } smart)
            smart.Data = mData;
    }

    void OnUpEnergyLevelResult(object? data)
    {
        if (data is not ASObject reply || reply["result"] is not GenuineValue grown)
            return;
        // The page for practice by the server hears the same event and plays an effect of its own,
        // so this one is kept to the feeding page.
        if (reply.Int("up") == 1 && genuineContent.Active)
        {
            mEffect.ShowAnew();
        }

        mData = grown;
        InvalidNow();
        ScrollUp();
    }

    /// <summary>The server has told anew of all orbs.</summary>
    void OnListed(Listed listed)
    {
        // Other lists are announced in the same way; only the one of the orbs matters here.
        if (listed.List != mGlobalModel.Genuines || mData is null)
            return;
        // The new list may hold another object for the same etid. If the store no longer has it,
        // the old one stays.
        mData = mGlobalModel.GetGenuineByTID(mData.etid) ?? mData;
        // By an answer that was lost it may have become the best there is.
        if (mGenuineSuccintController is { Object.Active: true } && Row?.quality_up < 1)
            ShowPage(mToggleStrength);
        InvalidNow();
        FeedPages();
    }

    public void Close()
    {
        if (IsDestroyed)
            return;
        var handler = mCloseHandler;
        // Removed before the handler runs, so a handler that calls Show gets a new screen. A null
        // handler leads to the store of orbs instead.
        Remove();
        if (handler is not null)
        {
            handler(1);
            return;
        }

        ModuleManager.GoOn(ModuleName.Genuine);
        mGenuineModel.OpenType = storePage;
    }

    /// <summary>
    /// Unlike Close this calls no handler and leads nowhere, as the player is already on the way to
    /// another module.
    /// </summary>
    [Hears]
    static void OnModule(ModuleEntered module) => Remove();
}
