/*
 * Washes one piece and lets the player keep or drop what came out. The toggles choose the kind of
 * washing, and Wash sends it with the number of times to EquipModel. The answer arrives in OnWash,
 * which swaps the wash buttons for those to keep, drop or go again. Keeping goes through the model
 * once more and ends in OnReplaceWash, which takes over the new record; dropping only changes what
 * is shown.
 */
namespace Sixfold;

/// <summary>Washes a piece: its attributes change a little, and the player decides whether to keep that.</summary>
[ForScripts]
[OnTemplate("Equip/EquipSuccinctWin")]
public sealed class EquipSuccinctWin : Controller
{
    const string panel = "TopPanel/WhitePanel/";

    [Child("TopPanel/EquipBodyRender")] UIEquipBodyRender mItemCard;
    [Child(panel + "ItemName")] Label mItemName;
    [Child(panel + "LvNum")] Label mLvNum;
    [Child(panel + "LifeBonuses")] UIBonusesItemRenderer mLifeBonuses;
    [Child(panel + "AtkBonuses")] UIBonusesItemRenderer mAtkBonuses;
    [Child(panel + "HurtBonuses")] UIBonusesItemRenderer mHurtBonuses;
    [Child(panel + "InjuryFreeBonuses")] UIBonusesItemRenderer mInjuryFreeBonuses;
    [Child("BottomPanel/GeneralPanel/Toggle")] Toggle mGeneraCheck;
    [Child("BottomPanel/SilverPanel/Toggle")] Toggle mSilverCheck;
    [Child("BottomPanel/GoldPanel/Toggle")] Toggle mGoldCheck;
    [Child("SuccinctIcon/SurplusNum")] Label mSurplusNum;
    [Child("SuccinctGroup")] SceneObject mSuccinctGroup;
    [Child("ReplaceGroup")] SceneObject mReplaceGroup;
    [Child("SuccinctGroup/SuccinctOneBtn")] Button mOne;
    [Child("SuccinctGroup/SuccinctFiveBtn")] Button mFive;
    [Child("SuccinctGroup/SuccinctTenBtn")] Button mTen;
    [Child("ReplaceGroup/SuccinctNBtn")] Button mAgain;
    [Child("ReplaceGroup/ReplaceBtn")] Button mKeep;
    [Child("ReplaceGroup/CancelBtn")] Button mDrop;
    [Child("SuccinctEffects")] UIAnimation mSuccinctEffect;

    readonly EquipModel mModel = ModelManager.GetModel<EquipModel>();
    EquipValue? mData;
    /// <summary>
    /// Follows the toggles: 1 general, 2 silver, 3 gold. Kinds 2 and 3 cost silver or gold besides
    /// the stones.
    /// </summary>
    int mType = 2;
    /// <summary>
    /// Times of the last washing, which OnAgain repeats.
    /// </summary>
    int mProc = 1;

    /// <summary>A better result, which goes with the window.</summary>
    bool mIsWaiting;

    public object? Data
    {
        set
        {
            mData = value as EquipValue;
            CommitData();
        }
    }

    public EventHandler? CloseHandler { private get; set; }

    public EquipValue? Val => mData;

    /// <param name="closeHandler">Gets the piece as it is then.</param>
    public static void Open(EquipValue piece, EventHandler? closeHandler)
    {
        var window = AssetManager.Instace.LoadAtModule("EquipSuccinctWin", ModuleName.Equip)!.Make().Get<EquipSuccinctWin>()!;
        (window.Data, window.CloseHandler) = (piece, closeHandler);
        PopupManager.AddPopup(window.Object);
    }

