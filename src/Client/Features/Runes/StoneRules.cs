namespace Sixfold;

/// <summary>What holds for every rune stone, on both sides of the connection.</summary>
public static class StoneRules
{
    /// <summary>The consumable that washes them and buys them.</summary>
    public const int Paper = 12094;
    public const int Sockets = 6;
    public const int Lines = 4;
    public const int TopLevel = 30;
    public const int TopQuality = 6;

    /// <summary>Stones from this quality on can have another main attribute.</summary>
    public const int QualityToRefine = 5;

    const int levelsOfLine = 5;

    /// <summary>At which level a washed line opens.</summary>
    public static int LevelOf(int line) => line * levelsOfLine;

    public static int OpenLines(int level) => Math.Min(level / levelsOfLine, Lines);

    /// <summary>The most that a washed line can hold of this attribute; none when such a stone never has it.</summary>
    public static int? Most(XmlFushi row, int attribute, int level) =>
        Perhaps(row.add_num, attribute) is { } first ? first * level : Perhaps(row.add_num2, attribute) is { } second ? second * level : null;

    /// <summary>The attributes that washing can find for a line.</summary>
    public static int[] AttributesOf(XmlFushi row, int line) => [.. Pairs(line > Lines / 2 ? row.add_num2 : row.add_num).Select(static pair => pair.Attribute)];

    /// <summary>What a stone of this level and quality needs, gives and is worth.</summary>
    public static XmlFushiLv? Step(ITables tables, int level, int quality) => tables.All<XmlFushiLv>().FirstOrDefault(step => step.lv == level && step.quality == quality);

    /// <summary>The same for a stone as it is.</summary>
    public static XmlFushiLv? Step(ITables tables, StoneValue stone) => Step(tables, stone.level, tables.Find<XmlFushi>(stone.item_id)?.quality ?? 0);

    /// <summary>What washing has made of a line, 1 to 4; none before the first wash.</summary>
    public static StoneAddWashValue? LineOf(StoneValue? stone, int line) => stone?.stone_add_data?.FirstOrDefault(washed => washed?.line == line);

    /// <summary>What the last wash of a line has brought, as long as nobody has said whether it stays.</summary>
    public static StoneAddWashValue? ResultOf(StoneValue stone, int line) => stone.stone_wash_data?.FirstOrDefault(washed => washed?.line == line)?.list?.FirstOrDefault();

    /// <summary>Whether a line of it was washed.</summary>
    public static bool IsWashed(StoneValue stone) => stone.stone_add_data?.Any(static line => line is not null) == true;

    /// <summary>Free, and nobody has worked on it: it is melted without a second thought.</summary>
    public static bool IsPlain(StoneValue stone) => stone is { suit: 0, level: 1, exp: 0 } && !IsWashed(stone);

    static int? Perhaps(string? list, int attribute)
    {
        foreach (var pair in Pairs(list))
            if (pair.Attribute == attribute)
                return pair.Most;
        return null;
    }

    /// <summary>"1_9,2_1"; older tables write "20#" before a list.</summary>
    static IEnumerable<(int Attribute, int Most)> Pairs(string? list)
    {
        foreach (var entry in (list ?? "").Replace("20#", "").Split(','))
            if (entry.Split('_') is [var attribute, var most, ..] && int.TryParse(attribute, out var id) && int.TryParse(most, out var number))
                yield return (id, number);
    }
}
