using System.Globalization;

namespace Sixfold;

/// <summary>How screens write the attributes of rune stones.</summary>
static class StoneText
{
    /// <summary>"攻击+120"; none for an attribute that the tables don't know.</summary>
    public static string? Of(int attribute, double value) =>
        XmlModel.Get<XmlNumericBaseCell>(attribute) is { } cell ? $"{NameOf(cell)}+{Say(cell, value)}" : null;

    /// <summary>The main attribute, as the stone's level has raised it.</summary>
    public static string? MainOf(StoneValue stone) => stone.wash_add is [{ } main, ..] ? Of(main.type, ValueOf(main)) : null;

    /// <summary>All that stands in its list of attributes, with the most that such a stone can have, each in the colour of how near it is to that.</summary>
    public static string AttributesOf(StoneValue stone) => string.Join('\n', Lines(stone, Of, withMost: true));

    /// <summary>The same without the most, each with its whole name: "生命: +120".</summary>
    public static List<string> FullAttributesOf(StoneValue stone) =>
        Lines(stone, static (attribute, value) => XmlModel.Get<XmlNumericBaseCell>(attribute) is { } cell ? $"{cell.display}: +{Say(cell, value)}" : null);

    static List<string> Lines(StoneValue stone, Func<int, double, string?> write, bool withMost = false)
    {
        var most = TableText.Rows(XmlModel.Get<XmlFushi>(stone.item_id)?.stat_max);
        return [.. (stone.wash_add ?? []).OfType<StoneAttributeValue>().Select(attribute =>
        {
            var limit = most.FirstOrDefault(entry => (int)entry[0] == attribute.type)?[1] ?? 0;
            return write(attribute.type, ValueOf(attribute)) is not { } text ? null
                : QualityName.Markup(QualityOf(ValueOf(attribute), limit)) + text + "[-]" + (withMost && limit > 0 ? $" [00ff00](最大{limit})[-]" : "");
        }).OfType<string>()];
    }

    /// <summary>The same without colours.</summary>
    public static string PlainOf(StoneValue stone) =>
        string.Join('\n', (stone.wash_add ?? []).OfType<StoneAttributeValue>().Select(static attribute => Of(attribute.type, ValueOf(attribute))).OfType<string>());

    /// <summary>The quality whose colour says how full something is.</summary>
    public static int QualityOf(double value, double most) => most == 0 ? 2 : (value / most) switch
    {
        < 0.25 => 2,
        < 0.5 => 3,
        < 0.75 => 4,
        < 1 => 5,
        _ => 6,
    };

    public static int ValueOf(StoneAddWashValue? line) => int.TryParse(line?.value, CultureInfo.InvariantCulture, out var value) ? value : 0;

    static double ValueOf(StoneAttributeValue attribute) =>
        double.TryParse(attribute.value, CultureInfo.InvariantCulture, out var value) ? value / Math.Max(attribute.cu, 1) : 0;

    /// <summary>Qualities, stars and sockets go from 1 to 6.</summary>
    public static string Numeral(int number) => number is >= 1 and <= StoneRules.TopQuality ? "一二三四五六"[(number - 1)..number] : "";

    public static string NameOf(XmlNumericBaseCell cell) => string.IsNullOrEmpty(cell.display_st) ? cell.display : cell.display_st;

    /// <summary>Stones have parts of the whole for the second kind of rates, and thousandths for the third.</summary>
    static string Say(XmlNumericBaseCell cell, double value) => cell.num_type == 2 ? cell.Write((float)value) : cell.WriteStored(value);
}
