/*
 * Cross-checks the tables that TableSet.Read gives for the project's content. Three static fields,
 * each built from the one before, hold the texts, the parsed rows and the row keys of each table,
 * and the tests only read them. Typically Cells picks attributes by table and column, a test keeps
 * the bad ones and Place labels them, so that a failing Assert.Empty prints where to look. A new
 * column that names rows, pictures or attributes needs an entry in the cases of the matching test.
 */
using System.Globalization;
using System.Text.RegularExpressions;
using System.Xml.Linq;
using Sixfold.Art;
using Sixfold.ContentBuilder.Tables;
using Sixfold.Workbench;

namespace Sixfold.Tests;

/// <summary>The tables of the sample world agree with each other, with their record classes and with the pictures that are made.</summary>
public sealed partial class TableTests
{
    /// <summary>
    /// Read once for the class. The order of this field and the next two matters, as static fields
    /// are set from top to bottom.
    /// </summary>
    static readonly SortedDictionary<string, string> texts = TableSet.Read(Project.Content);
    /// <summary>
    /// Keeps rows as lists in the order of the table, doubles included, which NoKeyStandsTwice
    /// needs.
    /// </summary>
    static readonly Dictionary<string, List<XElement>> tables = texts.ToDictionary(table => table.Key, table => XElement.Parse(table.Value).Elements().ToList());
    /// <summary>
    /// A row's key is its first attribute, whatever that is called, so putting another attribute in
    /// front changes the key. Doubles vanish in the set, so they must be looked for in tables.
    /// </summary>
    static readonly Dictionary<string, HashSet<string>> keys = tables.ToDictionary(table => table.Key, table => table.Value.Select(row => row.FirstAttribute!.Value).ToHashSet());

    /// <summary>Which table holds the things of a kind.</summary>
    static readonly Dictionary<string, string> kinds = new()
    {
        ["1"] = "XmlItemArm", ["2"] = "XmlItemFragment", ["3"] = "XmlItemTreasure", ["4"] = "XmlItemTreasureFragment", ["5"] = "XmlDress",
        ["6"] = "XmlItemDirect", ["7"] = "XmlHero", ["8"] = "XmlHerosDebris", ["9"] = "XmlResourceBaseCell", ["12"] = "XmlZhenqi",
        ["13"] = "XmlFormationFragment", ["14"] = "XmlFushi", ["15"] = "XmlHeroAwakenDirect", ["16"] = "XmlItemTreasureGem",
    };

