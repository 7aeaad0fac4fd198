using System.Globalization;

namespace Sixfold;

/// <summary>Something that VIP levels may do, or do more often.</summary>
[ForScripts]
public sealed class XmlVipDesc : IXmlRecord
{
    /// <summary>The level that the first number is for.</summary>
    public const int FirstLevel = 4;

    public int id;

    /// <summary>1 for a number, 2 for yes or no.</summary>
    public int type;
    public string desc;
    public string desc_num;

    /// <summary>What the level has; 0 when the row doesn't say.</summary>
    [NotForScripts]
    public int At(int level) =>
        desc_num.Split(',') is var numbers && level >= FirstLevel && level - FirstLevel < numbers.Length && int.TryParse(numbers[level - FirstLevel], CultureInfo.InvariantCulture, out var number) ? number : 0;
}
