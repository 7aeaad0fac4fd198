/*
 * Shows a treasure as a row to choose from, in the cell that the bag uses. Data of another type
 * counts as level 0 without bonds.
 */
namespace Sixfold;

[ForScripts]
[OnTemplate("Formation/FormationBackupTreasureItemRenderer")]
public sealed class UIFormationBackupTreasureRenderer : UIFormationBackupRenderer
{
    /// <summary>
    /// Hidden parts are paths inside the cell; the base class skips one that it can't find.
    /// </summary>
    protected override (string Module, string Template, string[] Hidden) Inner =>
        (ModuleName.Bag, "BagTreasureRenderer", ["Attribute/Refine", "Growth"]);

    protected override int Unions => mData is TreasureValue treasure ? HeroHelper.GetTreasureActiveUnionNum(treasure) : 0;

    protected override int Level => (mData as TreasureValue)?.level ?? 0;

    public void OnClickSetup() => Choose(FormationEventType.SETUP_TREASURE);

    protected override void OnClickHead() => Raise("ClickTreasure", mData);
}
