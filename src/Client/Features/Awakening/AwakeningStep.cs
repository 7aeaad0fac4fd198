namespace Sixfold;

/// <summary>What a hero's next awakening asks for, and what it brings.</summary>
/// <param name="Items">One awakening item for each of the four places.</param>
/// <param name="Costs">Money and consumables.</param>
/// <param name="Copies">Untouched heroes of the same kind.</param>
/// <param name="GrowsRage">Whether the rage skill becomes stronger.</param>
public sealed record AwakeningStep(int Level, List<ResourceValue> Items, List<ResourceValue> Costs, int Copies, bool GrowsRage)
{
    /// <summary>None for a hero who never awakens.</summary>
    public static XmlHeroAwaken? LineOf(int heroId, ITables tables) => tables.Find<XmlHero>(heroId) is { awaken_line: > 0 } hero ? tables.Find<XmlHeroAwaken>(hero.awaken_line) : null;

    /// <summary>None beyond the highest.</summary>
    public static AwakeningStep? Of(XmlHeroAwaken line, int level) => EntryOf(line.nomal_spend, level) is not { } costs ? null
        : new(level, Read(EntryOf(line.awaken_spend, level)), Read(costs), CopiesOf(line, level), TableText.Rows(line.add_baseskill) is [var growths, ..] && growths.Contains(level));

    /// <summary>From which awakening on the hero has a skill in each place.</summary>
    public static int[] OpeningsOf(XmlHeroAwaken line) => [.. TableText.Rows(line.add_awaken_skill).Select(static place => (int)place[0])];

    /// <summary>"3_1|5_1": the awakening and how many. A single entry is no list yet.</summary>
    static int CopiesOf(XmlHeroAwaken line, int level) => TableText.Rows(line.special_spend).Length > 1 && EntryOf(line.special_spend, level) is [_, var copies, ..] ? (int)copies : 0;

    static double[]? EntryOf(string text, int level) => Array.Find(TableText.Rows(text), entry => entry is [var at, _, ..] && at == level);

    /// <summary>"1_9:99901:20000,6:12110:8": kind, id and count of each thing come after the awakening.</summary>
    static List<ResourceValue> Read(double[]? entry)
    {
        var things = new List<ResourceValue>();
        for (var i = 1; i + 2 < entry?.Length; i += 3)
            things.Add(new ResourceValue { bid = (int)entry[i], id = (int)entry[i + 1], num = (long)entry[i + 2] });
        return things;
    }
}
