/*
 * Compares a piece with itself one level higher, and sends requests to raise it. The buttons only
 * ask mEquipModel; the result comes back as UP_ITEM_LEVEL to OnOneUpItem, which takes over the new
 * record, plays the hammer and tells the host through Handler. Both buttons are off while the
 * hammer plays.
 */
namespace Sixfold;

/// <summary>The page on which a piece rises by levels, for silver.</summary>
[ForScripts]
[OnTemplate("Equip/EquipStrengthenView")]
public sealed class EquipStrengthenController : GrowthPage<EquipValue>
{
    const int manyLevels = 5;

    [Child("Center/EquipBodyRender")] UIEquipBodyRender mEquip;
    [Child("Center/Name")] Label mName;
    [Child("Center")] HammerShow mHammer;
    [Child("Bottom/NowAttribute/Title")] Label mNowTitle;
    [Child("Bottom/NowAttribute/Level")] Label mNowLevel;
    [Child("Bottom/NowAttribute/Label")] Label mNow;
    [Child("Bottom/NewAttribute/Title")] Label mNewTitle;
    [Child("Bottom/NewAttribute/Level")] Label mNewLevel;
    [Child("Bottom/NewAttribute/Label")] Label mNew;
    [Child("Bottom/Once")] Button mOnce;
    [Child("Bottom/Once/Price")] PriceTag mOncePrice;
    [Child("Bottom/More")] Button mMore;
    [Child("Bottom/More/Price")] PriceTag mMorePrice;

    EquipModel mEquipModel;

    protected override EquipValue? Find(EquipValue thing) => Player.GetEquipByTID(thing.etid);

    protected override void OnStart()
    {
        mEquipModel = ModelManager.GetModel<EquipModel>();
        this.Observe(mEquipModel, EquipEventType.UP_ITEM_LEVEL, OnOneUpItem);
        this.Hear<LevelReached>(_ => InvalidNow());
        base.OnStart();
    }

    protected override void CommitData()
    {
        // With no piece, or an item that has no row, the page keeps what it last drew.
        if (mData is not { } piece || XmlModel.Get<XmlItemArm>(piece.item_id) is not { } row)
            return;
        mEquip.Data = piece;
        mName.WriteName(row.name, row.quality);
        // The level is raised on a copy, since raising it on mData would falsify the present
        // column and the gain reckoned in OnOneUpItem.
        var next = ObjectHelper.Copy(piece);
        next.level++;
        mNowLevel.Text = $"[ffff00]等级: {piece.level}/{EquipHelper.MostLevel}";
        mNewLevel.Text = "[ffff00]下一等级";
        var (titles, now) = EquipGain.Lines(piece, piece);
        mNowTitle.Text = mNewTitle.Text = titles;
        mNow.Text = now;
        // The lines are chosen by the same piece in both calls, so one set of titles fits both
        // columns.
        mNew.Text = EquipGain.Lines(piece, next).Values;
        // At the highest level there is no price, and both tags are given null.
        var price = piece.level < EquipHelper.MostLevel ? EquipHelper.CostOfNextLevel(piece) : null;
        mOncePrice.ShowStep("强化1次", price);
        // Five steps are priced at five times the next level's cost: 100 becomes 500.
        mMorePrice.ShowStep($"强化{manyLevels}次", price * manyLevels);
    }

    public void OnOnce() => Strengthen(1);

    public void OnMore() => Strengthen(manyLevels);

    void Strengthen(int levels)
    {
        if (mData is { } piece)
            mEquipModel.DoUpItemLevel(piece.etid, levels);
    }

    /// <summary>Another piece may be on show by now: then only the host's heads change.</summary>
    void OnOneUpItem(object? data)
    {
        if (data is not ASObject reply)
            return;
        var risen = ObjectHelper.Get<EquipValue>(reply["itemvo"]);
        // With nothing on show mData?.etid is null, which equals no etid, so only the host is
        // told.
        if (risen.etid == mData?.etid)
        {
            // Must be reckoned before Data is replaced, while mData still has the old level: from
            // 10 to 12 gives 2, shown as "x2".
            var gained = risen.level - mData.level;
            if (gained == 0)
            {
                // An answer without a gain is taken as a lack of silver. It ends here, so neither
                // the hammer nor the host hears of it.
                ItemAlert.Show(ItemAlert.SILVER, 0);
                return;
            }

            if (gained > 1)
                LabelPopup.Show($"暴击x{gained}", fontSize: 36);
            LabelAlert.Show("强化成功");
            Data = risen;
            OnShowHammerEffects();
        }

        // Reached for a piece that has risen and for any other piece, so that the host can redraw
        // its heads.
        Handler?.Invoke("UpdateEquipItemCell", risen.etid);
    }

    void OnShowHammerEffects()
    {
        AllowButtons(false);
        mHammer.Play(() => AllowButtons(true));
    }

    /// <summary>Left in the middle of the show, the page is usable when it comes back.</summary>
    protected override void OnHidden()
    {
        // The hammer's callback is what turns the buttons on again, so a stopped show needs it
        // done by hand.
        mHammer.Stop();
        AllowButtons(true);
    }

    void AllowButtons(bool allowed) => mOnce.Enabled = mMore.Enabled = allowed;
}
