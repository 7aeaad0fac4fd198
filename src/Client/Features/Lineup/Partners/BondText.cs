/*
 * Turns a row of the bond table into a line of text, with the name first and then each gain it has
 * a label for.
 */
using System.Globalization;

namespace Sixfold;

/// <summary>What a bond gives, in one line.</summary>
static class BondText
{
    /// <summary>
    /// Gains in attributes that are not listed here are left out of the text.
    /// </summary>
    static readonly Dictionary<int, string> gains = new()
    {
        [AttributeId.HpRate] = "生命+",
        [AttributeId.AttackRate] = "攻击+",
        [AttributeId.PhysicalDefenceRate] = "物防+",
        [AttributeId.MagicDefenceRate] = "法防+",
    };

    /// <summary>"桃园: 生命+10% 攻击+5%"; tables count in thousandths.</summary>
    public static string Of(string id)
    {
        if (XmlModel.Get<XmlUnion>(id) is not { } row)
            return "";
        var text = row.name + ": ";
        // Entries with fewer than two fields or without readable numbers are skipped. Whole
        // division drops the last digit, so 105 thousandths become "10%".
        foreach (var gain in TableText.Words(row.attribute_type))
            if (gain is [var attribute, var amount, ..] && int.TryParse(attribute, CultureInfo.InvariantCulture, out var kind) && gains.TryGetValue(kind, out var name)
                && int.TryParse(amount, CultureInfo.InvariantCulture, out var thousandths))
                text += $"{name}{thousandths / 10}% ";
        return text;
    }
}
