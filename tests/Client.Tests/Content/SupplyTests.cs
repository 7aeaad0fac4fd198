/*
 * Walks the sample world's tables and lists to show that what costs and collections name can be
 * had. Levels works out once, from spoils, shop goods and the contents of boxes, the lowest level
 * at which each thing comes, and several tests look things up in that shared dictionary. Goods
 * cuts things out of cell texts and Name turns a match into a key, so costs and sources meet in
 * the same spelling. Costumes, crystals and stars are compared with rows directly.
 */
using System.Text.RegularExpressions;
using System.Xml.Linq;
using Sixfold.ContentBuilder.Tables;
using Sixfold.Workbench;

namespace Sixfold.Tests;

/// <summary>Nobody is asked for a thing that cannot be had: each comes from a fight, the shop, or out of something that does.</summary>
public sealed partial class SupplyTests
{
    /// <summary>
    /// Maps a feature's id to the level at which it opens. An id that stands twice throws here and
    /// fails the whole class.
    /// </summary>
    static readonly Dictionary<string, int> features = List("features").ToDictionary(row => (string)row.Attribute("id")!, row => (int)row.Attribute("level")!);
    /// <summary>
    /// Must stay below features: static fields are set in the order of the text, and Levels reads
    /// features.
    /// </summary>
    static readonly Dictionary<string, int> levels = Levels();

    /// <summary>Five for each chapter. Whoever is further goes on in the last one.</summary>
    static int LastLevelOfChapters => List("chapters").Count() * 5;

    /// <summary>What the first row asks for can be had as soon as the feature opens, the rest later.</summary>
    [Theory]
    [InlineData("HeroRelive", "XmlAwakeLevelUp", "spend_resouce_lv1")]
    [InlineData("ForgeEquip", "XmlItemEvolve", "evolve_spend")]
    [InlineData("Genuine", "XmlZhenqi", "quality_cost")]
    [InlineData("Stone", "XmlFushi", "xilian_cost")]
    [InlineData("Association", "XmlAssociation", "yingxiong_cost")]
    [InlineData("Association", "XmlAssociation", "guairen_cost")]
    [InlineData("Awake", "XmlHeroAwaken", "awaken_spend")]
    [InlineData("Awake", "XmlHeroAwaken", "nomal_spend")]
    [InlineData("Awake", "XmlHeroAwakenSkillrandom", "clear_awaken_spend")]
    [InlineData("TreasureRefine", "XmlItemTreasure", "refine_newitem")]
    [InlineData("TreasureRefine", "XmlItemTreasure", "refine_item2")]
    [InlineData("TreasureUpgrade", "XmlTreasurelevelup", "levelup")]
    [InlineData("HeroCollect", "XmlHero", "list_attribute")]
    [InlineData("EquipCollect", "XmlItemArm", "list_attribute4")]
    [InlineData("TreasureCollect", "XmlItemTreasure", "list_attribute2")]
    [InlineData("SkillTree", "XmlDress", "cost_attribute")]
    [InlineData("Linkage", "XmlLinkage", "levelup_cost")]
    public void EveryCostCanBePaid(string feature, string table, string column)
    {
        // Rows whose cell is missing or asks for resources alone are dropped, so costs[0] is the
        // first row that asks for a thing.
        var costs = Table(table).Select(row => Goods.Matches((string?)row.Attribute(column) ?? "").Select(Name).ToList()).Where(things => things.Count > 0).ToList();
        Assert.NotEmpty(costs);
        Assert.Empty(costs.SelectMany(things => things).Where(thing => !levels.ContainsKey(thing)).Distinct());
        var first = costs[0][0];
        // Only the first thing of the first such row is held to the feature's level. A feature
        // that opens at 20 passes if that thing comes at 20 or earlier.
        Assert.True(levels[first] <= features[feature], $"{first} comes at level {levels[first]}, {feature} opens at {features[feature]}");
    }

    [Fact]
    public void TheCampaignHasTheStarsThatAllOfFateAsksFor()
    {
        static int Sum(string table, string column) => Table(table).Sum(row => (int)row.Attribute(column)!);
        // The lower bound of 1 keeps a column of zeros from passing.
        Assert.InRange(Sum("XmlFate", "star_cost"), 1, Sum("XmlDungeon", "all_stars"));
    }

