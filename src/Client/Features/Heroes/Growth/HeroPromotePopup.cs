namespace Sixfold;

/// <summary>Where one hero grows: a tab for each way. Scripts may bring further tabs.</summary>
[ForScripts]
[OnTemplate("Hero/HeroPromotePopup")]
public sealed partial class HeroPromotePopup : UIAutoCommitBehaviour
{
    /// <summary>Set by scripts: the popup's object and the hero, for each new popup.</summary>
    public static ScriptFunction? HeroPromotePopupShow;

    /// <summary>The tab that was shown last, also by a popup that is gone.</summary>
    public static int FormationOpenType;

    static HeroPromotePopup? mInstance;

    [Child("TabPanel/Grid")] Grid mTabs;

    readonly FormationItemValue mFormationItemValue = new();
    FormationPromoteType mType;
    HeroValue? mData;
    TypeEventHandler? mHandler;
    ScriptFunction? mLuaHandler;
    bool mIsPartner;

    public static bool IsShowing => mInstance != null;

    static GlobalModel Player => ModelManager.GetModel<GlobalModel>();

    /// <param name="data">The hero.</param>
    /// <param name="parent">A screen, which hangs from the middle of the top edge.</param>
    /// <param name="handler">Hears what happens in the views, and "OnClose" at the end.</param>
    /// <param name="isPartner">Closing leads to the partners of the line-up.</param>
    public static void Show(FormationPromoteType type, object? data, SceneObject? parent, TypeEventHandler? handler, bool isPartner)
    {
        var isNew = mInstance == null;
        if (Open(parent) is not { } popup)
            return;
        if (isNew)
            HeroPromotePopupShow?.Call(popup.Object, data);
        popup.mHandler = handler;
        popup.Fill(type, data, isPartner);
    }

    public static SceneObject? LuaShow(FormationPromoteType type, object? data, SceneObject? parent, ScriptFunction? handler, bool isPartner)
    {
        if (Open(parent) is not { } popup)
            return null;
        popup.mLuaHandler = handler;
        popup.Fill(type, data, isPartner);
        return popup.Object;
    }

    public static void UpdateHero(FormationItemValue? slot)
    {
        if (mInstance.Live() is not { } popup)
            return;
        popup.mData = slot?.hero;
        popup.InvalidNow();
    }

    public static void Hide() => mInstance.Live()?.OnClickClose();

    /// <summary>What each of the hero's lives asks for.</summary>
    public void OnClickPreview() => HeroReliveMaterialPopup.Show(mData?.hero_id ?? 0);

    public void OnClickDetail() => FormationHeroAttributeDetailPopup.Show(mData, null);

    public void OnClickClose()
    {
        if (IsDestroyed)
            return;
        mInstance = null;
        PopupManager.RemovePopup(Object);
        mHandler?.Invoke("OnClose", mData);
        mLuaHandler?.Call("OnClose", mData);
        // Unless the line-up is there already, it opens on the page that the player came from.
        if (!mIsPartner || ModuleManager.Current.Live()?.Name == ModuleName.Formation)
            return;
        FormationModel.openType = partnerPage;
        ModuleManager.GoOn(ModuleName.Formation);
    }

    protected override void OnStart()
    {
        StartTabs();
        base.OnStart();
    }

    protected override void CommitData()
    {
        (mFormationItemValue.hero, mFormationItemValue.hpos) = (mData, mData?.hpos ?? 0);
        FormationOpenType = (int)(pages.ContainsKey(mType) ? mType : FormationPromoteType.Others);
        MarkTabs();
        var page = PageOf(mType);
        foreach (var name in pages.Values)
            if (Object.Find(name) is { } other && other != page)
                other.Active = false;
        if (page is null)
            return;
        page.Active = true;
        if (mType is FormationPromoteType.Friendship or FormationPromoteType.Awake)
            ModelManager.GetModel<DaoHengModel>().HeroTid = mData?.htid ?? 0;
        page.Get<IHostedView>()?.ShowHosted(mFormationItemValue, mType, OnHandler, false);
    }

    static HeroPromotePopup? Open(SceneObject? parent)
    {
        if (mInstance != null)
            return mInstance;
        mInstance = AssetManager.Instace.LoadAtModule("HeroPromotePopup", ModuleName.Hero)?.Make().Get<HeroPromotePopup>();
        PopupManager.AddScreen(mInstance?.Object, parent);
        return mInstance;
    }

    void Fill(FormationPromoteType type, object? data, bool isPartner)
    {
        (mType, mData, mIsPartner) = (type, data as HeroValue, isPartner);
        mToggleSelected = (int)type;
        InvalidNow();
    }

    [Hears]
    static void OnModule(ModuleEntered module)
    {
        if (mInstance.Live() is not { } popup)
            return;
        mInstance = null;
        PopupManager.RemovePopup(popup.Object);
    }
}
