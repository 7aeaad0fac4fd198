/*
 * Keeps the player's hero fragments as records with a count, filled by the reply to (2, 2). Here
 * the template is in the field id, not item_id, while etid is the instance id as for other items.
 */
namespace Sixfold;

public sealed partial class GlobalModel
{
    readonly Belongings<HeroDebrisValue> mHeroDebris = new()
    {
        Key = item => item.etid,
        Empty = item => item.num = 0,
    };

    public List<HeroDebrisValue> HeroDebris => mHeroDebris.Items;

    public HeroDebrisValue? GetHeroDebrisByTID(int etid) => mHeroDebris.Find(etid);

    /// <summary>
    /// Compares id, the template, and must not be mixed up with GetHeroDebrisByTID, which takes the
    /// etid.
    /// </summary>
    public HeroDebrisValue? GetHeroDebrisByID(int templateId) => HeroDebris.Find(item => item.id == templateId);

    public void AddHeroDebris(HeroDebrisValue? item) => mHeroDebris.Add(item);

    public void AddHeroDebris(List<HeroDebrisValue>? items) => mHeroDebris.Add(items);

    public void RemoveHeroDebris(int etid) => mHeroDebris.Remove(etid);

    public void RemoveHeroDebris(HeroDebrisValue? item) => mHeroDebris.Remove(item);

    public void RemoveHeroDebris(List<HeroDebrisValue>? items) => mHeroDebris.Remove(items);

    public HeroDebrisValue? UpdateHeroDebris(HeroDebrisValue pushed) => mHeroDebris.Update(pushed.etid, stored =>
    {
        stored.id = pushed.id;
        stored.num = pushed.num;
    });

    /// <summary>
    /// Gives 0 when no record exists, so callers can compare with a price without a null check.
    /// </summary>
    public long GetHeroDebrisNumByID(int templateId) => GetHeroDebrisByID(templateId)?.num ?? 0;
}
