/*
 * Decides when the equipment button is marked. Game entry and changed records reach the checks
 * through the Hears methods; the overloads that take a number look the record up first. Pieces
 * count from purple upward, fragments once there are enough for a whole piece.
 */
namespace Sixfold;

// The button of the equipment.
public static partial class NavigationHelper
{
    public static void CheckEquip(int etid) => Check(Player.GetEquipByTID(etid), CheckEquip);

    public static void CheckEquip(EquipValue equip)
    {
        // Without a table row the quality is null and the comparison false, so such a piece is not
        // marked.
        if (XmlModel.Get<XmlItemArm>(equip.item_id)?.quality >= Quality.Purple)
            MarkNew(ModuleName.Equip, ref equip.isNew);
    }

    public static void CheckEquipFragment(int etid) => Check(Player.GetEquipFragmentByTID(etid), CheckEquipFragment);

    public static void CheckEquipFragment(EquipFragmentValue fragment)
    {
        if (IsComplete(fragment))
            City.UpdateFlag(ModuleName.Equip, true, 0);
    }

    public static void CheckEquipFragment()
    {
        // Only raises the flag; having no complete fragment doesn't lower it.
        if (Player.EquipFragments.Exists(IsComplete))
            City.UpdateFlag(ModuleName.Equip, true, 0);
    }

    public static void RemoveEquipNew() => Player.Equips.ForEach(static equip => equip.isNew = false);

    /// <summary>
    /// The exact number suffices: 20 of 20 is complete, 19 is not.
    /// </summary>
    static bool IsComplete(EquipFragmentValue fragment) => XmlModel.Get<XmlItemFragment>(fragment.item_id) is { } row && fragment.num >= row.need_part;

    [Hears]
    static void MarkEquipment(GameEntered game) => CheckEquipFragment();

    [Hears]
    static void OnEquip(Change<EquipValue> change)
    {
        if (change.IsNew)
            CheckEquip(change.Thing);
    }

    [Hears]
    static void OnEquipFragment(Change<EquipFragmentValue> change) => Check(change.After, CheckEquipFragment);
}
