/*
 * Runs the forging page, from choosing a piece to the end of the level-up show. The host or the
 * list popup sets Data, which makes the model ask the server; the answer comes back as an event
 * and Show draws it. OnForge sends a blow, and OnForged either redraws at once or plays the popup
 * first and redraws when that closes. The model keeps the selection and IsCanLoop, while the page
 * keeps what it last drew, against which each answer is checked.
 */
namespace Sixfold;

/// <summary>The page on which a piece is forged, and what it becomes.</summary>
[ForScripts]
[OnTemplate("Equip/ForgeEquipView")]
public sealed partial class ForgeEquipController : Controller, IGrowthPage
{
    [Child("Top/OldEquip/Equip")] Picture mOldPicture;
    [Child("Top/OldEquip/Quality")] Sprite mOldQuality;
    [Child("Top/OldEquip/Add")] Button mAdd;
    [Child("Top/NewEquip/Equip")] Picture mNewPicture;
    [Child("Top/NewEquip/Quality")] Sprite mNewQuality;
    [Child("Bottom/Tips/Tips1")] Label mTips1;
    [Child("Bottom/Tips/Tips2")] Label mTips2;
    [Child("Bottom/Tips/Tips2/Tips4")] Label mTips4;
    [Child("Bottom/Tips/Tips3")] Label mTips3;
    [Child("Bottom/Progress/Label")] Label mLblProgress;
    [Child("Bottom/Progress/ProgressBar")] Bar mProgressBar;
    [Child("Bottom/CheckBox")] Toggle mWithGold;
    [Child("Bottom/CheckBox/Gold")] Label mGold;
    [Child("Bottom/Cost/Material/ScrollView/ListContent")] UIListContent mMaterials;
    [Child("Bottom/Cost/Attribute/ScrollView/ListContent")] UIListContent mAttributes;
    [Child("Bottom/Cost/Attribute/Up")] SceneObject mUp;
    [Child("Bottom/Cost/Attribute/Down")] SceneObject mDown;
    [Child("Bottom/Cost/Attribute/LevelUp")] Label mLevelUp;
    [Child("Bottom/Cost/CostSliver")] PriceTag mCostSilver;
    [Child("Bottom/Cost/Title/Tips")] Label mExplanation;
    [Child("Bottom/Forge")] Button mForge;

    /// <summary>
    /// Null until OnStart, though the host may set Data earlier.
    /// </summary>
    IForgeEquipModel mModel;
    /// <summary>
    /// The piece as last drawn; null before the first answer or when the piece is not stored.
    /// </summary>
    EquipValue? mOldEquipValue;
    /// <summary>
    /// The expected result of the next step, null at the end of the line. AskAnew also uses its
    /// template to recognise a piece that has turned.
    /// </summary>
    EquipValue? mNewEquipValue;
    ForgeEquipItemEvolveValue? mBaseValue;
    ForgeLine? mLine;
    /// <summary>
    /// Set by ShowCosts and read by OnForge, so the price checked is the one on display.
    /// </summary>
    long mNeedSilver;

    /// <summary>The piece to forge: the host hands it over at each showing.</summary>
    public object? Data
    {
        set
        {
            if (value is not EquipValue piece)
                return;
            // Fetched anew because mModel may still be null. The selection then waits in the model
            // until OnStart asks for it; on a started page the request goes out at once.
            var model = ModelManager.GetModel<ForgeEquipModel>();
            (model.SelectedEquip, model.IsSelectedEquip) = (piece, true);
            mModel?.DoInitialize(piece.etid);
        }
    }

    public TypeEventHandler? Handler { get; set; }

    protected override void OnStart()
    {
        mModel = ModelManager.GetModel<ForgeEquipModel>();
        // The observers are attached before the first request below, so its answer finds them in
        // place.
        this.Observe(mModel, ForgeEquipEventType.INIT_SUCCEED, data => Show(((ForgeEquipBaseValue)data!).item_evolve));
        this.Observe(mModel, ForgeEquipEventType.FORGE_EQUIP_SUCCEED, data => OnForged((ForgeEquipBaseValue)data!));
        this.Observe(ModelManager.GetModel<GlobalModel>(), GlobalEventType.ANSWER_LOST, _ => AskAnew());
        this.Observe(ModelManager.GetModel<GlobalModel>(), GlobalEventType.UPDATE_USER_AFTER, _ => ShowCosts());
        this.Observe(ModelManager.GetModel<GlobalModel>(), GlobalEventType.UPDATE_DIRECT, _ => ShowCosts());
        mMaterials.eventHandler = UIGoodsItemRenderer.ShowTapped;
        mWithGold.Changed.Add(ShowCosts);
        Clear();
        mModel.DoGetDiamondBattleInfoRequest();
        if (mModel.IsSelectedEquip)
            Ask();
    }

