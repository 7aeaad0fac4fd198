/*
 * Keeps the player's tactics and the fragments of tactics, each in a list of its own. Tactics are
 * keyed by fid and fragments by etid; updates copy into the stored record and return null when the
 * key is unknown. Fragments also change through the server's item pushes.
 */
namespace Sixfold;

public sealed partial class GlobalModel
{
    readonly Belongings<TacticsValue> mTactics = new()
    {
        Key = item => item.fid,
    };

    public List<TacticsValue> Tactics => mTactics.Items;

    /// <summary>
    /// Unlike the other lookups named ByTID, this one does not search by the list's key: it returns
    /// the first record with that tid, or null.
    /// </summary>
    public TacticsValue? GetTacticsByTID(int tid) => Tactics.Find(item => item.tid == tid);

    public TacticsValue? GetTacticsByID(int fid) => Tactics.Find(item => item.fid == fid);

    /// <summary>
    /// Null when none is on.
    /// </summary>
    public TacticsValue? GetTacticsByActive() => Tactics.Find(item => item.is_on == 1);

    public TacticsValue? UpdateTactics(TacticsValue pushed) => mTactics.Update(pushed.fid, stored =>
    {
        stored.tid = pushed.tid;
        stored.exp = pushed.exp;
        stored.combine = pushed.combine;
        stored.level = pushed.level;
        stored.is_on = pushed.is_on;
    });

    /// <summary>All tactics share one level.</summary>
    public void UpdateAllTactics(TacticsValue pushed)
    {
        // Takes over the fields that belong to this one alone: tid, combine and is_on. The loop
        // then gives its exp and level to the rest, so a push with level 5 leaves all of them at
        // 5, even if its own fid is not stored.
        UpdateTactics(pushed);
        foreach (var stored in Tactics)
        {
            stored.exp = pushed.exp;
            stored.level = pushed.level;
        }
    }

    readonly Belongings<TacticsFragmentValue> mTacticsFragments = new()
    {
        Key = item => item.etid,
        Empty = item => item.num = 0,
    };

    public List<TacticsFragmentValue> TacticsFragmenets => mTacticsFragments.Items;

    public TacticsFragmentValue? GetTacticsFragmentByTID(int etid) => mTacticsFragments.Find(etid);

    /// <summary>
    /// Searches by template, not by key, and returns the first match or null.
    /// </summary>
    public TacticsFragmentValue? GetTacticsFragmentByID(int templateId) => TacticsFragmenets.Find(item => item.item_id == templateId);

    public void AddTacticsFragment(TacticsFragmentValue? item) => mTacticsFragments.Add(item);

    public void RemoveTacticsFragment(int etid) => mTacticsFragments.Remove(etid);

    public void RemoveTacticsFragment(TacticsFragmentValue? item) => mTacticsFragments.Remove(item);

    public TacticsFragmentValue? UpdateTacticsFragment(TacticsFragmentValue pushed) => mTacticsFragments.Update(pushed.etid, stored =>
    {
        stored.item_id = pushed.item_id;
        stored.num = pushed.num;
    });
}