    /// <summary>
    /// Each case gives a table, its columns parted by spaces, and the table they point into. Cells
    /// are cut at commas and bars, and "0" or an empty text means none: "101|0|102" asks for 101
    /// and 102. A failure reads like "10001.suit names 7". Numbers that are not ids would be looked
    /// up too, so a column that mixes ids with counts doesn't belong here.
    /// </summary>
    [Theory]
    [InlineData("XmlHero", "normalskill_id rageskill_id", "XmlBaseSkill")]
    [InlineData("XmlHero", "union_id_group", "XmlUnion")]
    [InlineData("XmlHero", "level_exp", "XmlHeroLevelUp")]
    [InlineData("XmlHero", "awake_consume", "XmlAwakeLevelUp")]
    [InlineData("XmlHero", "improvement", "XmlImprovement")]
    [InlineData("XmlHero", "awaken_line", "XmlHeroAwaken")]
    [InlineData("XmlHero", "piece_id", "XmlHerosDebris")]
    [InlineData("XmlItemArm", "evolve_id", "XmlItemEvolve")]
    [InlineData("XmlHerosDebris", "compose_hero_id", "XmlHero")]
    [InlineData("XmlItemArm", "suit", "XmlSuit")]
    [InlineData("XmlItemArm", "strengthenfee_id", "XmlReinforceFee")]
    [InlineData("XmlTree", "limit_1", "XmlTree")]
    [InlineData("XmlTree", "skill_num", "XmlBaseSkill")]
    [InlineData("XmlSuit", "suit_items", "XmlItemArm")]
    [InlineData("XmlItemFragment", "compose", "XmlItemArm")]
    [InlineData("XmlItemTreasure", "fragment_id", "XmlItemTreasureFragment")]
    [InlineData("XmlItemTreasure", "level_exp", "XmlHeroLevelUp")]
    [InlineData("XmlItemTreasureFragment", "treasure_id", "XmlItemTreasure")]
    [InlineData("XmlItemTreasureGem", "up_id maxup_id", "XmlItemTreasureGem")]
    [InlineData("XmlItemDirect", "need_item", "XmlItemDirect")]
    [InlineData("XmlItemDirect", "buy_shop", "XmlItemShop")]
    [InlineData("XmlFushi", "suit", "XmlFushiSet")]
    [InlineData("XmlZhenqi", "suit", "XmlZhenqiSuit")]
    [InlineData("XmlZhenqi", "quality_up", "XmlZhenqi")]
    [InlineData("XmlZhenqiSuit", "include", "XmlZhenqi")]
    [InlineData("XmlFormation", "fragment_id", "XmlFormationFragment")]
    [InlineData("XmlFormation", "open_limit next_formation", "XmlFormation")]
    [InlineData("XmlFormation", "levelup_exp", "XmlHeroLevelUp")]
    [InlineData("XmlFormationFragment", "formation_id", "XmlFormation")]
    [InlineData("XmlWealth", "map", "XmlItemDirect")]
    [InlineData("XmlWealth", "army_show", "XmlHero")]
    [InlineData("XmlMystery", "spend_type", "XmlResourceBaseCell")]
    [InlineData("XmlBaseSkill", "skill_cell_group", "XmlSkillCell")]
    [InlineData("XmlArmy", "monster_id boss_id", "XmlHero")]
    [InlineData("XmlStronghold", "army_ids_simple", "XmlArmy")]
    [InlineData("XmlEliteDungeon", "army_ids_simple", "XmlArmy")]
    [InlineData("XmlActivityDungeon", "army_ids_simple", "XmlArmy")]
    [InlineData("XmlGuaji", "army_ids_simple", "XmlArmy")]
    [InlineData("XmlTower", "tower_army", "XmlArmy")]
    [InlineData("XmlGuaji", "next_stronghold", "XmlGuaji")]
    [InlineData("XmlStronghold", "next_mission_id mission_id", "XmlDungeon")]
    [InlineData("XmlStronghold", "next_elite_dungeon_id", "XmlEliteDungeon")]
    [InlineData("XmlDungeon", "cpoint1 cpoint10", "XmlStronghold")]
    public void EveryNamedRowExists(string from, string columns, string to) =>
        Assert.Empty(Cells(from, columns).SelectMany(cell => cell.Value.Split(',', '|').Where(id => id is not ("0" or "") && !keys[to].Contains(id)).Select(id => $"{Place(cell)} names {id}")));

    /// <summary>Records of fights name a card by its hero, so whoever stood there twice would lose his life only once.</summary>
    [Fact]
    public void NobodyStandsTwiceInAnArmy() =>
        Assert.Empty(Cells("XmlArmy XmlBpDungeon XmlWealth XmlExploreCase", "monster_id army_show boss_id").Where(static cell => cell.Value.Split(',').Where(static id => id is not ("0" or "")).CountBy(static id => id).Any(static id => id.Value > 1)).Select(static cell => $"{Place(cell)}: {cell.Value}"));

    /// <summary>The later row would take the earlier one's place.</summary>
    [Fact]
    public void NoKeyStandsTwice() =>
        Assert.Empty(tables.SelectMany(table => table.Value.CountBy(static row => row.FirstAttribute!.Value).Where(static key => key.Value > 1).Select(key => $"{table.Key} {key.Key}")));

