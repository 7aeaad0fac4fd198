/*
 * Adds up a hero's attributes from hand-made tables in which each source has its own bit, so that
 * a sum can be read back as a list of names. The tables and the things in Attributes belong
 * together: next to the rows that should count, many sources have one worth 7 that shouldn't. A
 * test may change the hero or the fate; it then takes the sum and lets Named tell what was in it,
 * or compares two sums.
 */
using Sixfold.LocalServer;

namespace Sixfold.Tests;

/// <summary>Every source gives hit points: the first one 1, each further one twice as many. A sum tells exactly which ones are in it.</summary>
public sealed class SourcesTests
{
    /// <summary>
    /// The place in this list is the source's bit, and Named answers in the same order. More than
    /// these 24 wouldn't fit: the full sum is 16777215, and beyond 2^24 a float no longer holds
    /// each whole number exactly.
    /// </summary>
    static readonly string[] sources =
    [
        "template", "equipment", "suit", "costume", "treasure", "bond", "partner", "talent", "fate", "orb", "affection", "tactic", "rune stone",
        "hero collection", "equipment collection", "treasure collection", "costume collection", "master", "awakening", "handbook", "suit of orbs",
        "forging", "talent tree", "association",
    ];

    /// <summary>
    /// Writes the amount as an attribute of type 1, hit points: the suit, at index 2, gives 1,4.
    /// </summary>
    static string Hp(string source) => $"1,{1 << Array.IndexOf(sources, source)}";

    /// <summary>
    /// A name that isn't in the list has index -1 and yields the sign bit instead of an error, so
    /// names must be spelt as above.
    /// </summary>
    static int Amount(string source) => 1 << Array.IndexOf(sources, source);

    /// <summary>
    /// Rows worth 7 must not count. One of them in the full sum would carry through the bits:
    /// 16777215 + 7 names only equipment and suit. They lie beyond what the hero has: the second
    /// talent takes 9 lives and he has 2, the second affection 10 and he has 7, the partner's
    /// second gift level 50 and the partner is 5. In the talent tree the second level stands in
    /// place of the first.
    /// </summary>
    readonly HandMadeTables tables = new(
        new XmlNumericBaseCell { id = 1, num_type = 1 },
        new XmlHero
        {
            id = 100, physical = 80, strength = 80, magic = 80, base_hp = Amount("template"), union_realid = 100, union_id_group = "1",
            awakeskill_id_group = "2,1|9,2", improvement = 1, awaken_line = 1, list_attribute = $"{Hp("hero collection")}:6,12093,4",
        },
        new XmlHero { id = 200, qualifications = 12 },
        new XmlItemArm { id = 21, base_hp = Amount("equipment"), suit = 1, evolve_id = 1, list_attribute3 = Hp("equipment collection") },
        new XmlItemArm { id = 22, suit = 1 },
        new XmlItemArm { id = 23 },
        new XmlItemEvolve { id = 1, add_attribute = $"1_1,7|2_{Hp("forging")}" },
        new XmlSuit { id = 1, ast_attr1 = Hp("suit"), ast_attr2 = "1,7" },
        new XmlDress { id = 51, base_hp = Amount("costume"), grow_hp = "0", grow_attack = "", grow_physical_defend = "", grow_magic_defend = "", collect_give = "", list_attribute3 = Hp("costume collection") },
        new XmlItemTreasure { id = 31, base_attr1 = $"{Hp("treasure")},0", list_attribute1 = Hp("treasure collection"), add_attribute = "1,7" },
        new XmlUnion { id = 1, group_heros_id = "1,100|3,21", attribute_type = Hp("bond") },
        new XmlLittleFriendAdd { id = 1, qualifications = 12, advanced = "1:1,7", strengthen = $"5:{Hp("partner")}|50:1,7", awaken_lv = "" },
        new XmlAwakeSkill { awake_id = 1, attribute_type = "1", attribute_value = Hp("talent") },
        new XmlAwakeSkill { awake_id = 2, attribute_type = "1", attribute_value = "1,7" },
        new XmlFate { fate_level = 6101, fate_supply_c = Hp("fate") },
        new XmlFate { fate_level = 6102, fate_supply_c = "1,7" },
        new XmlZhenqi { id = 71, suit = 1, base_attrl = $"1:{Amount("orb")},1:7" },
        new XmlZhenqi { id = 72, suit = 1, base_attrl = "" },
        new XmlZhenqiSuit { id = 1, effect_2 = $"2#{Hp("suit of orbs")};40#1,7", effect_4 = "1#1,7" },
        new XmlImprovement { id = 1, get_attribute = $"5,{Hp("affection").Replace(',', '_')}|10,1_7" },
        new XmlOpenConditions { id = "Tactics", open_point = 20 },
        new XmlFormation { id = 1, formation_att = "1:11,9:12" },
        new XmlFormationAdd { id = 11, effect_add = Hp("tactic") },
        new XmlFormationAdd { id = 12, effect_add = "1,7" },
        new XmlMaster { id = 1, reach_target = 1, reach_level = 1, level_level = 1, level_point = Hp("master") },
        new XmlMaster { id = 2, reach_target = 1, reach_level = 20, level_level = 2, level_point = "1,7" },
        new XmlHeroAwaken { id = 1, awaken_spend = "2_15:15012:1" },
        new XmlHeroAwakenDirect { id = 15012, add_attribute = Hp("awakening") },
        new XmlTree { id = 7011, skill_tpye = 1, talent_lv = 1, add_num = "1,7" },
        new XmlTree { id = 7012, skill_tpye = 1, talent_lv = 2, add_num = Hp("talent tree") },
        new XmlAssociation { lv = 0 },
        new XmlAssociation { lv = 3, add_num = Hp("association") });

