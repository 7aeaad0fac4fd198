/*
 * Keeps one record per hero template, with its level, its experience and the marks is_have and
 * activate. The load fills the list and sorts it, UpdateDaohengHero takes over later values,
 * CollectHero sets activate, and MarkHeroOwned sets is_have when a stored hero turns into another
 * template.
 */
namespace Sixfold;

public sealed partial class GlobalModel
{
    /// <summary>
    /// The key is the template id, so several copies of a hero share one record here.
    /// </summary>
    readonly Belongings<DaoHengHeroValue> mDaohengHeroes = new()
    {
        Key = item => item.hero_id,
    };

    public List<DaoHengHeroValue> DaohengHeroes => mDaohengHeroes.Items;

    public DaoHengHeroValue? GetDaohengHeroByID(int heroId) => mDaohengHeroes.Find(heroId);

    public void AddDaohengHero(DaoHengHeroValue? item) => mDaohengHeroes.Add(item);

    public void AddDaohengHero(List<DaoHengHeroValue>? items) => mDaohengHeroes.Add(items);

    public void RemoveDaohengHero(int heroId) => mDaohengHeroes.Remove(heroId);

    public void RemoveDaohengHero(DaoHengHeroValue? item) => mDaohengHeroes.Remove(item);

    /// <summary>Enters a hero into the collection.</summary>
    [NotForScripts]
    public void CollectHero(int heroId) => mDaohengHeroes.Update(heroId, static stored => stored.activate = 1);

    /// <summary>
    /// Leaves activate as it is stored, because that mark is set by CollectHero. An update of level
    /// or experience therefore cannot take a hero out of the collection.
    /// </summary>
    public DaoHengHeroValue? UpdateDaohengHero(DaoHengHeroValue pushed) => mDaohengHeroes.Update(pushed.hero_id, stored =>
    {
        stored.race = pushed.race;
        stored.quality = pushed.quality;
        stored.daoheng_lv = pushed.daoheng_lv;
        stored.is_have = pushed.is_have;
        stored.now_exp = pushed.now_exp;
        stored.need_exp = pushed.need_exp;
        stored.baoji = pushed.baoji;
    });
}
