/*
 * Lists what can strengthen a target as tickable entries and hands the ticked things to the
 * caller's handler on confirmation. Each Show opens the popup and calls Fill, which stores the
 * request and asks for a redraw; CommitData then builds the list from Candidates. Changed ticks
 * arrive in OnList, which keeps mSelectItems in step with the rows and renews the texts.
 * mSelectItems is the result, and a stack of food can stand in it several times, once for each
 * unit taken.
 */
namespace Sixfold;

/// <summary>Lets the player tick what something is to be strengthened with: treasures, heroes or crystals. The way back changes nothing.</summary>
[ForScripts]
[OnTemplate("Controls/StrengthenMaterialPopup")]
public sealed partial class StrengthenMaterialPopup : SinglePopup<StrengthenMaterialPopup>
{
    public enum EType
    {
        Treasure,
        Hero,
        TreasureStone,
    }

    /// <summary>
    /// Used twice: as the limit of crystals that can be ticked, and as the argument by which
    /// Candidates fetches them. Another limit would therefore also change which crystals are
    /// listed.
    /// </summary>
    const int mostStones = 5;
    const int mostOthers = 10;

    [Child("Top/Title")] Label mTitle;
    [Child("Content/ListContent")] UIListContent mListContent;
    [Child("Bottom/Select")] Label mSelect;
    [Child("Bottom/ExpTitle")] Label mExpTitle;
    [Child("Bottom/Exp")] SceneObject mExpObject;
    [Child("Bottom/Exp/Label")] Label mExp;
    [Child("JumpTipsView")] SceneObject mJumpTipsView;
    [Child("JumpTipsView/Label1")] Label mJumpTips;
    [Child("JumpTipsView/Sprite1")] Button mJump;

    ListCollection mDataProvider = new();
    List<object> mSelectItems = [];
    bool mIsRadio;
    bool mIsNoExp;
    bool mIsShowExp;

    public EventHandler? Handler { get; set; }

    /// <summary>What is to be strengthened.</summary>
    public object? Data { get; set; }

    public EType Type { get; set; }

    /// <summary>What is ticked. Setting it takes a copy.</summary>
    public System.Collections.IList SelectItems
    {
        get => mSelectItems;
        // Null becomes an empty list. Because of the copy, later ticks don't reach into the
        // caller's list.
        set => mSelectItems = [.. value?.Cast<object>() ?? []];
    }

    /// <summary>
    /// A single choice goes before the type: 1 for radio, else 5 crystals or 10 treasures or
    /// heroes.
    /// </summary>
    int Most => mIsRadio ? 1 : Type == EType.TreasureStone ? mostStones : mostOthers;

    /// <param name="selects">What is ticked at first.</param>
    /// <param name="handler">Hears everything that is ticked in the end.</param>
    /// <param name="isRadio">Only one can be ticked.</param>
    /// <param name="isNoExp">Lists treasures that count as themselves, not as food.</param>
    /// <param name="isShowExp">Shows what they give as food.</param>
    public static void Show(TreasureValue target, System.Collections.IList selects, EventHandler? handler, bool isRadio, bool isNoExp, bool isShowExp)
    {
        if (OpenOne() is not { } popup)
            return;
        (popup.mIsRadio, popup.mIsNoExp, popup.mIsShowExp) = (isRadio, isNoExp, isShowExp);
        // The three flags are set before this call, since the redraw it ends with reads them.
        popup.Fill(EType.Treasure, target, selects, handler);
    }

    public static void Show(HeroValue target, System.Collections.IList selects, EventHandler? handler) => OpenOne()?.Fill(EType.Hero, target, selects, handler);

    /// <param name="target">None for an empty place.</param>
    public static void Show(TreasureStoneValue? target, System.Collections.IList selects, EventHandler? handler, bool isRadio)
    {
        if (OpenOne() is not { } popup)
            return;
        popup.mIsRadio = isRadio;
        popup.Fill(EType.TreasureStone, target, selects, handler);
    }

    void Fill(EType type, object? target, System.Collections.IList selects, EventHandler? handler)
    {
        (Type, Data, SelectItems, Handler) = (type, target, selects, handler);
        InvalidNow();
    }

    protected override void OnStart()
    {
        mListContent.eventHandler = OnList;
        base.OnStart();
    }

    protected override void OnClosed()
    {
        (Handler, Data) = (null, null);
        mSelectItems.Clear();
    }

    protected override void CommitData()
    {
        var (title, cell) = Type switch
        {
            EType.Treasure => ("选择宝物", AssetManager.Instace.LoadAtControls("TreasureMaterialItemRenderer")),
            EType.Hero => ("选择武将", AssetManager.Instace.LoadAtControls("HeroMaterialItemRenderer")),
            _ => ("选择结晶", AssetManager.Instace.LoadAtModule("TreasureStoneMaterialItemRenderer", ModuleName.TreasureStone)),
        };
        mTitle.Text = title;
        // ToArray runs the lazy query once, so the list and UntickOthers work on the same entries.
        // ShowJump has to come later, as it looks at the count of this new collection.
        mDataProvider = new ListCollection(Candidates().ToArray());
        mListContent.ItemRenderer = cell;
        mListContent.DataProvider = mDataProvider;
        ShowJump();
        UpdateText();
        mExpTitle.Object.Active = mExpObject.Active = mIsShowExp;
    }

