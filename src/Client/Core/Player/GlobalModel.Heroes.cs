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

    public HeroValue? GetHeroByID(int templateId) => Heroes.Find(item => item.hero_id == templateId);

    public void AddHero(HeroValue? item) => mHeroes.Add(item);

    public void AddHero(List<HeroValue>? items) => mHeroes.Add(items);

    public void RemoveHero(int htid) => mHeroes.Remove(htid);

    public void RemoveHero(HeroValue? item) => mHeroes.Remove(item);

    public void RemoveHero(List<HeroValue>? items) => mHeroes.Remove(items);

    void HeroAdded(HeroValue hero)
    {
        MarkHeroOwned(hero.hero_id);
        NavigationHelper.CheckHero(hero);
    }

    void MarkHeroOwned(int heroId)
    {
        if (GetDaohengHeroByID(heroId) is { is_have: 0 } friendship)
            friendship.is_have = 1;
    }

    /// <summary>Brings the stored hero up to date and returns it; none when there is no such hero.</summary>
    public HeroValue? UpdateHero(HeroValue pushed)
    {
        if (GetHeroByTID(pushed.htid) is not { } stored)
            return null;
        var isLevelChanged = stored.hero_level != pushed.hero_level;
        if (Strength(stored) != Strength(pushed) || (pushed.awaken_equip is { } slots && Slots(stored.awaken_equip) != Slots(slots)))
        {
            if (stored.is_on == 4 || pushed.is_on == 4)
                HeroHelper.InvalidateLineupHeroAttrbuteCache();
            HeroHelper.InvalidateAttributeCache(pushed.htid);
            if (stored.is_on != pushed.is_on)
                HeroHelper.CheckUnionHero(pushed);
        }

        if (pushed.awaken_skill?.Exists(skill => GetAwakenSkill(stored.awaken_skill, skill.id)) == true)
            HeroHelper.InvalidateAttributeCache(pushed.htid);
        if (stored.hero_id != pushed.hero_id)
            MarkHeroOwned(pushed.hero_id);
        CopyHero(stored, pushed);
        if (isLevelChanged)
            NavigationHelper.CheckHeroRelive(stored);
        TellScripts(GlobalEventType.UPDATE_HERO_INFO, stored);
        return stored;
    }

    /// <summary>Everything that attributes are computed from.</summary>
    static (int, int, int, int, int, int, int, int, int, int, int, int, int, int) Strength(HeroValue hero) =>
        (hero.hero_id, hero.hero_level, hero.physical_add, hero.relive_level, hero.hpos, hero.is_on, hero.awaken_lv, hero.evo_lv,
            hero.normalskill_id, hero.rageskill_id, hero.arms, hero.sarm, hero.starlv, hero.sarm_lv);

    static (int, int, int, int) Slots(AwakeEquipVO? slots) =>
        (slots?.awaken_equip1 ?? 0, slots?.awaken_equip2 ?? 0, slots?.awaken_equip3 ?? 0, slots?.awaken_equip4 ?? 0);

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
        if (pushed.awaken_equip is { } slots)
        {
            var own = stored.awaken_equip ??= new AwakeEquipVO();
            own.awaken_equip1 = slots.awaken_equip1;
            own.awaken_equip2 = slots.awaken_equip2;
            own.awaken_equip3 = slots.awaken_equip3;
            own.awaken_equip4 = slots.awaken_equip4;
        }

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

    public static void LuaUpdateHero(byte[] heroBuffer)
    {
        if (Decode<HeroValue>(heroBuffer) is { } hero)
            ModelManager.GetModel<GlobalModel>().UpdateHero(hero);
    }
}
