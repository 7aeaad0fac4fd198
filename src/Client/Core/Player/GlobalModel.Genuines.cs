/*
 * Keeps the player's orbs and sorts them by position: hpos is 0 for an orb in the bag and above 0
 * for one in a slot. The load fills the list, UpdateGenuine writes later values into the stored
 * records, and the queries return new lists of those same records.
 */
namespace Sixfold;

public sealed partial class GlobalModel
{
    readonly Belongings<GenuineValue> mGenuines = new()
    {
        Key = item => item.etid,
        Empty = item => item.num = 0,
    };

    public List<GenuineValue> Genuines => mGenuines.Items;

    public GenuineValue? GetGenuineByTID(int etid) => mGenuines.Find(etid);

    public GenuineValue? GetGenuineByID(int templateId) => Genuines.Find(item => item.item_id == templateId);

    public void AddGenuine(GenuineValue? item) => mGenuines.Add(item);

    public void AddGenuine(List<GenuineValue>? items) => mGenuines.Add(items);

    public void RemoveGenuine(int etid) => mGenuines.Remove(etid);

    public void RemoveGenuine(GenuineValue? item) => mGenuines.Remove(item);

    public void RemoveGenuine(List<GenuineValue>? items) => mGenuines.Remove(items);

    public GenuineValue? UpdateGenuine(GenuineValue pushed) => mGenuines.Update(pushed.etid, stored =>
    {
        stored.hero_id = pushed.hero_id;
        stored.hpos = pushed.hpos;
        stored.item_id = pushed.item_id;
        stored.level = pushed.level;
        stored.major_type = pushed.major_type;
        stored.num = pushed.num;
        stored.position = pushed.position;
        stored.exp = pushed.exp;
    });

    public List<GenuineValue> GetBackupGenuines() => Genuines.FindAll(item => item.hpos == 0);

    /// <summary>
    /// Several orbs can share a position, so this returns a list. For 0 or less it is empty, as 0
    /// would otherwise bring the whole bag.
    /// </summary>
    public List<GenuineValue> GetGenuinesByHPos(int hpos) => hpos <= 0 ? [] : Genuines.FindAll(item => item.hpos == hpos);

    /// <summary>Orbs that can be upgraded and are not on this slot, with their selection cleared.</summary>
    public List<GenuineValue> GetBackupGenuinesExceptExp(int hpos)
    {
        // Orbs in other slots are included, not just those in the bag. An orb whose template is
        // unknown drops out, since null is not 1.
        var found = Genuines.FindAll(item => item.hpos != hpos && XmlModel.Get<XmlZhenqi>(item.item_id)?.upgrade_able == 1);
        // The records are the stored ones, so this clears the selection for everyone who shows
        // them, while orbs that were filtered out keep theirs.
        found.ForEach(item => item.check = false);
        return found;
    }
}
