namespace Sixfold;

/// <summary>Attributes as tables write them, "1,200|12,30", in the units of attribute maps.</summary>
static class TableAttributes
{
    /// <summary>Tables write rates in thousandths, and all else as it is.</summary>
    public static float Scale(this ITables tables, int attribute, float value) =>
        tables.Find<XmlNumericBaseCell>(attribute) is { IsAmount: false } ? value / 1000 : value;

    /// <summary>Adds each attribute of the text that the map has.</summary>
    public static void AddTo(this ITables tables, Dictionary<int, float> map, string? text, float times = 1)
    {
        foreach (var row in TableText.Rows(text))
            if (row is [var attribute, var value, ..])
                tables.AddTo(map, (int)attribute, (float)value * times);
    }

    public static void AddTo(this ITables tables, Dictionary<int, float> map, int attribute, float value)
    {
        if (map.ContainsKey(attribute))
            map.AddKnown(attribute, tables.Scale(attribute, value));
    }

    /// <summary>Adds amounts as they stand, also of rates.</summary>
    public static void AddUnscaled(Dictionary<int, float> map, string? text, float times = 1)
    {
        foreach (var row in TableText.Rows(text))
            if (row is [var attribute, var value, ..])
                map.AddKnown((int)attribute, (float)value * times);
    }
}
