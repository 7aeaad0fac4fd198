/*
 * Handles touches on the chosen hero's equipment, treasures and orbs. A touch first notes the
 * kind, the line-up slot and the place in mSelectedType, selectedHPos and mSelectedMinorType; then
 * a popup opens for a worn thing, or the backup list for an empty cell. The popups answer later
 * through callbacks that read the noted slot and place again, so these must be set before one
 * opens. Growing happens in a further popup, after which OnGrown redraws the gear and brings the
 * tabs back.
 */
using System.Globalization;

namespace Sixfold;

// Touches on what the chosen hero wears.
public sealed partial class FormationController
{
    /// <summary>
    /// Splits the cells by number: "Equip4" gives 4, which is below 5 and means equipment, while
    /// "Equip5" and "Equip6" are treasures.
    /// </summary>
    const int firstTreasure = 5;

    void OnClickCell(SceneObject? cell)
    {
        if (cell is null || !HasHero())
            return;
        // The cells are called "Equip1" to "Equip6".
        if (!int.TryParse(cell.Name.Replace("Equip", ""), CultureInfo.InvariantCulture, out mSelectedMinorType))
            return;
        Choose(mSelectedMinorType < firstTreasure ? FormationBackupType.Equip : FormationBackupType.Treasure, mFormationModel.selectHero!.hpos);
        // What the cell holds decides, not its number: a cell without equipment or treasure, or
        // without a renderer, falls through to the list.
        switch (cell.Get<UIItemRenderer>()?.Data)
        {
            case EquipValue equip:
                EquipPopup.Show(equip, EquipPopup.All, OnOperateLineupEquip, EquipPopup.Type.Owner);
                break;
            case TreasureValue treasure:
                TreasurePopup.Show(treasure, TreasurePopup.ALL, OnOperateLineupTreasure);
                break;
            default:
                OnShowBackup();
                break;
        }
    }

    bool HasHero()
    {
        if (mFormationModel.selectHero?.hero is not null)
            return true;
        LabelAlert.Show("请先上阵武将");
        return false;
    }

    void OnOperateLineupEquip(string type, object? data)
    {
        // The popup can answer after this screen has gone, and then nothing here may be touched
        // any more.
        if (IsDestroyed || data is not EquipValue equip)
            return;
        switch (type)
        {
            case GlobalEventType.EQUIP_REPLACE:
                // ShowMasters later reads this to know whether to count equipment or treasures.
                mFormationModel.intensifyType = equipment;
                OnShowBackup();
                break;
            case GlobalEventType.EQUIP_SETDOWN:
                mFormationModel.DoSetdownItem(selectedHPos, equip.etid, mSelectedMinorType);
                break;
            // When MayShow refuses, no case matches, so intensifyType and the tabs stay as they
            // are.
            case GlobalEventType.EQUIP_STRENGTHEN when GrowthGate.MayShow(EquipPromoteType.Strengthen, equip):
                mFormationModel.intensifyType = equipment;
                Grow(EquipPromoteType.Strengthen, equip);
                break;
            case GlobalEventType.EQUIP_FORGE when EquipGate.CanRefine(equip, "装备强化等级到达5级才能进行精炼"):
                Grow(EquipPromoteType.Succinct, equip);
                break;
        }
    }

    void OnOperateLineupTreasure(string type, object? data)
    {
        if (IsDestroyed || data is not TreasureValue treasure)
            return;
        switch (type)
        {
            case GlobalEventType.TREASURE_REPLACE:
                mFormationModel.intensifyType = treasures;
                OnShowBackup();
                break;
            case GlobalEventType.TREASURE_SETDOWN:
                mFormationModel.intensifyType = treasures;
                mFormationModel.DoSetdownItem(selectedHPos, treasure.etid, mSelectedMinorType);
                break;
            case GlobalEventType.TREASURE_STRENGTHEN when GrowthGate.MayShow(EquipPromoteType.TreasureStrengthen, treasure):
                mFormationModel.intensifyType = treasures;
                Grow(EquipPromoteType.TreasureStrengthen, treasure);
                break;
            case GlobalEventType.TREASURE_REFINE when GrowthGate.MayRefineInLineup(treasure):
                Grow(EquipPromoteType.TreasureRefine, treasure);
                break;
        }
    }

    /// <summary>Opens the popup in which things grow. Meanwhile the tabs give way.</summary>
    void Grow(EquipPromoteType type, object thing)
    {
        // The tabs are hidden until OnGrown runs; without that callback they would stay hidden.
        lineupController.hideToggle(false);
        EquipPromotePopup.Show(type, thing, null, OnGrown, 0);
    }

    void OnGrown(string type, object? data)
    {
        // It may have closed because another screen has opened.
        if (IsDestroyed)
            return;
        RefreshGear();
        lineupController.hideToggle(true);
    }

    static void RefreshGear()
    {
        // Gear may be null, and then each of these calls is skipped.
        Gear?.UpdateEquipCellRender();
        Gear?.UpdateTreasureCellRender();
        Gear?.UpdateGenuineCellRender();
        Gear?.UpdateAttribute();
    }

    void OnClickHeroGenuine(SceneObject? cell)
    {
        // HasHero is asked first because it tells the player what is missing; a locked place or a
        // cell without data ends here silently.
        if (!HasHero() || cell?.Get<UIItemRenderer>()?.Data is not FormationGenuineItemValue { isLock: false } place)
            return;
        Choose(FormationBackupType.Genuine, mFormationModel.selectHero!.hpos);
        // Two meanings of hpos meet here: the one of selectHero is the line-up slot, this one is
        // the orb's place from 1 to 8.
        mSelectedMinorType = place.hpos;
        if (place.genuine is { } orb)
            GenuineAlert.Show(orb, (type, _) => OnChange(type, orb), "升级", "更换", true, "卸下");
        else
            OnShowBackup();
    }

    void OnChange(string type, GenuineValue orb)
    {
        if (IsDestroyed)
            return;
        // The answers belong to the labels given to GenuineAlert: "yes" strengthens the orb, "no"
        // opens the list for another one and is no cancel, "more1" takes the orb off.
        switch (type)
        {
            case "yes":
                StrengthenOrb(orb, 1);
                break;
            case "no":
                OnShowBackup();
                break;
            case "more1":
                mFormationModel.DoSetdownGenuine(selectedHPos, orb.etid, mSelectedMinorType);
                break;
        }
    }

    /// <summary>On a screen of its own; afterwards the same hero's orbs are there again.</summary>
    /// <param name="page">1 feeds the orb, 2 advances it.</param>
    static void StrengthenOrb(GenuineValue orb, int page)
    {
        // Copied now, because selectedHPos is shared and may point to another slot by the time the
        // callback runs.
        var slot = selectedHPos;
        GenuineStrengController.Show(orb, _ =>
        {
            var model = ModelManager.GetModel<FormationModel>();
            // Slot and view have to be in the model before GoOn opens the line-up, or it could not
            // return to the same hero's orbs.
            model.FormationOpenHPos = slot;
            model.FormationOpenType = (int)FormationPromoteType.Genuine;
            ModuleManager.GoOn(ModuleName.Formation);
        }, page);
    }
}
