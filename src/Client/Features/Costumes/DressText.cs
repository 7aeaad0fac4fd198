namespace Sixfold;

static class DressText
{
    /// <summary>A line for each value.</summary>
    public static string Lines(XmlDress row, int level, string colour = "") => Lines(DressRules.Values(row, level), colour);

    public static string Lines(IEnumerable<(int Attribute, float Value)> values, string colour = "", string between = "\n") => string.Join(between, values
        .Select(value => XmlModel.Get<XmlNumericBaseCell>(value.Attribute) is { } cell ? $"{cell.display} {colour}+{Write(cell, value.Value)}{(colour.Length > 0 ? "[-]" : "")}" : ""));

    /// <summary>A bonus as tables have it: "1,80|2,12".</summary>
    public static IEnumerable<(int Attribute, float Value)> Read(string? bonus, int times = 1) =>
        TableText.Rows(bonus).Where(static part => part.Length > 1).Select(part => ((int)part[0], (float)part[1] * times));

    public static string Cost(string cost) => string.Join("，", ResourceValue.ParseAll(cost)
        .Select(static price => $"{GoodsLook.Of(price.ToValueByBID())?.Name} {StringHelper.Short(price.num)}"));

    static string Write(XmlNumericBaseCell cell, float value) => cell.IsAmount ? $"{(long)value}" : cell.Say(Math.Round(value, 1));
}
