using System.Globalization;

namespace Sixfold;

/// <summary>Reads the fields of skill cells: values with commas between them. What is missing or no number counts as 0.</summary>
static class SkillText
{
    public static string[] Fields(string? text) => string.IsNullOrEmpty(text) ? [] : text.Split(',');

    public static string Word(this string[] fields, int index) => index < fields.Length ? fields[index] : "0";

    public static float Number(this string[] fields, int index) =>
        index < fields.Length && float.TryParse(fields[index], NumberStyles.Float, CultureInfo.InvariantCulture, out var number) && float.IsFinite(number) ? number : 0;

    public static int Whole(this string[] fields, int index) => (int)fields.Number(index);

    public static Vector2 Place(this string[] fields, int index) => new(fields.Number(index), fields.Number(index + 1));
}
