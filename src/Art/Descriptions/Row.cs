using System.Globalization;
using System.Xml.Linq;

namespace Sixfold.Art.Descriptions;

/// <summary>
/// One picture as described in content/art: an element named after the method that draws it. What the element does not say, its root says for all.
/// each="1-8" makes eight rows, in which * stands for the number, and each="甲 乙" two, in which it stands for the word; with and="1-4" each of them becomes four, in which # stands for the second number.
/// In a folder, @ stands for the picture's name.
/// </summary>
sealed record Row(string Kind, IReadOnlyDictionary<string, string> Values)
{
    public string Name => Text("name");
    public string Folder => Text("folder");
    public int Quality => Number("quality");

    public bool Has(string key) => Values.ContainsKey(key);
    public string Text(string key, string otherwise = "") => Values.GetValueOrDefault(key, otherwise);
    public int Number(string key, int otherwise = 0) => Has(key) ? int.Parse(Text(key), CultureInfo.InvariantCulture) : otherwise;

    /// <summary>Numbers separated by blanks; a single one counts for all.</summary>
    public float[] Numbers(string key, int count, float otherwise = 0)
    {
        if (!Has(key)) return [.. Enumerable.Repeat(otherwise, count)];
        var numbers = Text(key).Split(' ', StringSplitOptions.RemoveEmptyEntries).Select(part => float.Parse(part, CultureInfo.InvariantCulture)).ToArray();
        return numbers.Length == 1 ? [.. Enumerable.Repeat(numbers[0], count)] : numbers;
    }

    public Row With(string key, string value) => this with { Values = new Dictionary<string, string>(Values) { [key] = value } };

    public override string ToString() => Kind + string.Concat(Values.OrderBy(pair => pair.Key, StringComparer.Ordinal).Select(pair => $" {pair.Key}={pair.Value}"));

    public static IEnumerable<Row> Read(string file)
    {
        var root = XElement.Load(file);
        var common = root.Attributes().ToDictionary(attribute => attribute.Name.LocalName, attribute => attribute.Value);
        return root.Elements().SelectMany(element => Expand(element, common));
    }

    static IEnumerable<Row> Expand(XElement element, Dictionary<string, string> common)
    {
        foreach (var first in Range(element, "each"))
            foreach (var second in Range(element, "and"))
            {
                var values = new Dictionary<string, string>(common);
                foreach (var attribute in element.Attributes())
                    if (attribute.Name.LocalName is not ("each" or "and"))
                        values[attribute.Name.LocalName] = Fill(attribute.Value, first, second);
                if (values.TryGetValue("folder", out var folder)) values["folder"] = folder.Replace("@", values["name"], StringComparison.Ordinal);
                yield return new Row(element.Name.LocalName, values);
            }
    }

    // A value that begins with # is a colour.
    static string Fill(string value, string first, string second) =>
        value.Length > 1 && value[0] == '#' ? value : value.Replace("*", first, StringComparison.Ordinal).Replace("#", second, StringComparison.Ordinal);

    static string[] Range(XElement element, string key)
    {
        if (element.Attribute(key)?.Value is not { } range) return [key == "each" ? "*" : "#"];
        if (!char.IsAsciiDigit(range[0])) return range.Split(' ');
        var ends = range.Split('-').Select(part => int.Parse(part, CultureInfo.InvariantCulture)).ToArray();
        return [.. Enumerable.Range(ends[0], ends[^1] - ends[0] + 1).Select(number => number.ToString(CultureInfo.InvariantCulture))];
    }
}
