/*
 * Fills the popup for a piece of a suit and opens forging from it. CommitData gives the piece to
 * the body picture, the attribute block, the forging block and the suit block in turn, then sets
 * the buttons. The suit block has no fixed place: ShowForging moves it down below the forging
 * block, or up into its place when that is hidden.
 */
namespace Sixfold;

/// <summary>About a piece of a suit: what it gives, what forging has made of it, and which others of the suit are worn with it.</summary>
[ForScripts]
[OnTemplate("Controls/EquipSuitPopup")]
public sealed class EquipSuitPopup : EquipInfoPopup<EquipSuitPopup>
{
    public const string Replace = EquipPopup.Replace;
    public const string Setdown = EquipPopup.Setdown;
    public const string Strengthen = EquipPopup.Strengthen;
    public const string Forge = EquipPopup.Forge;
    public const string DropSearch = EquipPopup.DropSearch;
    public const string All = EquipPopup.All;
    public const string None = EquipPopup.None;

    [Child("Border/Bottom")] Grid mButtons;
    [Child("Content/EquipInfo/EquipBodyRender")] UIEquipBodyRender mEquip;
    [Child("Content/EquipInfo/Name")] Label mName;
    [Child("Content/EquipInfo/Description/Label")] Label mDescription;
    [Child("Content/EquipInfo/Forge")] FeatureButton mForge;
    [Child("Content/BaseAttribute")] EquipBaseAttribute mAttribute;
    [Child("Content/ForgeInfo")] SceneObject mForgeInfo;
    [Child("Content/ForgeInfo/Attribute/Value1")] Label mForgeValue1;
    [Child("Content/ForgeInfo/Attribute/Value2")] Label mForgeValue2;
    [Child("Content/ForgeInfo/Attribute/Quality")] Sprite mForgeQuality;
    [Child("Content/SuitInfo")] EquipSuitInfo mSuitInfo;

    /// <summary>Where the suit stands when there is nothing to say about forging.</summary>
    float mSuitPlace;

    protected override Grid Buttons => mButtons;

    protected override void OnStart()
    {
        // Read once from the forging block before anything is moved, since the suit block takes
        // exactly this place when there is no forging.
        mSuitPlace = mForgeInfo.Y;
        base.OnStart();
    }

    protected override void CommitData()
    {
        // A missing piece or table row leaves everything as it was, buttons included.
        if (mData is not { } piece || XmlModel.Get<XmlItemArm>(piece.item_id) is not { } row)
            return;
        mEquip.Data = piece;
        mName.WriteName(row.name, row.quality);
        mDescription.Text = ColorConfig.MiniumString + row.info;
        mAttribute.Type = mType;
        mAttribute.Data = piece;
        ShowForging(piece);
        mSuitInfo.Show(piece, row.suit, IsOwn);
        // A piece with number 0 is only described, not owned, so no better one is looked for and
        // null is passed.
        ShowButtons(piece, piece.etid == 0 ? null : ModelManager.GetModel<GlobalModel>().GetHigherQuality(piece.item_id, row.minor_type));
        // Shown only for a template with an evolve_id, on a worn piece, when the opener's flags
        // name Strengthen.
        mForge.Object.Active = row.evolve_id > 0 && IsWorn(piece) && mFlags.Contains(Strengthen);
    }

    void ShowForging(EquipValue piece)
    {
        var bonuses = EquipHelper.GetEvolveAttributeStrings(piece);
        mForgeInfo.Active = bonuses.Count > 0;
        // Counts from mSuitPlace, not from the present Y, so repeated redraws don't push the block
        // further down. With a place of -100 and a height of 80 it goes to -204.
        mSuitInfo.Object.Y = bonuses.Count > 0 ? mSuitPlace - mForgeInfo.Get<Widget>()!.Size.Y - 24 : mSuitPlace;
        // A missing first or second text empties its label, so nothing remains of the piece shown
        // before.
        mForgeValue1.Text = bonuses.ElementAtOrDefault(0) ?? "";
        mForgeValue2.Text = bonuses.ElementAtOrDefault(1) ?? "";
        mForgeQuality.Picture = $"evolve_{piece.evolve_lv}";
    }

    public void OnClickForge()
    {
        // CanForge decides and is given both texts of refusal; when it says no, the popup stays
        // open.
        if (mData is not { } piece || !EquipGate.CanForge(piece, "该装备无法锻造", "装备强化等级到达5级才能进锻造"))
            return;
        Close();
        EquipPromotePopup.Show(EquipPromoteType.Forge, piece, null, null, 0);
    }

    public void Question() => ThingHelp.Show(MajorType.Equip);
}