    /// <summary>
    /// Goes through the attributes of all tables without a list of columns, so a new column is
    /// covered at once. Goods wants a count and the same sign twice here: "2,20001,5" and
    /// "2:20001:5" are things, "2,20001:5" is not. Unlike the pattern in SupplyTests, it takes kind
    /// 9 as well, since resources have rows of their own.
    /// </summary>
    [Fact]
    public void EveryRewardAndCostExists()
    {
        // Groups of the handbook count kinds in their own way.
        var things = tables.Values.SelectMany(rows => rows).SelectMany(row => row.Attributes()).Where(static cell => cell.Name != "couple_cell")
            .SelectMany(cell => Goods.Matches(cell.Value).Select(thing => (cell, Kind: thing.Groups["kind"].Value, Id: thing.Groups["id"].Value)))
            .ToList();
        // If the pattern or the way cells are written changed, nothing might be found and the next
        // check would pass on an empty list. Lower the number only when the tables really shrink.
        Assert.True(things.Count > 2000);
        // Fails for a kind that kinds doesn't list, such as 10, as well as for an id that its
        // table lacks. Distinct names a cell once, even if several of its things are unknown.
        Assert.Empty(things.Where(thing => !kinds.TryGetValue(thing.Kind, out var table) || !keys[table].Contains(thing.Id)).Select(thing => $"{Place(thing.cell)}: {thing.cell.Value}").Distinct());
    }

    /// <summary>Cloaks and boots are called armour and belts, too.</summary>
    [Fact]
    public void WhoIsAskedToWearGearOfAQualityMayWearAnythingAsFineInItsPlace()
    {
        // The "3," in front is how bonds write gear, so that ids can be compared as they stand. It
        // is not the 3 of kinds, which means treasures.
        var gear = tables["XmlItemArm"].ConvertAll(static row => (Id: "3," + row.Attribute("id")!.Value, Place: row.Attribute("minor_type")!.Value, Quality: (int)row.Attribute("quality")!));
        // Bonds that begin otherwise are not about gear and are left out here.
        var bonds = tables["XmlUnion"].FindAll(static row => row.Attribute("group_heros_id")!.Value.StartsWith("3,", StringComparison.Ordinal));
        Assert.NotEmpty(bonds);
        Assert.All(bonds, bond =>
        {
            // The cell must hold exactly one piece. If no piece has that id, Find gives an empty
            // tuple whose Place is null; no gear matches it, and the comparison below fails.
            var least = gear.Find(piece => piece.Id == bond.Attribute("group_heros_id")!.Value);
            // group_heros_id2 must list each other piece of the same place that is at least as
            // fine, and nothing else; the order is free. If the named piece has quality 3 and
            // others in its place have 2, 3 and 5, the last two belong in the list and the first
            // does not.
            Assert.Equal(gear.Where(piece => piece.Place == least.Place && piece.Quality >= least.Quality && piece != least).Select(static piece => piece.Id).Order(), bond.Attribute("group_heros_id2")!.Value.Split('|').Order());
        });
    }

    /// <summary>4 has no button, 5 renames the player and 8 leads away.</summary>
    [Fact]
    public void WhateverHasAButtonToUseItHoldsSomething() =>
        Assert.Empty(tables["XmlItemDirect"].Where(row => (string?)row.Attribute("minor_type") is not ("4" or "5" or "8") && row.Attribute("preview") is null && row.Attribute("use_box") is null)
            .Select(row => (string?)row.Attribute("name")));

    /// <summary>
    /// An attribute's number stands before the comma or underscore of each pair: "4,100|7_20" looks
    /// up 4 and 7. Each column is tried on each of the tables, which works because Cells skips
    /// those that a row doesn't have. Empty pairs are allowed.
    /// </summary>
    [Fact]
    public void EveryAttributeHasAName() =>
        Assert.Empty(Cells("XmlItemArm XmlItemTreasure XmlItemTreasureGem XmlHeroAwakenDirect XmlHeroAwakenSkill XmlDress XmlFushi XmlFormationAdd XmlSuit XmlUnion XmlMaster XmlTree XmlAssociation",
                "refine_effect base_attr1 refine_attr list_attribute1 list_attribute3 add_attribute collect_give stat_max effect_add ast_attr1 ast_attr2 ast_attr3 attribute_type level_point add_num")
            .Where(cell => cell.Value.Split('|').Any(pair => pair.Length > 0 && !keys["XmlNumericBaseCell"].Contains(pair.Split(',', '_')[0]))).Select(cell => $"{Place(cell)}: {cell.Value}"));

