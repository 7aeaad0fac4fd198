/*
 * Each method adds one account-wide source to the caller's map, without clearing what is already
 * there. The player's possessions come from holdings and the amounts mostly from tables, where an
 * entry whose row is missing is skipped. Only the fate method takes no hero and so has no bench
 * check; the others add nothing for a hero on the bench.
 */
namespace Sixfold;

/// <summary>What the whole account gives to those in the line-up, and fate to everybody.</summary>
public sealed partial class HeroAttributes
{
    const int FirstFate = 6101;

    /// <summary>What partners give; the hero itself, if it is one, counts with the given relives.</summary>
    public void CalculatePartnerAttribute(HeroValue hero, Dictionary<int, float> map, int r_level)
    {
        if (IsOnBench(hero))
            return;
        foreach (var partner in holdings.Heroes)
        {
            // A partner has an is_on of 4 and needs level 5 or at least one relive: level 4 with 0
            // relives is skipped, level 4 with 1 counts. The first row with the template's
            // qualifications supplies the ladders.
            if (partner.is_on != 4 || partner is { hero_level: <= 4, relive_level: <= 0 } || tables.Find<XmlHero>(partner.hero_id) is not { } template
                || tables.All<XmlLittleFriendAdd>().FirstOrDefault(row => row.qualifications == template.qualifications) is not { } row)
                continue;
            // Matching by htid lets a caller work out the hero with another number of relives; the
            // other two ladders use the partner's stored levels.
            AddLadder(map, row.advanced, partner.htid == hero.htid ? r_level : partner.relive_level);
            AddLadder(map, row.strengthen, partner.hero_level);
            AddLadder(map, row.awaken_lv, partner.awaken_lv);
        }
    }

    /// <summary>"10:1,200;2,30|20:1,300": every step up to the reached one counts.</summary>
    void AddLadder(Dictionary<int, float> map, string ladder, int reached)
    {
        // With 15 reached, the example stops after its first step and passes on 200 for attribute
        // 1 and 30 for attribute 2. TakeWhile ends at the first step that is too high, so the
        // steps have to be in rising order.
        foreach (var step in TableText.Rows(ladder).TakeWhile(step => step is [var needed, ..] && needed <= reached))
            for (var i = 1; i + 1 < step.Length; i += 2)
                tables.AddTo(map, (int)step[i], (float)step[i + 1]);
    }

    public void CalculateFateAttribute(Dictionary<int, float> map)
    {
        // The upper bound is exclusive: a fate_lv of 6103 counts the rows 6101 and 6102, but not
        // 6103.
        foreach (var row in tables.All<XmlFate>())
            if (row.fate_level >= FirstFate && row.fate_level < holdings.User.fate_lv)
                TableAttributes.AddUnscaled(map, row.fate_supply_c);
    }

    public void CalculateTacticsAttribute(HeroValue hero, Dictionary<int, float> map)
    {
        // AddKnown drops what the map lacks, so the keys that the caller starts with decide which
        // tactic attributes arrive.
        if (!IsOnBench(hero) && tables.Find<XmlOpenConditions>("Tactics") is { } opening && holdings.User.level >= opening.open_point
            && holdings.Tactics.Find(tactic => tactic.is_on == 1) is { } active)
            map.AddKnown(tactics.CalculateAttribute(active));
    }

    public void CalculateHeroCollectAttribute(HeroValue hero, Dictionary<int, float> map)
    {
        if (IsOnBench(hero))
            return;
        // "1,60:6,12093,4": the attribute, then what it costs.
        foreach (var friend in holdings.DaohengHeroes)
            if (friend.activate == 1 && tables.Find<XmlHero>(friend.hero_id) is { } row)
                TableAttributes.AddUnscaled(map, row.list_attribute);
    }

    public void CalculateEquipCollectAttribute(HeroValue hero, Dictionary<int, float> map)
    {
        if (IsOnBench(hero))
            return;
        // Equipment counts from an activate of 2, whereas collected heroes need 1.
        foreach (var entry in holdings.EquipCollect)
            if (entry.activate == 2 && tables.Find<XmlItemArm>(entry.id) is { } row)
                TableAttributes.AddUnscaled(map, row.list_attribute3, entry.level);
    }

    public void CalculateTreasureCollectAttribute(HeroValue hero, Dictionary<int, float> map)
    {
        if (IsOnBench(hero))
            return;
        foreach (var entry in holdings.TreasuresCollect)
            if (entry.activate == 2 && tables.Find<XmlItemTreasure>(entry.id) is { } row)
            {
                TableAttributes.AddUnscaled(map, row.list_attribute1);
                // The first level is covered by list_attribute1, so a treasure of level 1 passes 0
                // here and one of level 5 passes 4.
                TableAttributes.AddUnscaled(map, row.add_attribute, entry.level - 1);
            }
    }

    /// <summary>Costumes count without being activated.</summary>
    public void CalculateDressCollectAttribute(HeroValue hero, Dictionary<int, float> map)
    {
        if (IsOnBench(hero))
            return;
        foreach (var entry in holdings.DressCollect)
            if (entry.level > 0 && tables.Find<XmlDress>(entry.id) is { } row)
                TableAttributes.AddUnscaled(map, row.list_attribute3, entry.level);
    }

    public void CalculateHandbookAttribute(HeroValue hero, Dictionary<int, float> map)
    {
        if (IsOnBench(hero))
            return;
        // A group may come without a list, which counts as empty.
        foreach (var group in holdings.HandbookAttributes)
            foreach (var bonus in group.list ?? [])
                map.AddKnown(bonus.type, bonus.value);
    }

    public void CalculateSkillTreeAttribute(HeroValue hero, Dictionary<int, float> map)
    {
        if (IsOnBench(hero))
            return;
        foreach (var (row, times) in holdings.Talents)
            tables.AddTo(map, row.add_num, times);
    }
}
