/*
 * Lists pieces and fragments and shows the collection, each behind a tab. A list tab asks the
 * model for a copied page; the model answers with an event that carries an ItemModelValue, and the
 * observer here keeps it in mPage and shows it. Bought room and lost answers arrive through
 * observers too. OnStart registers these before it makes the tabs, so that a page a tab asks for
 * finds its listener.
 */
namespace Sixfold;

/// <summary>The equipment bag: pieces, fragments, and the collection.</summary>
[ForScripts]
[OnTemplate("Equip/EquipModule")]
public sealed partial class EquipController : BagScreen
{
    const int rowHeight = 162;

    [Child("Menu")] SceneObject mMenu;
    [Child("SellItemWin")] SellItemWin mSellItemWin;
    [Child("EquipCollectfPanel")] public EquipBuffController EquipBuff;

    readonly EquipModel mModel = ModelManager.GetModel<EquipModel>();
    Toggle mTabEquip;
    Toggle mTabEquipChip;
    Toggle mTabFashion;
    ItemModelValue mPage = new();

    static GlobalModel Player => ModelManager.GetModel<GlobalModel>();

    protected override SceneObject Collection => EquipBuff.Object;

    /// <summary>
    /// Only the tab of pieces can offer more room, and only below the ceiling: with max_equip 100
    /// and max_equip_expand 120 CanGrow is true, at 120 it is false.
    /// </summary>
    protected override (bool IsSold, bool CanGrow, bool IsLimited) Bag =>
        mListTab == mTabEquip ? (true, Player.User.max_equip < Player.User.max_equip_expand, true) : (true, false, false);

    protected override (int Carried, int Most) Room => (Player.Equips.Count, Player.User.max_equip);

    protected override void OnStart()
    {
        mListContent.eventHandler = OnCell;
        mSellItemWin.CloseHandler = _ => OnSellingEnded();
        this.Observe(mModel, EquipEventType.SET_ARM, OnPieces);
        this.Observe(mModel, EquipEventType.GET_FRAGMENT_LIST, OnFragments);
        this.Observe(mModel, EquipEventType.GET_DRESS_LIST, OnDresses);
        this.Observe(mModel, EquipEventType.BUY_BAG_SUCC, _ => UpdateCapacity());
        this.Observe(Player, GlobalEventType.ANSWER_LOST, _ => OnAnswerLost());
        this.Hear<Change<EquipValue>>(OnPiece);
        MakeTabs();
        if (mModel.ShowType == 1)
        {
            // Cleared before the refining opens, so that the next opening of the bag does not lead
            // there again.
            mModel.ShowType = 0;
            OnShowSuccinct(mModel.EquipData);
        }

        base.OnStart();
    }

    protected override void OnDestroyed()
    {
        // The bottom bar may be gone by now; then the assignment is skipped. The flags and the
        // marks of new pieces are dropped only here, so they last as long as the bag is open.
        ModuleManager.CityBottom.Live()?.Active = true;
        NavigationHelper.RemoveFlag(ModuleName.Equip);
        NavigationHelper.RemoveNew(ModuleName.Equip);
        NavigationHelper.RemoveEquipNew();
    }

    void MakeTabs()
    {
        mTabEquip = MakeTab("装备", mModel.DoCopyEquipValue);
        mTabEquipChip = MakeTab("装备碎片", mModel.DoCopyEquipFragmentValue);
        mTabFashion = MakeTab("装备图鉴", OnTabFashion);
        mTabFashion.Object.Active = Config.IsShowVip;
        TabPlace.Open(Object, mTabEquip, mTabEquipChip, mTabFashion);
        Mark(mTabFashion, NavigationHelper.CanCollectEquips());
        if (NavigationHelper.HasFlag(ModuleName.Equip))
            CheckFragmentFlag();
    }

    void OnTabFashion()
    {
        if (ShowCollection(mTabFashion, "EquipCollect"))
            EquipBuff.InvalidNow();
    }

    void OnPieces(object? data)
    {
        mPage = (ItemModelValue)data!;
        ShowList(mTabEquip, LoadRow("EquipItemRenderer"), rowHeight, mPage.item, "当前未有装备");
    }

    void OnFragments(object? data)
    {
        mPage = (ItemModelValue)data!;
        ShowList(mTabEquipChip, LoadRow("EquipFragmentItemRenderer"), rowHeight, mPage.item, "当前未有装备碎片");
    }

    /// <summary>Only scripts ask for them.</summary>
    void OnDresses(object? data)
    {
        mPage = (ItemModelValue)data!;
        Fill(mPage.item, "");
    }

    static Template? LoadRow(string name) => AssetManager.Instace.LoadAtModule(name, ModuleName.Equip);

    /// <summary>What was being sold or combined may be gone now, or not.</summary>
    void Refresh()
    {
        // The page is asked for again rather than patched, and the answer comes back through
        // OnPieces or OnFragments. On the collection tab neither branch applies and nothing is
        // reloaded.
        if (mTabEquip.IsOn)
            mModel.DoCopyEquipValue();
        else if (mTabEquipChip.IsOn)
            mModel.DoCopyEquipFragmentValue();
    }

    void OnAnswerLost()
    {
        Refresh();
        // What was sold without a word is offered no more.
        if (mSellItemWin.Object.Active)
            OnClickSell();
    }

    void CheckFragmentFlag()
    {
        // One complete stack is enough: 30 fragments of a needed 30 set the mark, 29 do not.
        // Without a table row need_part is null, the comparison is false and the stack is passed
        // over.
        if (Player.EquipFragments.Exists(static stack => stack.num >= XmlModel.Get<XmlItemFragment>(stack.item_id)?.need_part))
            Mark(mTabEquipChip, true);
    }
}
