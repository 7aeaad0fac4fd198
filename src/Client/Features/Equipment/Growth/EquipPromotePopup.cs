namespace Sixfold;

/// <summary>Where worn gear grows: the wearer's pieces as heads, a tab for each way, and the page for both.</summary>
[ForScripts]
[OnTemplate("Equip/EquipPromotePopup")]
public sealed partial class EquipPromotePopup : SinglePopup<EquipPromotePopup>
{
    /// <summary>Set by scripts: the popup's object, the piece and the page, after each showing.</summary>
    public static ScriptFunction? EquipPromotePopupShow;

    [Child("HeadPanel/ScrollView/ListContent")] UIListContent mListContent;
    [Children("TabPanel")] FormationToggleTabController[] mToggles = [];

    public ScriptFunction? LuaHandler;

    TypeEventHandler? mHandler;
    EquipPromoteType mOpenType;
    object? mData;

    /// <summary>The tutorial looks for the two buttons of strengthening on the line-up.</summary>
    Alias? mTutorialWay;

    static GlobalModel Player => ModelManager.GetModel<GlobalModel>();

    bool IsTreasure => mOpenType >= EquipPromoteType.TreasureStrengthen;

    /// <param name="data">A piece of equipment or a treasure.</param>
    /// <param name="handler">Hears "OnClickClose" when it closes.</param>
    public static void Show(EquipPromoteType type, object? data, SceneObject? parent, TypeEventHandler? handler, float y)
    {
        if (OpenOne(parent) is not { } popup)
            return;
        (popup.mOpenType, popup.mData, popup.mHandler) = (type, data, handler);
        popup.Object.Position = new Vector2(0, y);
        popup.InvalidNow();
        EquipPromotePopupShow?.Call(popup.Object, data, (int)type);
    }

    /// <summary>Gives the open popup another record of what it shows.</summary>
    public static void Update(object? data)
    {
        if (mInstance.Live() is not { } popup)
            return;
        popup.mData = data;
        popup.InvalidNow();
    }

    public static new void Hide() => mInstance.Live()?.OnClickBack();

    public static void SetLuaHandler(ScriptFunction luaFunc) => mInstance.Live()?.LuaHandler ??= luaFunc;

    public void OnClickBack()
    {
        var (handler, script) = (mHandler, LuaHandler);
        Close();
        handler?.Invoke("OnClickClose", null);
        script?.Call("OnClickClose");
    }

    protected override bool IsModal => false;

    protected override void OnStart()
    {
        // What stands below would shine through.
        FormationOthersViewPopup.SetAlpha(Vector2.Zero);
        mListContent.eventHandler = Handler;
        this.Observe(Player, GlobalEventType.ANSWER_LOST, _ => ShowHeads());
        StartTabs();
        base.OnStart();
        if (ModuleManager.Current.Live() is not { Name: ModuleName.Formation } lineup)
            return;
        mTutorialWay = lineup.Add<Alias>();
        (mTutorialWay.As, mTutorialWay.From, mTutorialWay.To) = ("EquipStrengthenPopup(Clone)", Object, pages[0]);
    }

    protected override void OnDestroyed() => mTutorialWay.Live()?.Destroy();

    protected override void CommitData()
    {
        mToggles[^1].Data = IsTreasure ? "升华" : "锻造";
        ShowHeads();
        ChangeView();
    }

    /// <summary>Hears the heads and the pages.</summary>
    public void Handler(string type, object? data)
    {
        if (type == UIGoodsItemRenderer.ITEM_CLICK)
            Choose(data);
        else if (type == "UpdateEquipItemCell" && data is int etid)
            OnGrown(etid);
    }

    protected override void OnClosed()
    {
        FormationOthersViewPopup.SetAlpha(Vector2.One);
        // The hero is stronger now, whoever has opened the popup.
        FormationOthersViewPopup.FormationHeroEquipController?.UpdateAttribute();
        ModelManager.GetModel<FormationModel>().UpdateLineUpHeroRedDot();
    }

    /// <summary>Nobody has gone back: whoever opened it gives way, too.</summary>
    [Hears]
    static void OnModule(ModuleEntered module) => mInstance.Live()?.Close();
}
