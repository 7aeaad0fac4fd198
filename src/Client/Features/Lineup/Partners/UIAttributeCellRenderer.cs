/*
 * Writes one step of a partner's gains: a title chosen by the step's id, the level and the summed
 * attributes. Sum and Write also serve the partner list, which joins several steps into one text.
 */
using System.Globalization;

namespace Sixfold;

/// <summary>One step of what a partner lends the others.</summary>
[ForScripts]
[OnTemplate("Formation/AttributeCellRenderer")]
public sealed class UIAttributeCellRenderer : Cell<PartnerAttributeCellValue>
{
    static readonly string[] titles = ["当前强化：", "强化目标：", "当前进阶：", "进阶目标：", "当前觉醒：", "觉醒目标："];

    [Child("Title")] Label mTitle;
    [Child("Attribute")] Label mAttribute;

    protected override void Show(PartnerAttributeCellValue step)
    {
        var isNow = step.id % 2 == 1;
        // A level of -1 means that no further step exists and is shown as "Max".
        mTitle.Text = ColorConfig.YellowString + TitleOf(step.id) + (step.level == -1 ? ColorConfig.GreenString + "Max" : $"{step.level}");
        mAttribute.Text = Sum(step.attributes) is { Count: > 0 } sums ? (isNow ? ColorConfig.WhiteString : ColorConfig.GreenString) + Write(sums) : "无属性附加";
    }

    /// <summary>
    /// Ids go in pairs, odd for now and even for the goal: 3 gives title 2, "当前进阶：", and 6 gives
    /// title 5, "觉醒目标：".
    /// </summary>
    static string TitleOf(int id) => titles[(id > 4 ? 4 : id > 2 ? 2 : 0) + (id % 2 == 1 ? 0 : 1)];

    /// <summary>By attribute, in the order in which they come.</summary>
    internal static List<KeyValuePair<int, float>> Sum(string attributes)
    {
        var sums = new OrderedDictionary<int, float>();
        foreach (var entry in attributes.Split('|', ';'))
        {
            var fields = entry.Split(',');
            int.TryParse(fields[0], CultureInfo.InvariantCulture, out var id);
            float.TryParse(fields.ElementAtOrDefault(1), CultureInfo.InvariantCulture, out var value);
            // An unreadable id is 0 and skipped, just like the filler "0,0"; a missing amount
            // counts as 0. "0,0|1,200;2,30|1,50" gives 250 for 1 and 30 for 2.
            if (id != 0)
                sums[id] = value + sums.GetValueOrDefault(id);
        }

        return [.. sums];
    }

    internal static string Write(List<KeyValuePair<int, float>> sums, string sign = "+")
    {
        // Attributes without a table row are dropped. Amounts are written as they are, the others
        // as thousandths, so 250 becomes 0.25.
        var lines = sums.Select(sum => XmlModel.Get<XmlNumericBaseCell>(sum.Key) is { } row ? $"{row.display}: {sign}{row.Write(row.IsAmount ? sum.Value : sum.Value / 1000)}" : null).OfType<string>().ToList();
        return lines.Count == 0 && sums.Count == 1 ? "暂无加成" : string.Join('\n', lines);
    }
}