    protected override void OnCreated()
    {
        this.Observe(mModel, EquipEventType.WASH, OnWash);
        this.Observe(mModel, EquipEventType.REPLACE_WASH, OnReplaceWash);
        var player = ModelManager.GetModel<GlobalModel>();
        this.Observe(player, GlobalEventType.ANSWER_LOST, _ =>
        {
            // Takes the player's present record, or stays with the one on show when the player has
            // none. Setting Data goes back to the wash buttons, so a stored result has to be shown
            // again after it.
            Data = player.GetEquipByTID(mData?.etid ?? 0) ?? mData;
            // A result that is paid for still waits.
            if (mData?.wash_data is not null)
                OnWash(mData);
        });
        // Silver, gold and stones decide which buttons are dim, so a change in them redraws the
        // buttons.
        this.Observe(player, GlobalEventType.UPDATE_USER_AFTER, _ => ShowRiches());
        this.Observe(player, GlobalEventType.UPDATE_DIRECT, _ => ShowRiches());
        mSuccinctEffect.Object.Active = false;
        mSuccinctEffect.onFinished = () => mSuccinctEffect.Object.Active = false;
        mGeneraCheck.Changed.Add(OnToggleChange);
        mSilverCheck.Changed.Add(OnToggleChange);
        mGoldCheck.Changed.Add(OnToggleChange);
        CommitData();
    }

    void CommitData()
    {
        // Comes before the check, so that the wash buttons are set up even while there is no
        // piece.
        ShowResult(false);
        if (mData is not { } piece || XmlModel.Get<XmlItemArm>(piece.item_id) is not { } row)
            return;
        mItemCard.Data = piece;
        mItemName.WriteName(row.name, row.quality);
        mLvNum.Text = $"{piece.level}";
        changeBonuses(piece.property_add, false);
        ShowRiches();
    }

    void OnToggleChange()
    {
        // Gold goes before silver and silver before general. With no toggle on, the former kind
        // stays.
        mType = mGoldCheck.IsOn ? 3 : mSilverCheck.IsOn ? 2 : mGeneraCheck.IsOn ? 1 : mType;
        ShowRiches();
    }

    public void OnOne() => Wash(1);

    public void OnFive() => Wash(5);

    public void OnTen() => Wash(10);

    public void OnAgain() => Wash(mProc);

    void Wash(int times)
    {
        // Stored before the request, because the answer writes it on the button to go again and
        // ShowRiches reckons that button's cost with it.
        mProc = times;
        if (mData is not null)
            mModel.DoWash(mData.etid, mType, times);
    }

    public void OnKeep()
    {
        if (mData is not null)
            mModel.DoReplaceWash(mData.etid);
    }

    public void OnDrop()
    {
        // Nothing is sent and the record is left as it is; only the question on closing and the
        // buttons go back.
        ShowResult(false);
        changeBonuses(mData?.property_add, false);
    }

    public void OnClose()
    {
        if (mIsWaiting)
            Alert.Ask("洗出的属性更好，还没有保留，\n确定放弃吗？", () => OnCloseProcess(Alert.YES), "提示");
        else
            OnCloseProcess(Alert.YES);
    }

    public void OnCloseProcess(uint detail)
    {
        if (detail != Alert.YES)
            return;
        // The handler gets the washed attributes only if OnReplaceWash has already put the kept
        // record into mData.
        CloseHandler?.Invoke(mData);
        PopupManager.RemovePopup(Object);
    }

    public int ComputingSuccinctCeiling(string? ceiling, int level) => EquipWash.Ceiling(ceiling, level);

    void OnWash(object? data)
    {
        // An answer about another piece is passed over, since the window shows just one.
        if (data is not EquipValue washed || washed.etid != mData?.etid)
            return;
        mSuccinctEffect.ShowAnew();
        AudioManager.GetInstance().PlaySound("xilian");
        // Must come before mIsWaiting is set below, because ShowResult clears it.
        ShowResult(true);
        changeBonuses(washed.wash_data, true);
        mAgain.Text = $"洗练X{mProc}";
        // Judged by the plain sum of all six: 12 more life and 5 less attack make 7 and count as
        // better. At 0 or below, dropping becomes the main button and closing doesn't ask.
        mIsWaiting = EquipWash.Sum(washed.wash_data) > 0;
        mKeep.ShowAsMain(mIsWaiting);
        mDrop.ShowAsMain(!mIsWaiting);
        ShowRiches();
    }

