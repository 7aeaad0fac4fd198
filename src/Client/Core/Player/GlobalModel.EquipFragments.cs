/*
 * Keeps the player's equipment fragments as records with a count, found by instance id (etid) or
 * by template (item_id). The load fills them from the reply to (3, 6), which also sets the user's
 * max_equip_fragment.
 */
namespace Sixfold;

public sealed partial class GlobalModel
{
    readonly Belongings<EquipFragmentValue> mEquipFragments = new()
    {
        Key = item => item.etid,
        Empty = item => item.num = 0,
    };

    public List<EquipFragmentValue> EquipFragments => mEquipFragments.Items;

    public EquipFragmentValue? GetEquipFragmentByTID(int etid) => mEquipFragments.Find(etid);

    /// <summary>
    /// Meant for callers that know just the template; the first record of it is returned, or null.
    /// </summary>
    public EquipFragmentValue? GetEquipFragmentByID(int templateId) => EquipFragments.Find(item => item.item_id == templateId);

    public void AddEquipFragment(EquipFragmentValue? item) => mEquipFragments.Add(item);

    public void AddEquipFragment(List<EquipFragmentValue>? items) => mEquipFragments.Add(items);

    public void RemoveEquipFragment(int etid) => mEquipFragments.Remove(etid);

    public void RemoveEquipFragment(EquipFragmentValue? item) => mEquipFragments.Remove(item);

    public void RemoveEquipFragment(List<EquipFragmentValue>? items) => mEquipFragments.Remove(items);

    /// <summary>
    /// Takes over template and count. The etid is not copied, because it is what the stored record
    /// was found by.
    /// </summary>
    public EquipFragmentValue? UpdateEquipFragment(EquipFragmentValue pushed) => mEquipFragments.Update(pushed.etid, stored =>
    {
        stored.item_id = pushed.item_id;
        stored.num = pushed.num;
    });
}
