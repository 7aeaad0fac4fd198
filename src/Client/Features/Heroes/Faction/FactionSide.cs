/*
 * Turns one row of the association table into the costs and texts of a side. Of picks the columns
 * by type and caps the level at LastLevel; Describe later formats what Of kept, with one line for
 * each attribute.
 */
using System.Globalization;

namespace Sixfold;

/// <summary>One of the two sides that a hero can join, at one level.</summary>
sealed record FactionSide(string Name, string Costs, string Refund, int Effect, string Gain, string Loss, string Attributes)
{
    public const int LastLevel = 50;

    /// <param name="type">1 or 2.</param>
    public static FactionSide? Of(int type, int level) => XmlModel.Get<XmlAssociation>(Math.Min(level, LastLevel)) is not { } row ? null
        : type == 1 ? new("合纵", row.yingxiong_cost, row.yingxiong_reset, row.yingxiong_effect, row.yingxiong_detail_1, row.yingxiong_detail_2, row.add_num)
        : new("连横", row.guairen_cost, row.guairen_reset, row.guairen_effect, row.guairen_detail_1, row.guairen_detail_2, row.add_num);

    /// <summary>What it does for who belongs to it.</summary>
    public string Describe()
    {
        // Effect counts tenths of a percent: 15 is printed as 1.5%.
        var percent = (Effect / 10f).ToString("G7", CultureInfo.InvariantCulture);
        return $"{Gain}{ColorConfig.GreenString}+{percent}%[-]\n{Loss}{CostText.Red}-{percent}%[-]\n[00FF00]{string.Join('\n', TableText.Rows(Attributes).Select(Line).OfType<string>())}";
    }

    /// <summary>
    /// Null for a row with fewer than two numbers or an unknown id, which Describe then drops. What
    /// is no amount counts in tenths of a percent.
    /// </summary>
    static string? Line(double[] attribute) => attribute is not [var id, var value, ..] || XmlModel.Get<XmlNumericBaseCell>((int)id) is not { } cell ? null
        : $"{cell.display}: +" + (cell.IsAmount ? value.ToString(CultureInfo.InvariantCulture) : (value / 10).ToString(CultureInfo.InvariantCulture) + "%");
}