    void OnReplaceWash(object? data)
    {
        if (data is not EquipValue kept || kept.etid != mData?.etid)
            return;
        // Replaced first, because the calls below read the piece from mData.
        mData = kept;
        changeBonuses(kept.property_add, false);
        ShowResult(false);
        ShowRiches();
    }

    void ShowResult(bool isShown)
    {
        mIsWaiting = false;
        mSuccinctGroup.Active = !isShown;
        mReplaceGroup.Active = isShown;
    }

    void ShowRiches()
    {
        var stones = RefineStones.Owned(EquipWash.Stone);
        // Full when no attribute is below its ceiling at the piece's level. Without a piece or its
        // row it counts as not full.
        var isFull = mData is { } piece && XmlModel.Get<XmlItemArm>(piece.item_id) is { } row && !EquipWash.HasRoom(row, piece);
        mSurplusNum.Text = $"x{stones}";
        // Each button is measured by its own number of times: ten washings take 10 stones, and
        // with them 50000 silver for kind 2 or 50 gold for kind 3.
        foreach (var (button, times) in (ReadOnlySpan<(Button, int)>)[(mOne, 1), (mFive, 5), (mTen, 10), (mAgain, mProc)])
            button.IsDim = isFull || stones < times || (mType == 2 && !CostText.CanPay(ResourceValue.Silver(EquipWash.Silver * times)))
                || (mType == 3 && !CostText.CanPay(ResourceValue.Gold(EquipWash.Gold * times)));
    }

    /// <summary>The first four attributes that the piece has, or that washing has brought.</summary>
    public void changeBonuses(AttributeAddValue? add, bool isReplace)
    {
        if (mData is not { } piece || XmlModel.Get<XmlItemArm>(piece.item_id) is not { } row)
            return;
        var has = EquipHelper.CalculateEquipAttribute(piece);
        var (kept, rolled) = (piece.property_add ?? new AttributeAddValue(), add ?? new AttributeAddValue());
        // The order decides what is seen, as there are fewer cells than lines. The last two have
        // no base value, so they appear only once washing has touched them.
        WashBonusesValue?[] lines =
        [
            Line("生命:", row.base_hp, has.hp, kept.hp_area, rolled.hp_area, row.forge_hp_limit),
            Line("攻击:", row.base_attack, has.damage, kept.attack_area, rolled.attack_area, row.forge_atk_limit),
            Line("法防:", row.base_magic_defend, has.magDefend, kept.mag_def, rolled.mag_def, row.forge_magic_defend_limit),
            Line("物防:", row.base_physical_defend, has.phyDefend, kept.phy_def, rolled.phy_def, row.forge_physical_defend_limit),
            Line("最终伤害:", 0, 0, kept.attack_add, rolled.attack_add, row.forge_atklast_limit),
            Line("最终免伤:", 0, 0, kept.def_reduce, rolled.def_reduce, row.forge_deflast_limit),
        ];
        // Dropping the empty lines moves later ones up: a piece without magic defence shows
        // physical defence in the third cell.
        var shown = lines.OfType<WashBonusesValue>().ToArray();
        UIBonusesItemRenderer[] cells = [mLifeBonuses, mAtkBonuses, mHurtBonuses, mInjuryFreeBonuses];
        // Cells left over get an empty value, or they would still show an earlier line. Lines
        // beyond the fourth are not shown.
        for (var i = 0; i < cells.Length; i++)
            cells[i].Data = i < shown.Length ? shown[i] : new WashBonusesValue();

        // The template's base value decides whether the attribute is the piece's own, while the
        // number shown is the one for its level, cut to a whole: 120.9 becomes 120.
        WashBonusesValue? Line(string name, int own, float value, int washed, int change, string? limit) =>
            own <= 0 && washed == 0 && change == 0 ? null : new WashBonusesValue
            {
                name = name,
                num = (int)value,
                add = washed,
                washAdd = change,
                max = EquipWash.Ceiling(limit, piece.level),
                isBase = own > 0,
                isReplace = isReplace,
            };
    }
}
