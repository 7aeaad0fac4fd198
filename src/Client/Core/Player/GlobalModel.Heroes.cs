/*
 * Keeps the player's heroes, each found by its instance id (htid), while hero_id names the
 * template. Pushed changes arrive through UpdateHero, from scripts by way of LuaUpdateHero, and
 * are copied into the stored record, which stays the same object. When a hero becomes another
 * template, the Daoheng record of that template is marked as owned too.
 */
namespace Sixfold;

public sealed partial class GlobalModel
{
    readonly Belongings<HeroValue> mHeroes = new()
    {
        Key = item => item.htid,
        Empty = item => item.num = 0,
    };

    public List<HeroValue> Heroes => mHeroes.Items;

    public HeroValue? GetHeroByTID(int htid) => mHeroes.Find(htid);

    /// <summary>
    /// The player may have several copies of a template; this returns the first, whatever its level
    /// or place.
    /// </summary>
    public HeroValue? GetHeroByID(int templateId) => Heroes.Find(item => item.hero_id == templateId);

    public void AddHero(HeroValue? item) => mHeroes.Add(item);

    public void AddHero(List<HeroValue>? items) => mHeroes.Add(items);

    public void RemoveHero(int htid) => mHeroes.Remove(htid);

    public void RemoveHero(HeroValue? item) => mHeroes.Remove(item);

    public void RemoveHero(List<HeroValue>? items) => mHeroes.Remove(items);

    /// <summary>
    /// Does nothing when there is no record for the template or it is marked already. The mark is
    /// set on the stored record directly, not through UpdateDaohengHero.
    /// </summary>
    void MarkHeroOwned(int heroId)
    {
        if (GetDaohengHeroByID(heroId) is { is_have: 0 } affection)
            affection.is_have = 1;
    }

    /// <summary>Brings the stored hero up to date and returns it; none when there is no such hero.</summary>
    public HeroValue? UpdateHero(HeroValue pushed) => TellScripts(GlobalEventType.UPDATE_HERO_INFO, mHeroes.Update(pushed.htid, stored =>
    {
        // Has to come before CopyHero, which makes both ids equal. If the stored hero is 101 and
        // 205 is pushed, the record of 205 gets the mark.
        if (stored.hero_id != pushed.hero_id)
            MarkHeroOwned(pushed.hero_id);
        CopyHero(stored, pushed);
    }));

    /// <summary>
    /// Leaves out htid, the key, and isLock, which LockHeroes reads from this device and a pushed
    /// hero must not overwrite. When awaken_equip is null in the pushed hero, the stored slots
    /// stay.
    /// </summary>
    static void CopyHero(HeroValue stored, HeroValue pushed)
    {
        stored.hero_id = pushed.hero_id;
        stored.hero_name = pushed.hero_name;
        stored.hero_level = pushed.hero_level;
        stored.qua = pushed.qua;
        stored.physical_add = pushed.physical_add;
        stored.strength_add = pushed.strength_add;
        stored.magic_add = pushed.magic_add;
        stored.relive_level = pushed.relive_level;
        stored.is_on = pushed.is_on;
        stored.nature_add = pushed.nature_add;
        stored.form_id = pushed.form_id;
        stored.hpos = pushed.hpos;
        stored.exp = pushed.exp;
        stored.awaken_lv = pushed.awaken_lv;
        // Another record: who compares the hero with what it was needs the old one.
        if (pushed.awaken_equip is { } slots)
            stored.awaken_equip = ObjectHelper.Copy(slots);
        stored.awaken_skill = pushed.awaken_skill;
        stored.daoheng_lv = pushed.daoheng_lv;
        stored.now_exp = pushed.now_exp;
        stored.race_type = pushed.race_type;
        stored.race_level = pushed.race_level;
        stored.evo_lv = pushed.evo_lv;
        stored.normalskill_id = pushed.normalskill_id;
        stored.rageskill_id = pushed.rageskill_id;
        stored.arms = pushed.arms;
        stored.sarm = pushed.sarm;
        stored.starlv = pushed.starlv;
        stored.sarm_lv = pushed.sarm_lv;
    }

    /// <summary>
    /// Static, so that a script can call it without holding the model. Bytes that decode to null
    /// change nothing, and the caller gets no result either way.
    /// </summary>
    public static void LuaUpdateHero(byte[] heroBuffer)
    {
        if (Decode<HeroValue>(heroBuffer) is { } hero)
            ModelManager.GetModel<GlobalModel>().UpdateHero(hero);
    }
}