    /// <summary>
    /// xUnit makes a new instance of the class for each test, so a test may change this hero and
    /// the fate without touching the others.
    /// </summary>
    readonly HeroValue hero = new() { htid = 1, hero_id = 100, is_on = 1, hpos = 1, relive_level = 2, daoheng_lv = 7, race_level = 3, awaken_equip = new AwakeEquipVO { awaken_equip1 = 15012 } };

    /// <summary>
    /// A fate of 6102 counts row 6101 but not row 6102 itself.
    /// </summary>
    int fate = 6102;

    /// <summary>
    /// Built anew at each read, so a changed fate or hero is in the next sum. Two pieces of the
    /// suit are worn, which brings ast_attr1 but not ast_attr2. The rune stone carries half its
    /// amount because its level 2 doubles it: 2048 * 2 = 4096. The second item 21 is at hpos 2, not
    /// with this hero, and must not count.
    /// </summary>
    HeroAttributes Attributes => new(new ThingsHoldings(new UserValue { level = 20, fate_lv = fate }, new Things
    {
        Heroes = [hero, new HeroValue { htid = 2, hero_id = 200, is_on = 4, hpos = 7, hero_level = 5 }],
        Equips =
        [
            new EquipValue { item_id = 21, level = 1, evolve_lv = 2, hpos = 1 }, new EquipValue { item_id = 22, level = 9, hpos = 1 },
            new EquipValue { item_id = 23, level = 9, hpos = 1 }, new EquipValue { item_id = 23, level = 9, hpos = 1 }, new EquipValue { item_id = 21, level = 1, hpos = 2 },
        ],
        Dresses = [new EquipDressValue { item_id = 51, hpos = 1 }],
        Treasures = [new TreasureValue { item_id = 31, hpos = 1 }],
        Genuines = [new GenuineValue { item_id = 71, level = 1, hpos = 1 }, new GenuineValue { item_id = 72, level = 1, hpos = 1 }],
        Tactics = [new TacticsValue { fid = 1, level = 8, is_on = 1 }],
        Stones = [new StoneValue { suit = 1, level = 2, property_add = new StoneAttributeValue { type = 1, value = (Amount("rune stone") / 2).ToString() } }],
        DaohengHeroes = [new DaoHengHeroValue { hero_id = 100, activate = 1 }],
        EquipCollect = [new CollectInfoVO { id = 21, level = 1, activate = 2 }, new CollectInfoVO { id = 21, level = 5, activate = 1 }],
        TreasuresCollect = [new CollectInfoVO { id = 31, level = 1, activate = 2 }],
        DressCollect = [new CollectInfoVO { id = 51, level = 1 }],
        HandbookAttributes = [new HandbookAttributesDataValue { list = [new HandbookAttributesAddValue { type = 1, value = Amount("handbook") }] }],
        Talents = [new NatureSkillValue { id = 7011 }, new NatureSkillValue { id = 7012 }],
    }, tables), tables);

    /// <summary>
    /// Picks the sources whose bits are set: a sum of 5 gives template and suit.
    /// </summary>
    static string Named(float sum) => string.Join(", ", sources.Where(source => ((int)sum & Amount(source)) != 0));

    [Fact]
    public void EverySourceCountsOnce()
    {
        Assert.Equal(string.Join(", ", sources), Named(Attributes.Sum(hero).hp));
        // All keeps its sums by attribute type, and type 1 is the hit points.
        Assert.Equal(Attributes.Sum(hero).hp, Attributes.All(hero)[1]);
    }

    /// <summary>A damaged answer once froze the client here.</summary>
    [Fact]
    public void FateEndsWithItsTable()
    {
        fate = 6103;
        // At 6103 both fate rows count, which is the whole table. A fate far beyond it must come
        // to the same sum, and come to an end.
        var complete = Attributes.Sum(hero).hp;
        fate = int.MaxValue;
        Assert.Equal(complete, Attributes.Sum(hero).hp);
    }

    [Fact]
    public void OnTheBenchOnlyWhatTheHeroIsCounts()
    {
        (hero.is_on, hero.hpos) = (8, 0);
        // What hangs on a place in the lineup drops out, and so do the collections, the handbook
        // and the talent tree.
        Assert.Equal("template, talent, fate, affection, awakening, association", Named(Attributes.Sum(hero).hp));
    }
}
