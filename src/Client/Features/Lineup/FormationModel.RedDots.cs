/*
 * Works out the marks for what can be improved on each slot: level, rebirth, gear and affection.
 * UpdateLineUpHeroRedDot clears the flags of each slot, sets them anew from the player's store and
 * the XML tables, and sends an event for each slot with a hero. BestInBag is reckoned once and
 * compared with what each hero wears, so the bags aren't searched again for each slot.
 */
namespace Sixfold;

// What could be done for the heroes who fight.
public sealed partial class FormationModel
{
    const int livesOfPlainHeroes = 12;
    const int betterHeroes = 7;

    /// <summary>
    /// Filled by the first call of GetAwakeLimit and reused after that.
    /// </summary>
    public List<XmlAwakeLimit>? mXmlAwakeLimits;

    public void UpdateLineUpHeroRedDot()
    {
        var user = mGlobalModel.User;
        var isFed = IsOpen("DaoHeng") && ModelManager.GetModel<DaoHengModel>().DaoHengFood.Exists(static food => food.num > 0);
        // While the feature is closed the empty table makes HasBetterThings false, yet a worn
        // piece with isWash 1 still sets the mark.
        var best = IsOpen("HeroEquip") ? BestInBag() : [];
        foreach (var slot in Slots.ToArray())
        {
            // Cleared before the check for a hero, so a slot that has lost its hero keeps no old
            // marks.
            slot.isLevelUpRedDot = slot.isReliveRedDot = slot.isEquipRedDot = slot.isFriendShipRedDot = false;
            if (slot.hero is not { } hero)
                continue;
            slot.isLevelUpRedDot = hero.hero_level < user.level || (hero.hero_id == user.hero_id && mGlobalModel.IsCanEquipDress);
            slot.isReliveRedDot = IsHasCanRelive(slot);
            slot.isEquipRedDot = HasBetterThings(slot.hpos, best) || mGlobalModel.GetEquipsByHPos(slot.hpos).Exists(static piece => piece.isWash == 1);
            // Without an affection row the comparison with null is false, so there is no mark.
            slot.isFriendShipRedDot = isFed && slot.hpos != 1 && AffectionTable.Of(hero.hero_id, XmlModel.GetInstance())?.Top > hero.daoheng_lv;
            NotifyAnObserver(FormationEventType.UPDATE_FORMATION_REDDOT);
        }
    }

    public void StrengthHeroCallback(object? data) => UpdateLineUpHeroRedDot();

    /// <summary>
    /// A feature without a row counts as closed, since null compares as false.
    /// </summary>
    bool IsOpen(string feature) => XmlModel.Get<XmlOpenConditions>(feature)?.open_point <= mGlobalModel.User.level;

    /// <summary>Whether something better than what one of them wears lies in the bags.</summary>
    public bool HasBetterThings(List<HeroValue> heroes)
    {
        var best = BestInBag();
        return heroes.Exists(hero => HasBetterThings(hero.hpos, best));
    }

    /// <summary>The best quality that nobody wears, by the places for gear: 1 to 4 for equipment, 5 and 6 for treasures.</summary>
    Dictionary<int, int> BestInBag()
    {
        var equipment = mGlobalModel.Equips.Where(static piece => piece.hpos == 0).Select(static piece => XmlModel.Get<XmlItemArm>(piece.item_id))
            .Where(static row => row?.minor_type is >= 1 and <= 4).Select(static row => (Place: row!.minor_type, row.quality));
        var treasures = mGlobalModel.Treasures.Where(static treasure => treasure.hpos == 0).Select(static treasure => XmlModel.Get<XmlItemTreasure>(treasure.item_id))
            .Where(static row => row?.minor_type is 5 or 6).Select(static row => (Place: row!.minor_type, row.quality));
        // Loose pieces of quality 3 and 5 for place 1 give 5. A place with nothing loose gets no
        // entry, so it is never compared.
        return equipment.Concat(treasures).AggregateBy(static thing => thing.Place, int.MinValue, static (best, thing) => Math.Max(best, thing.quality)).ToDictionary();
    }

    /// <summary>
    /// An empty place counts as int.MinValue, so a loose piece of quality 1 beats it; a loose 4
    /// doesn't beat a worn 4.
    /// </summary>
    bool HasBetterThings(int hpos, Dictionary<int, int> best) => best.Any(thing => thing.Value > (QualityIn(hpos, thing.Key) ?? int.MinValue));

    /// <summary>
    /// With nothing worn, item 0 is looked up, and a missing row gives null.
    /// </summary>
    int? QualityIn(int hpos, int place) => place <= 4
        ? XmlModel.Get<XmlItemArm>(mGlobalModel.GetEquipsByHPosAndType(hpos, place)?.item_id ?? 0)?.quality
        : XmlModel.Get<XmlItemTreasure>(mGlobalModel.GetTreasureByHPosAndType(hpos, place)?.item_id ?? 0)?.quality;

    /// <summary>Whether the slot's hero can be reborn now.</summary>
    public bool IsHasCanRelive(FormationItemValue slot)
    {
        // A hero at the last life, or one without a template, a positive awake_consume or a row of
        // costs, can't be reborn.
        if (slot.hero is not { } hero || hero.relive_level >= Config.Relive || XmlModel.Get<XmlHero>(hero.hero_id) is not { awake_consume: > 0 } template
            || XmlModel.Get<XmlAwakeLevelUp>(template.awake_consume) is not { } costs)
            return false;
        // The step is the life to be reached, and its costs lie one index lower: relive_level 4
        // gives step 5 and index 4. An awake_consume of 7 or more allows steps up to
        // Config.Relive, a lower one up to 12.
        var step = Math.Min(hero.relive_level + 1, template.awake_consume >= betterHeroes ? Config.Relive : livesOfPlainHeroes);
        // The range test has to come first, because it guards the index into the level limits.
        // Level, price and copies follow. A hero whose is_on isn't 1 also needs daoheng_lv up to
        // need_lv, unless his present life has no limit row.
        return step > 0 && step <= costs.level_limit_lv.Length && hero.hero_level >= costs.level_limit_lv[step - 1]
            && costs.spend_resouce_lv[step - 1] is { } price && HeroHelper.CanPayLife(price, countsTreasures: false)
            && HeroHelper.HasCopies(costs.spend_oneself_lv[step - 1], template.union_realid > 0 ? template.union_realid : hero.hero_id, hero.htid)
            && (hero.is_on == 1 || GetAwakeLimit(hero.relive_level) is not { } limit || hero.daoheng_lv >= limit.need_lv);
    }

    public XmlAwakeLimit? GetAwakeLimit(int reliveLevel) => (mXmlAwakeLimits ??= XmlModel.GetAll<XmlAwakeLimit>()).Find(row => row.awake_lv == reliveLevel);
}