    /// <summary>The collections and the formations can be completed. Mounts and books are put together from pieces that players snatch from each other.</summary>
    [Fact]
    public void EveryPieceOfGearEveryTreasureAndEveryScrollIsFoundOrMade()
    {
        static string Id(XElement row) => row.Attribute("id")!.Value;
        // change_id holds several values with commas, and the second is the piece that results:
        // "1,20001,1" would give 20001. Such pieces need no source of their own.
        var forged = Table("XmlItemEvolve").Select(static row => row.Attribute("change_id")!.Value.Split(',')[1]);
        var fragments = Table("XmlItemFragment").ToDictionary(static row => row.Attribute("compose")!.Value, static row => "2:" + Id(row));
        // A piece that a fragment composes is looked up as that fragment, under kind 2, and
        // otherwise as itself, under kind 1.
        var gear = Table("XmlItemArm").Select(Id).Except(forged).Select(piece => fragments.GetValueOrDefault(piece, "1:" + piece));
        var treasures = Table("XmlItemTreasure").Where(static row => row.Attribute("fragment_id")!.Value.Length == 0).Select(static row => "3:" + Id(row));
        var scrolls = Table("XmlFormationFragment").Select(static row => "13:" + Id(row));
        Assert.Empty(gear.Concat(treasures).Concat(scrolls).Where(static thing => !levels.ContainsKey(thing)));
    }

    [Fact]
    public void EveryCostumeIsSoldSomewhere()
    {
        var sold = List("grocery").ToString() + List("limited") + TableSet.Read(Project.Content, "XmlExchange");
        // The quotes belong to the search text, so only a whole attribute value counts:
        // "5,50001,1" does, the same inside a longer list does not. Costumes stand one level
        // deeper than the elements List gives.
        Assert.Empty(List("costumes").Elements().Where(costume => !sold.Contains($"\"5,{costume.Attribute("id")!.Value},1\"", StringComparison.Ordinal)).Select(static costume => costume.Attribute("name")!.Value));
    }

    [Fact]
    public void EveryCrystalIsInABagThatShardsBuy()
    {
        // These are whole texts such as "6,60001,1", so a bag counts as sold only if the text
        // built from its id is equal to one of them.
        var sold = Table("XmlGemExchange").Select(static row => row.Attribute("direct_id")!.Value).ToList();
        var bags = Table("XmlItemDirect").Where(bag => sold.Contains($"6,{bag.Attribute("id")!.Value},1")).Select(static bag => bag.Attribute("preview")!.Value).ToList();
        // The comma after the id keeps it from matching the start of a longer number.
        Assert.Empty(Table("XmlItemTreasureGem").Where(crystal => !bags.Exists(bag => bag.Contains($"16,{crystal.Attribute("id")!.Value},", StringComparison.Ordinal))).Select(static crystal => crystal.Attribute("name")!.Value));
    }

    /// <summary>From which level on each thing can be had.</summary>
    static Dictionary<string, int> Levels()
    {
        var levels = new Dictionary<string, int>();
        void Take(string things, int level)
        {
            // Goods passes over kind 9, the resources: "6,60001,1|9,10001,50" gives only 6:60001.
            foreach (Match thing in Goods.Matches(things))
                {
                var name = Name(thing);
                // A new name gets the level itself as its default, so Min changes nothing; after
                // that the lowest wins. Levels 12, 8 and 20 in turn leave 8.
                levels[name] = Math.Min(level, levels.GetValueOrDefault(name, level));
            }
        }

        // The parent element names the feature. A spoil counts from the later of its own level and
        // the feature's: 5 in a feature that opens at 12 gives 12. Dungeon spoils beyond the last
        // chapter are left out, so with 3 chapters one from level 16 is ignored.
        foreach (var spoil in List("spoils").Elements())
            if ((string)spoil.Parent!.Attribute("feature")! is var feature && (feature != "Dungeon" || (int)spoil.Attribute("from")! <= LastLevelOfChapters))
                Take((string)spoil.Attribute("what")!, Math.Max((int)spoil.Attribute("from")!, features[feature]));
        // Goods of the shop name only an item's id, so kind 6 is put in front to match the keys.
        foreach (var goods in List("goods"))
            Take($"6,{goods.Attribute("item")!.Value},1", (int)goods.Attribute("level")!);
        // Runs after the other sources because a box passes its own level on to its contents.
        // There is one pass in the order of the table, so a box that is found only in another box
        // must stand below it.
        foreach (var box in Table("XmlItemDirect"))
            if (levels.TryGetValue("6:" + box.Attribute("id")!.Value, out var level))
                Take($"{box.Attribute("preview")?.Value}|{box.Attribute("use_box")?.Value}", level);
        return levels;
    }

    /// <summary>
    /// Makes keys such as "1:20001". The count is left out, and whether the cell wrote a comma,
    /// colon or underscore no longer matters.
    /// </summary>
    static string Name(Match thing) => thing.Groups["kind"].Value + ":" + thing.Groups["id"].Value;

    static IEnumerable<XElement> Table(string name) => XElement.Parse(TableSet.Read(Project.Content, name)!).Elements();

    static IEnumerable<XElement> List(string name) => XElement.Load(Path.Combine(Project.Content, "tables", "lists", name + ".xml")).Elements();

    /// <summary>Things as costs name them, but for resources.</summary>
    [GeneratedRegex(@"(?<!\d)(?<kind>(?!9\D)\d{1,2})[,:_](?<id>\d{5})(?!\d)")]
    private static partial Regex Goods { get; }
}
