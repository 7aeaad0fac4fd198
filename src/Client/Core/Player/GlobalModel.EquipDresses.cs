/*
 * Keeps the player's costumes and answers which one is worn and which are spare. The position
 * decides that: hpos above 0 means worn, 0 means in the bag. Beside the costumes, the user's
 * collection holds the template ids that have been collected, and the load sets both from one
 * reply.
 */
namespace Sixfold;

public sealed partial class GlobalModel
{
    readonly Belongings<EquipDressValue> mEquipDresses = new()
    {
        Key = item => item.etid,
        Empty = item => item.num = 0,
    };

    public List<EquipDressValue> EquipDresses => mEquipDresses.Items;

    public EquipDressValue? GetEquipDressByTID(int etid) => mEquipDresses.Find(etid);

    public EquipDressValue? GetEquipDressByID(int templateId) => EquipDresses.Find(item => item.item_id == templateId);

    public void AddEquipDress(EquipDressValue? item) => mEquipDresses.Add(item);

    public void AddEquipDress(List<EquipDressValue>? items) => mEquipDresses.Add(items);

    public void RemoveEquipDress(int etid) => mEquipDresses.Remove(etid);

    public void RemoveEquipDress(EquipDressValue? item) => mEquipDresses.Remove(item);

    public void RemoveEquipDress(List<EquipDressValue>? items) => mEquipDresses.Remove(items);

    /// <summary>
    /// Adds the template id, not the instance id, so a second copy of a costume changes nothing.
    /// The list is made here when the user has none, which can be so before the costumes are
    /// loaded.
    /// </summary>
    void Collect(EquipDressValue item)
    {
        var collection = mUser.collection ??= [];
        if (!collection.Contains(item.item_id))
            collection.Add(item.item_id);
    }

    public EquipDressValue? UpdateEquipDress(EquipDressValue pushed) => mEquipDresses.Update(pushed.etid, stored =>
    {
        stored.item_id = pushed.item_id;
        stored.major_type = pushed.major_type;
        stored.level = pushed.level;
        stored.hpos = pushed.hpos;
    });

    /// <summary>
    /// Returns the first costume with a position, or null when none is worn; IsCanEquipDress relies
    /// on that null.
    /// </summary>
    public EquipDressValue? GetSetupDress() => EquipDresses.Find(item => item.hpos > 0);

    public List<EquipDressValue> GetBackupDresses() => EquipDresses.FindAll(item => item.hpos == 0);

    /// <summary>
    /// Counts copies that are neither raised nor worn. Of three copies, one at level 2 and one
    /// worn, the answer is 1.
    /// </summary>
    public int GetDressCountCanCollectById(int templateId) => EquipDresses.Count(item => item.item_id == templateId && item is { level: 0, hpos: 0 });

    /// <summary>Whether there are costumes and none is worn.</summary>
    public bool IsCanEquipDress => EquipDresses.Count > 0 && GetSetupDress() is null;
}
