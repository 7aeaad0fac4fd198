/*
 * Keeps the player's awakening items as records found by instance id (etid), while item_id names
 * the template they are made from. AwakeEquipsCallback fills them on load, and the methods here
 * add, remove and update single records afterwards.
 */
namespace Sixfold;

public sealed partial class GlobalModel
{
    readonly Belongings<AwakeBagValue> mAwakeEquips = new()
    {
        Key = item => item.etid,
        Empty = item => item.num = 0,
    };

    public List<AwakeBagValue> AwakeEquips => mAwakeEquips.Items;

    public AwakeBagValue? GetAwakeEquipByTID(int etid) => mAwakeEquips.Find(etid);

    /// <summary>
    /// Searches by template and returns the first match, or null when there is none.
    /// </summary>
    public AwakeBagValue? GetAwakeEquipByID(int templateId) => AwakeEquips.Find(item => item.item_id == templateId);

    public void AddAwakeEquip(AwakeBagValue? item) => mAwakeEquips.Add(item);

    public void AddAwakeEquip(List<AwakeBagValue>? items) => mAwakeEquips.Add(items);

    public void RemoveAwakeEquip(int etid) => mAwakeEquips.Remove(etid);

    public void RemoveAwakeEquip(AwakeBagValue? item) => mAwakeEquips.Remove(item);

    public void RemoveAwakeEquip(List<AwakeBagValue>? items) => mAwakeEquips.Remove(items);

    /// <summary>
    /// Finds the record by etid and writes into the stored object, so whoever holds that object
    /// sees the new values.
    /// </summary>
    public AwakeBagValue? UpdateAwakeEquip(AwakeBagValue pushed) => mAwakeEquips.Update(pushed.etid, stored =>
    {
        stored.item_id = pushed.item_id;
        stored.num = pushed.num;
    });
}
