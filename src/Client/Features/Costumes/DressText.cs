namespace Sixfold;

static class DressText
{
    const float gap = 5;

    /// <summary>The level stands right behind the name, which stays in the middle.</summary>
    public static void WriteTitle(Label name, Label level, XmlDress row, int reached)
    {
        name.WriteName(row.name, row.quality);
        level.Text = $"+{reached}";
        level.Object.X = name.Object.X + name.PrintedSize.X / 2 + gap;
    }

    /// <summary>A line for each value.</summary>
    public static string Lines(XmlDress row, int level) => Lines(DressRules.Values(row, level));

    public static string Lines(IEnumerable<(int Attribute, float Value)> values, string colour = "", string between = ": ") => string.Join('\n', values
        .Select(value => XmlModel.Get<XmlNumericBaseCell>(value.Attribute) is { } cell ? $"{cell.display}{between}{colour}+{Write(cell, value.Value)}{(colour.Length > 0 ? "[-]" : "")}" : ""));

    /// <summary>What one level adds, in few words and without what stays as it is.</summary>
    public static string Growth(XmlDress row) => string.Join('\n', DressRules.Values(row, 1).Zip(DressRules.Values(row, 0), static (grown, start) => (grown.Attribute, Value: grown.Value - start.Value))
        .Where(static value => value.Value > 0).Select(static value => XmlModel.Get<XmlNumericBaseCell>(value.Attribute) is { } cell ? $"{cell.display_st} +{Write(cell, value.Value)}" : ""));

    static string Write(XmlNumericBaseCell cell, float value) => cell.IsAmount ? $"{(long)value}" : cell.Say(Math.Round(value, 1));
}
