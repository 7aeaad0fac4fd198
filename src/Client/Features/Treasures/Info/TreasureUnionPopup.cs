/*
 * Fills the popup for one treasure and leads on to its crystals and its sublimation. CommitData
 * looks up the table row for mData, hands each part its content, and leaves it to ShowCrystals and
 * ShowWays to decide what is visible; mSections.Begin runs last, once both are settled. The click
 * methods work on the same mData, and close the popup only after their gate has let the player
 * through.
 */
namespace Sixfold;

/// <summary>About a mount or a book: what it gives, the crystals in it, and who has a bond with it.</summary>
[ForScripts]
[OnTemplate("Controls/TreasureUnionPopup")]
public sealed class TreasureUnionPopup : TreasureInfoPopup<TreasureUnionPopup>
{
    [Child("Border/Bottom")] Grid mButtonGrid;
    [Child("Content/TreasureBodyRender")] UITreasureBodyRender mBodyRender;
    [Child("Content/AttributeInfo")] TreasureAttribute mAttribute;
    [Child("Content/BaseAttribute")] TreasureBaseAttribute mBaseAttribute;
    [Child("Content/TreasureStone")] FeatureButton mStoneButton;
    [Child("Content/TreasureStone/RedDot")] SceneObject mRedDot;
    [Child("Content/TreasureUpgrade")] FeatureButton mBtnTreasureUpgrade;
    [Child("Content/LayoutBox")] Settling mSections;
    [Child("Content/LayoutBox/StoneInfo")] SceneObject mStoneInfo;
    [Children("Content/LayoutBox/StoneInfo/Form")] Label[] mStoneAttributes = [];
    [Child("Content/LayoutBox/UnionInfo")] TreasureUnion mUnion;

    protected override Grid Buttons => mButtonGrid;

    protected override void CommitData()
    {
        // Without data or a table row nothing is touched, and the controls keep what they held.
        if (mData is not { } treasure || XmlModel.Get<XmlItemTreasure>(treasure.item_id) is not { } row)
            return;
        mBodyRender.Data = treasure;
        mAttribute.SetName(row.name, row.quality);
        mAttribute.SetAddition(treasure.refine);
        mAttribute.SetDescription(row.info);
        mBaseAttribute.Data = treasure;
        mUnion.SetUnions(row.union_id);
        ShowCrystals(treasure.listStone ?? []);
        ShowWays(treasure, row);
        mSections.Begin();
    }

    /// <summary>Each in the line of its socket.</summary>
    void ShowCrystals(List<TreasureStoneValue> crystals)
    {
        mStoneInfo.Active = crystals.Count > 0;
        for (var i = 0; i < mStoneAttributes.Length; i++)
        {
            // Sockets count from 1 and the array from 0, so a crystal with position 3 fills
            // mStoneAttributes[2]. An empty socket gets an empty text, which hides its line.
            var text = crystals.Find(crystal => crystal.position == i + 1) is { } set ? CrystalText.Line(set) : "";
            mStoneAttributes[i].Text = text;
            mStoneAttributes[i].Object.Active = text.Length > 0;
        }
    }

    void ShowWays(TreasureValue treasure, XmlItemTreasure row)
    {
        var flags = FlagsOf(treasure);
        var player = ModelManager.GetModel<GlobalModel>();
        // With etid 0, as for a treasure built from a template alone, no better one is looked for.
        ShowButtons(flags, treasure.etid == 0 ? null : player.GetTreasureHigherQuality(treasure.item_id, row.minor_type));
        var grows = flags.Contains(PopupBtnType.Strengthen);
        // Without Strengthen among the flags both ways on stay hidden; with it, crystals also need
        // purple quality, and sublimation a distillation_cost.
        mStoneButton.Object.Active = grows && row.quality >= Quality.Purple;
        mBtnTreasureUpgrade.Object.Active = grows && row.distillation_cost > 0;
        mRedDot.Active = TreasureStoneHelper.IsWaiting(treasure);
    }

    /// <summary>From the line-up the way back leads to the same hero.</summary>
    public void OnClickTreasureStone()
    {
        if (mData is not { } treasure || !ModuleGate.IsOpen(ModuleName.TreasureStone))
            return;
        // The choice goes into the model before the module opens, because Open is given only a
        // name.
        var crystals = ModelManager.GetModel<TreasureStoneModel>();
        (crystals.SelectedTreasure, crystals.IsSelectedTreasure) = (treasure, true);
        if (treasure.hpos > 0 && ModuleManager.Current.Live()?.Name == ModuleName.Formation)
            crystals.SelectHeroHPos = treasure.hpos;
        Close();
        ModuleGate.Open(ModuleName.TreasureStone);
    }

    public void OnClickTreasureUpgrade()
    {
        // A refusal leaves the popup open.
        if (mData is not { } treasure || !GrowthGate.MayShow(EquipPromoteType.TreasureUpgrade, treasure, "宝物需要强化等级5级或以上才能升华"))
            return;
        Close();
        EquipPromotePopup.Show(EquipPromoteType.TreasureUpgrade, treasure, null, null, 0);
    }
}
