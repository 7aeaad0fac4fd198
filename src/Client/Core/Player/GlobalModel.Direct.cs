/*
 * Keeps the player's Direct items as records with a count, found by instance id (etid) or by
 * template (item_id). The load fills them from the reply to (3, 12), which also sets the user's
 * max_direct.
 */
namespace Sixfold;

public sealed partial class GlobalModel
{
    readonly Belongings<DirectValue> mDirect = new()
    {
        Key = item => item.etid,
        Empty = item => item.num = 0,
    };

    public List<DirectValue> Direct => mDirect.Items;

    public DirectValue? GetDirectByTID(int etid) => mDirect.Find(etid);

    public DirectValue? GetDirectByID(int templateId) => Direct.Find(item => item.item_id == templateId);

    /// <summary>
    /// Gives the count of the first record of the template, and 0 when there is none. It does not
    /// add records up: with two records of 3 and 5 the answer is the one that stands first.
    /// </summary>
    [NotForScripts]
    public long GetDirectCountByID(int templateId) => GetDirectByID(templateId)?.num ?? 0;

    public void AddDirect(DirectValue? item) => mDirect.Add(item);

    public void AddDirect(List<DirectValue>? items) => mDirect.Add(items);

    public void RemoveDirect(int etid) => mDirect.Remove(etid);

    public void RemoveDirect(DirectValue? item) => mDirect.Remove(item);

    public void RemoveDirect(List<DirectValue>? items) => mDirect.Remove(items);

    public DirectValue? UpdateDirect(DirectValue pushed) => mDirect.Update(pushed.etid, stored =>
    {
        stored.item_id = pushed.item_id;
        stored.num = pushed.num;
    });
}