    /// <summary>
    /// The cell's text takes the place of {0}, and the result must be a path that the makers list.
    /// XmlZhenqi uses it twice: "orb" leads to Atlases/UIEffect/orb/orb_01.png, so only the first
    /// picture of the series is asked for. For XmlLoginPrompt the cell has to bring its own file
    /// ending. Empty cells need no picture.
    /// </summary>
    [Theory]
    [InlineData("XmlHero", "head_icon", "Atlases/Common/HeadIcon/{0}.png")]
    [InlineData("XmlHero", "body_img", "Sprite/Hero/{0}.png")]
    [InlineData("XmlItemArm XmlItemFragment XmlDress", "head_icon", "Atlases/Common/EquipIcon/{0}.png")]
    [InlineData("XmlItemArm XmlDress", "body_img", "Sprite/Equip/{0}.png")]
    [InlineData("XmlItemTreasure", "head_icon", "Atlases/Common/TreasureIcon/{0}.png")]
    [InlineData("XmlItemTreasure", "body_img", "Sprite/Treasure/{0}.png")]
    [InlineData("XmlItemTreasureFragment", "head_icon", "Atlases/Common/TreasureFragIcon/{0}.png")]
    [InlineData("XmlItemTreasureGem", "icon", "Atlases/Common/TreasureStoneIcon/{0}.png")]
    [InlineData("XmlItemDirect XmlResourceBaseCell", "head_icon", "Atlases/Common/DirectIcon/{0}.png")]
    [InlineData("XmlResourceBaseCell", "head_icon_2", "Atlases/Common/Emoticons/{0}.png")]
    [InlineData("XmlGVGZuHui", "logo_pic", "Atlases/Common/Emoticons/{0}.png")]
    [InlineData("XmlCallBoard", "board_picture", "Atlases/NewBulletinBoard/Board/{0}.png")]
    [InlineData("XmlLoginPrompt", "image", "Sprite/Image/{0}")]
    [InlineData("XmlFushi", "head_icon", "Atlases/Common/StoneIcon/{0}.png")]
    [InlineData("XmlZhenqi", "head_icon", "Atlases/UIEffect/{0}/{0}_01.png")]
    [InlineData("XmlFormation", "head_icon", "Atlases/Common/TacticsIcon/{0}.png")]
    [InlineData("XmlFormationFragment", "fargment_pic", "Atlases/Common/TacticsIcon/{0}.png")]
    [InlineData("XmlHeroAwakenDirect", "icon", "Atlases/Common/AwakenEquipIcon/{0}.png")]
    [InlineData("XmlHeroAwakenSkill", "awaken_skill_icon", "Atlases/Common/AwakenSkillIcon/{0}.png")]
    public void EveryPictureIsMade(string from, string column, string path) =>
        Assert.Empty(Cells(from, column).Where(cell => cell.Value.Length > 0 && !Pictures.Contains(string.Format(CultureInfo.InvariantCulture, path, cell.Value))).Select(cell => $"{Place(cell)}: {cell.Value}"));

    /// <summary>
    /// Only the paths are listed and nothing is drawn, which keeps the many cases quick. They are
    /// compared with regard to case.
    /// </summary>
    static readonly HashSet<string> Pictures = Makers.List(Project.Content).Select(file => file.Path).ToHashSet();

    /// <summary>kind,id,count, alone or inside of something longer.</summary>
    [GeneratedRegex(@"(?<!\d)(?<kind>\d{1,2})(?<sign>[,:_])(?<id>\d{5})\k<sign>\d+")]
    private static partial Regex Goods { get; }

    /// <summary>
    /// Gives each named column of each row in the named tables, both lists parted by spaces. Rows
    /// without the column are skipped, but an unknown table throws. The attributes themselves are
    /// returned, not their texts, because Place needs the way back to the row.
    /// </summary>
    static IEnumerable<XAttribute> Cells(string rowsOf, string columns) =>
        from table in rowsOf.Split(' ')
        from row in tables[table]
        from column in columns.Split(' ')
        where row.Attribute(column) is not null
        select row.Attribute(column)!;

    /// <summary>
    /// Gives the row's key and the column, such as "10001.suit". The table isn't named, so it must
    /// be clear from the test case or the column.
    /// </summary>
    static string Place(XAttribute cell) => $"{cell.Parent!.FirstAttribute!.Value}.{cell.Name}";
}