    IEnumerable<ITickable> Candidates()
    {
        var player = ModelManager.GetModel<GlobalModel>();
        switch (Type)
        {
            case EType.Treasure when Data is TreasureValue target:
                var kind = XmlModel.Get<XmlItemTreasure>(target.item_id)?.minor_type ?? 0;
                return (mIsNoExp ? player.GetNoExpMaterialTreasures(kind, target.etid) : player.GetAllMaterialTreasures(kind, target.etid))
                    .Order(TreasureValueComparer.Instance)
                    .Select(treasure => new TreasureCheckValue { treasure = treasure, isSelected = mSelectItems.Contains(treasure), isRadio = mIsRadio, isShowExp = mIsShowExp });
            case EType.Hero when Data is HeroValue target:
                // Whom the player has locked is not to be lost by a slip.
                return player.GetAllMaterialHeros(target.htid).Where(static hero => hero.isLock == 0).Order(HeroValueComparer.Instance)
                    .Select(hero => new HeroCheckValue { hero = hero, isSelected = mSelectItems.Contains(hero) });
            // Needs no target, unlike the two cases above, because an empty place is opened with
            // null.
            case EType.TreasureStone:
                return player.GetTreasureBackupByQuality(mostStones)
                    .Select(stone => new TreasureStoneCheckValue { stone = stone, isSelected = mSelectItems.Contains(stone), isRadio = mIsRadio });
            default:
                // A treasure or hero request without a fitting target ends here; the empty list
                // makes ShowJump display its hint.
                return [];
        }
    }

    void UpdateText()
    {
        mSelect.Text = $"{mSelectItems.Count}/{Most}";
        // Sums over entries, not over distinct things: a stack taken three times counts three
        // times. Crystals add 0.
        mExp.Text = $"{mSelectItems.Sum(static item => item switch
        {
            TreasureValue treasure => TreasureHelper.CalculateExperience(treasure),
            HeroValue hero => HeroHelper.CalculateExperience(hero),
            _ => 0L,
        })}";
    }

    void OnList(string type, object? data)
    {
        if (type != "Change" || data is not ITickable entry)
            return;
        // Unticking takes out all entries of the thing, since TakeMore may have added several. A
        // thing that is already in the list is not added again.
        if (!entry.IsSelected)
            mSelectItems.RemoveAll(thing => thing == entry.Thing);
        else if (!mSelectItems.Contains(entry.Thing))
            Tick(entry);
        UpdateText();
    }

    void Tick(ITickable entry)
    {
        // The old choice goes before the limit is checked, so the count is 0 against a limit of 1
        // and a new single choice is accepted.
        if (mIsRadio && mSelectItems.Count > 0)
            UntickOthers();
        if (mSelectItems.Count < Most)
        {
            mSelectItems.Add(entry.Thing);
            TakeMore(entry.Thing);
            return;
        }

        // The entry arrives already ticked, so the tick is taken back and the row redrawn to agree
        // with mSelectItems.
        entry.IsSelected = false;
        mDataProvider.UpdateItem(entry);
        LabelAlert.Show("选择数量已达上限");
    }

    /// <summary>Of a stack of food as many as there is room for, and as the treasure can use.</summary>
    void TakeMore(object thing)
    {
        // Heroes, crystals, single choices and treasures that count as themselves stay at the one
        // entry Tick has added.
        if (thing is not TreasureValue food || Data is not TreasureValue target || mIsRadio || mIsNoExp)
            return;
        // Starts at 1 because Tick has already added the first. With 7 of 10 ticked and a stack of
        // 6, Tick makes it 8 and the loop adds two more, if CanUse agrees; 3 of the 6 are then
        // taken.
        for (var taken = 1; taken < food.num && mSelectItems.Count < Most && TreasureStrengthenPopup.CanUse(target, mSelectItems.OfType<TreasureValue>(), food); taken++)
            mSelectItems.Add(food);
    }

    /// <summary>Where one is enough, the next choice takes the place of the last.</summary>
    void UntickOthers()
    {
        // The new choice is not in mSelectItems yet, so its own tick stays. The list is emptied
        // only after the loop, because the filter reads it at each step.
        foreach (var other in mDataProvider.OfType<ITickable>().Where(other => mSelectItems.Contains(other.Thing)))
        {
            other.IsSelected = false;
            mDataProvider.UpdateItem(other);
        }

        mSelectItems.Clear();
    }

    public void OnConfirm()
    {
        // Handler and list are taken out before closing, since OnClosed drops the one and empties
        // the other. The fresh list put in its place leaves the chosen things whole for the
        // handler.
        var (handler, chosen) = (Handler, mSelectItems);
        mSelectItems = [];
        Close();
        handler?.Invoke(chosen);
    }

    [Hears]
    static void OnModule(ModuleEntered module) => Hide();
}
