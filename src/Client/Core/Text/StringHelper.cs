using System.Globalization;

namespace Sixfold;

[ForScripts]
public static class StringHelper
{
    /// <summary>Short text of a large count, in units of 万 and 亿 with one decimal.</summary>
    public static string FormatNumber(int value) => Format(value, "0.0");

    /// <summary>The same with two decimals, as battle power is written: 14.40万.</summary>
    public static string FormatNumber(long value) => Format(value, "0.00");

    /// <summary>The same without zeros at the end, as prices and counts are written: 1.05万, 2亿.</summary>
    public static string Short(long value) => Format(value, "0.##");

    /// <summary>Rounded, without anything behind the point.</summary>
    internal static string Whole(float value) => value.ToString("0", CultureInfo.InvariantCulture);

    // Single precision and the rounding of its seven digits are part of what players see: 10500 reads 1.1万.
    static string Format(long value, string format)
    {
        if (value <= 9999)
            return value.ToString(CultureInfo.InvariantCulture);
        var isLarge = value >= 100_000_000;
        var shown = (float)value / 10000f;
        if (isLarge)
            shown /= 10000f;
        return SevenDigits(shown).ToString(format, CultureInfo.InvariantCulture) + (isLarge ? "亿" : "万");
    }

    /// <summary>A part of something as tables write it, such as "0.155"; 0 when it says something else.</summary>
    internal static float Part(string? text) => float.TryParse(text, CultureInfo.InvariantCulture, out var part) ? part : 0;

    /// <summary>0.155 reads 15.5%.</summary>
    internal static string Percent(float part) => SevenDigits(part * 100).ToString("0.#####", CultureInfo.InvariantCulture) + "%";

    /// <summary>What single precision is good for.</summary>
    internal static decimal SevenDigits(float number) =>
        decimal.Parse(number.ToString("E6", CultureInfo.InvariantCulture), NumberStyles.Float, CultureInfo.InvariantCulture);
}
