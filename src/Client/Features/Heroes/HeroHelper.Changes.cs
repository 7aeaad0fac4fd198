/*
 * Drops cached attribute sums when something they were computed from changes. Handlers marked
 * Hears compare the values before and after and mostly ignore changes to fields that don't matter.
 * Things worn by one hero go through OnWorn, which finds the wearers by slot; things that count
 * for several heroes drop the lineup's sums instead.
 */
namespace Sixfold;

/// <summary>What ends the life of a kept sum.</summary>
public static partial class HeroHelper
{
    [Hears]
    static void OnLeft(GameLeft left) => InvalidateCache();

    /// <summary>Attributes are computed from all that the player owns.</summary>
    [Hears]
    static void OnListed(Listed listed) => InvalidateCache();

    [Hears]
    static void OnHero(Change<HeroValue> change)
    {
        // Only a hero present on both sides gets past this, and only if a field in Strength or the
        // list of skill ids differs; more experience at the same level, for example, drops
        // nothing.
        if (change is not { Before: { } before, After: { } hero } || (Strength(before) == Strength(hero) && Skills(before).SequenceEqual(Skills(hero))))
            return;
        // Both sides are checked, so that entering state 4 and leaving it each drop the lineup's
        // sums.
        if (before.is_on == 4 || hero.is_on == 4)
            InvalidateLineupHeroAttrbuteCache();
        InvalidateAttributeCache(hero.htid);
        if (before.is_on != hero.is_on)
            CheckUnionHero(hero);
    }

    /// <summary>
    /// A field that feeds the sums has to be listed here, or a change to it alone leaves an
    /// outdated sum in the cache.
    /// </summary>
    static (int, int, int, int, int, int, int, int, int, int, int, int, int, int, int, int, int, (int, int, int, int)) Strength(HeroValue hero) =>
        (hero.hero_id, hero.hero_level, hero.physical_add, hero.relive_level, hero.hpos, hero.is_on, hero.awaken_lv, hero.evo_lv, hero.normalskill_id,
            hero.rageskill_id, hero.arms, hero.sarm, hero.starlv, hero.sarm_lv, hero.race_type, hero.race_level, hero.daoheng_lv, Slots(hero.awaken_equip));

    /// <summary>
    /// Flattened to numbers so that slots compare by content; a missing object equals four empty
    /// slots.
    /// </summary>
    static (int, int, int, int) Slots(AwakeEquipVO? slots) =>
        (slots?.awaken_equip1 ?? 0, slots?.awaken_equip2 ?? 0, slots?.awaken_equip3 ?? 0, slots?.awaken_equip4 ?? 0);

    /// <summary>
    /// Kept out of the tuple because a sequence there would compare by reference. The order of the
    /// ids counts.
    /// </summary>
    static IEnumerable<int> Skills(HeroValue hero) => hero.awaken_skill?.Select(static skill => skill.id) ?? [];

    [Hears]
    static void OnEquip(Change<EquipValue> change) =>
        OnWorn(change, static piece => piece.hpos, static piece => (piece.item_id, piece.level, piece.evolve_lv, piece.refine, Rolled(piece.property_add)));

    static (int, int, int, int, int, int) Rolled(AttributeAddValue? added) =>
        added is null ? default : (added.hp_area, added.attack_area, added.phy_def, added.mag_def, added.attack_add, added.def_reduce);

    [Hears]
    static void OnTreasure(Change<TreasureValue> change) =>
        OnWorn(change, static treasure => treasure.hpos, static treasure => (treasure.item_id, treasure.level, treasure.refine, treasure.evolve_lv, treasure.evolve_exp));

    [Hears]
    static void OnOrb(Change<GenuineValue> change) => OnWorn(change, static orb => orb.hpos, static orb => (orb.item_id, orb.level));

    /// <summary>A crystal is worn by whoever wears its treasure.</summary>
    [Hears]
    static void OnCrystal(Change<TreasureStoneValue> change) =>
        OnWorn(change, static crystal => Store.GetTreasureByTID(crystal.hpos)?.hpos ?? 0, static crystal => (crystal.hpos, crystal.position));

    /// <summary>Each new costume counts for everybody, a worn one for its wearer, too.</summary>
    [Hears]
    static void OnDress(Change<EquipDressValue> change)
    {
        if (change.IsNew)
            InvalidateLineupHeroAttrbuteCache();
        else
            OnWorn(change, static dress => dress.hpos, static dress => dress.level);
    }

    [Hears]
    static void OnStone(Change<StoneValue> change)
    {
        // A missing side compares as false, so a stone matters only if it has a suit before or
        // after the change.
        if (change.Before?.suit > 0 || change.After?.suit > 0)
            InvalidateLineupHeroAttrbuteCache();
    }

    [Hears]
    static void OnTactics(Change<TacticsValue> change)
    {
        // A missing side gives nulls, so gaining or losing tactics counts as a change, too.
        if ((change.Before?.level, change.Before?.is_on) != (change.After?.level, change.After?.is_on))
            InvalidateLineupHeroAttrbuteCache();
    }

    [Hears]
    static void OnCollected(Change<CollectInfoVO> change)
    {
        if ((change.Before?.level, change.Before?.activate) != (change.After?.level, change.After?.activate))
            InvalidateLineupHeroAttrbuteCache();
    }

    /// <summary>A hero that was entered into the collection counts for everybody.</summary>
    [Hears]
    static void OnAffection(Change<DaoHengHeroValue> change)
    {
        if (change.Before?.activate != change.After?.activate)
            InvalidateLineupHeroAttrbuteCache();
    }

    /// <summary>Drops the sums of who wore the thing and who wears it now, if it is another or does more than before.</summary>
    static void OnWorn<T>(Change<T> change, Func<T, int> slotOf, Func<T, object> strengthOf) where T : class
    {
        // A missing side counts as slot 0.
        var (before, after) = (change.Before is { } old ? slotOf(old) : 0, change.After is { } now ? slotOf(now) : 0);
        // The boxed tuples and numbers compare by value. Both sides must exist before their
        // strength is read.
        if (before == after && change.Before is not null && change.After is not null && strengthOf(change.Before).Equals(strengthOf(change.After)))
            return;
        // A piece moved from slot 2 to slot 5 drops two sums, one improved in slot 3 a single one;
        // a slot without a hero is passed over.
        foreach (var slot in (ReadOnlySpan<int>)(before == after ? [before] : [before, after]))
            if (Store.GetHeroByHPos(slot) is { } wearer)
                InvalidateAttributeCache(wearer.htid);
    }
}
