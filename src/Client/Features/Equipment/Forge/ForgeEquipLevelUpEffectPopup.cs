/*
 * Plays a chain of animations in which the end of each starts the next. CommitData shows the old
 * piece and the success tips, then ChangeBadge swaps the badge. If the template changed, Turn runs
 * beside it, swaps the card and goes on to ShowReturned, which may list returned materials. Either
 * way the last link calls AllowClosing, and only then does a touch close the popup and call
 * CloseHandler.
 */
namespace Sixfold;

/// <summary>A piece has reached a new step, or turned into another. A touch closes it once the show is over.</summary>
[ForScripts]
[OnTemplate("ForgeEquip/ForgeEquipLevelUpEffectPopup")]
public sealed class ForgeEquipLevelUpEffectPopup : SinglePopup<ForgeEquipLevelUpEffectPopup>
{
    [Child("EquipBodyRender")] UIEquipBodyRender mCard;
    [Child("EquipBodyRender/Body")] Picture mBody;
    [Child("Front/Quality")] Sprite mQuality;
    [Child("Front/QualityBg")] SceneObject mQualityBg;
    [Child("Front/SucceedTips")] SceneObject mSucceedTips;
    [Child("Tips")] SceneObject mTips;
    [Child("ReturnMaterial")] SceneObject mReturnMaterial;
    [Child("ReturnMaterial/ScrollView/ListContent")] UIListContent mReturned;
    [Child("ReturnMaterial/Tips")] Label mReturnedTips;
    [Child("ReturnMaterial/None")] SceneObject mNone;

    EquipValue mOldEquip = new();
    ForgeEquipItemEvolveValue mForged = new();
    /// <summary>
    /// Each path must end in AllowClosing, or touches on the overlay would never close the popup.
    /// </summary>
    bool mCanClose;

    /// <summary>
    /// Compares templates rather than numbers, as the template decides which card is shown.
    /// </summary>
    bool IsTurned => mOldEquip.item_id != mForged.item_id;

    public EventHandler? CloseHandler { private get; set; }

    public static void Show(EquipValue oldEquip, ForgeEquipBaseValue data, EventHandler? closeHandler, SceneObject? parent)
    {
        // If one is open already or none can be opened, nothing is shown and closeHandler is not
        // called.
        if (IsOpen || OpenOne() is not { } popup)
            return;
        (popup.mOldEquip, popup.mForged, popup.CloseHandler) = (oldEquip, data.item_evolve, closeHandler);
        popup.InvalidNow();
    }

    protected override void CommitData()
    {
        // The tips grow during the first 0.3, wait until 0.9 and fade for 0.3, so badge and card
        // start at 1.2.
        const float shown = 0.9f;
        mCard.Data = mOldEquip;
        mTips.Active = mReturnMaterial.Active = false;
        ShowBadge(mOldEquip.evolve_lv);
        Grow.Begin(mSucceedTips, 0.3f, new Vector2(1.4f));
        var fade = Fade.Begin(mSucceedTips, 0.3f, 0);
        fade.Delay = shown;
        fade.Ended.AddOnce(() =>
        {
            ChangeBadge();
            if (IsTurned)
                Turn();
        });
    }

    /// <summary>
    /// Level 0 has no badge, so the sprite is hidden.
    /// </summary>
    void ShowBadge(int level)
    {
        mQuality.Object.Active = level > 0;
        mQuality.Picture = $"evolve_{level}";
    }

    /// <summary>The old badge goes up in the air, the new one comes down.</summary>
    void ChangeBadge()
    {
        // From level 0 there is no old badge to send off, so the new one comes down at once.
        if (mOldEquip.evolve_lv == 0)
        {
            BringBadge();
            return;
        }

        Grow.Begin(mQuality.Object, 1, new Vector2(2));
        Fade.Begin(mQuality.Object, 1, 0).Ended.AddOnce(() =>
        {
            mQualityBg.Active = mForged.evolve_lv != 0;
            BringBadge();
        });
    }

    void BringBadge()
    {
        ShowBadge(mForged.evolve_lv);
        Grow.Begin(mQuality.Object, 1, Vector2.One, new Vector2(2));
        var fade = Fade.Begin(mQuality.Object, 1, 1, 0);
        // For a turned piece the card's longer chain allows closing instead; doing it here would
        // let a touch cut that chain short.
        if (!IsTurned)
            fade.Ended.AddOnce(AllowClosing);
    }

    void Turn()
    {
        Grow.Begin(mBody.Object, 0.8f, new Vector2(2));
        Fade.Begin(mBody.Object, 1, 0).Ended.AddOnce(() =>
        {
            // If the new piece is not stored yet, a plain one of the answer's template at level 1
            // stands in, so the card can still be drawn.
            var piece = ModelManager.GetModel<GlobalModel>().GetEquipByTID(mForged.etid) ?? new EquipValue { item_id = mForged.item_id, num = 1, level = 1 };
            mCard.Data = piece;
            Grow.Begin(mBody.Object, 0.6f, Vector2.One).Ease = Easing.In;
            Fade.Begin(mBody.Object, 1, 1).Ended.AddOnce(ShowReturned);
        });
    }

    /// <summary>A better quality begins anew, and what was done to the old piece comes back.</summary>
    void ShowReturned()
    {
        var before = XmlModel.Get<XmlItemArm>(mOldEquip.item_id)?.quality;
        // Quality 3 to 4 lists the returns, 4 to 4 does not. A missing row gives null, the
        // comparison is then false and the popup may close right away.
        var isBetter = XmlModel.Get<XmlItemArm>(mForged.item_id)?.quality > before;
        if (!isBetter)
        {
            AllowClosing();
            return;
        }

        const float step = 0.3f;
        // Entries with nothing to give are dropped, so an award of zeros alone shows the "none"
        // sign.
        var things = mForged.award.Where(static thing => thing.num > 0).Select(static thing => new ResourceValue { bid = thing.type, id = thing.id, num = thing.num }.ToValueByBID()).ToArray();
        mQualityBg.Active = false;
        mNone.Active = things.Length == 0;
        mReturnedTips.Text = $"铸造后返还{before}星装备强化材料";
        mReturned.ItemRenderer = AssetManager.Instace.LoadAtControls("GoodsItemRenderer");
        mReturned.eventHandler = UIGoodsItemRenderer.ShowTapped;
        // The card moves aside first, and the list appears only once there is room for it.
        Move.Begin(mCard.Object, step, mCard.Object.Position + new Vector2(0, 105)).Ended.AddOnce(() =>
        {
            mReturnMaterial.Active = true;
            mReturned.DataProvider = new ListCollection(things);
            Fade.Begin(mReturnMaterial, step, 1, 0).Ended.AddOnce(AllowClosing);
        });
    }

    void AllowClosing() => mCanClose = mTips.Active = true;

    public void OnOverlay()
    {
        if (mCanClose)
            Close();
    }

    /// <summary>
    /// Runs on closing with null as data, so the caller learns only that the show is over.
    /// </summary>
    protected override void OnClosed() => CloseHandler?.Invoke(null);
}