    protected override void OnDestroyed()
    {
        // The flag lives in the model, so it is cleared here lest the next page open with this
        // piece. The model is null if the page goes before OnStart.
        if (mModel is not null)
            mModel.IsSelectedEquip = false;
    }

    /// <summary>
    /// The piece on display goes before the selection, which serves only until one has been drawn.
    /// </summary>
    void Ask() => mModel.DoInitialize(mOldEquipValue?.etid ?? mModel.SelectedEquip.etid);

    /// <summary>The piece may have turned into another one without a word, the newest of its kind in the same place.</summary>
    void AskAnew()
    {
        // A blow may have counted though its answer was lost. If the former number is gone, the
        // successor has the previewed template and the same hpos; of numbers 81 and 93, 93 is
        // taken. Without a preview nothing matches and the page simply asks again.
        var pieces = ModelManager.GetModel<GlobalModel>().Equips;
        if (mOldEquipValue is { } former && !pieces.Exists(piece => piece.etid == former.etid)
            && pieces.Where(piece => piece.item_id == mNewEquipValue?.item_id && piece.hpos == former.hpos).MaxBy(static piece => piece.etid) is { } successor)
        {
            Handler?.Invoke("UpdateEquipItemCell", successor.etid);
            // Setting Data sends the request too, so Ask is not needed in this branch.
            Data = successor;
        }
        else
        {
            Ask();
        }
    }

    public void OnChoose() => ForgeEquipListPopup.Show(mModel.EquipsListCollection, chosen => Data = chosen, Object);

    /// <summary>What the piece becomes.</summary>
    public void OnPreview()
    {
        if (mNewEquipValue is not null)
            EquipPopup.Show(mNewEquipValue, EquipPopup.None, null, EquipPopup.Type.Owner);
    }

    /// <summary>
    /// Checks run from piece to step to silver, and the first that fails gives its message without
    /// sending anything.
    /// </summary>
    public void OnForge()
    {
        if (mOldEquipValue is null)
            LabelAlert.Show("请先选定一件装备");
        else if (mLine?.Need(mOldEquipValue.evolve_lv) is null)
            LabelAlert.Show("锻造已达到上限");
        else if (GlobalModel.GetUser().silver < mNeedSilver)
            ItemAlert.Show(ItemAlert.SILVER, 0);
        else
            mModel.DoForgeEquip(mOldEquipValue.etid, mWithGold.IsOn ? 1 : 0);
    }

    public void OnRedDiamond()
    {
        // False until the answer to the request from OnStart arrives, so an early tap gets the
        // notice.
        if (mModel.RedDiamondOpen)
            DiamondBattleShopController.ShowOver();
        else
            LabelAlert.Show("元宝商城暂未开放");
    }

    void OnForged(ForgeEquipBaseValue data)
    {
        var forged = data.item_evolve;
        // A new number is accepted only with a new template, as when the piece turned. With former
        // 70 of template 5, an answer for 71 of template 5 is dropped, one for 71 of template 6 is
        // taken.
        if (mOldEquipValue is not { } former || mBaseValue is null || (forged.etid != former.etid && forged.item_id == former.item_id))
            return;
        // Same number and same level mean that only the forging value moved, so no show is needed.
        if (forged.etid == former.etid && forged.evolve_lv == former.evolve_lv)
        {
            LabelAlert.Show("锻造成功！增加1点锻造值");
            Show(forged);
            return;
        }

        // The piece is stored already. Until the show is over, what lies behind it gives nothing away.
        ForgeEquipLevelUpEffectPopup.Show(former, data, _ => OnLevelUpSeen(forged), null);
    }

    void OnLevelUpSeen(ForgeEquipItemEvolveValue forged)
    {
        // Set before the check for a destroyed page, because the flag belongs to the model. A step
        // that ended at value 0 had switched it off.
        mModel.IsCanLoop = true;
        if (IsDestroyed)
            return;
        Show(forged);
        mModel.NotifyAnObserver(ForgeEquipEventType.FORGE_EQUIP_SUCCEED_TOUPDATE, null);
        Handler?.Invoke("UpdateEquipItemCell", forged.etid);
    }
}
