using System.Globalization;

namespace Sixfold;

/// <summary>What the rune stones of one line-up slot give together.</summary>
public sealed class StoneCalculator(ITables tables, AttributeScripts? scripts = null)
{
    /// <param name="stones">Those of the slot, with the main attributes that their levels have raised.</param>
    public Dictionary<int, float> CalculateAttribute(int hpos, IEnumerable<StoneValue> stones)
    {
        var sum = new Dictionary<int, float>();
        var sets = new OrderedDictionary<int, int>();
        foreach (var stone in stones)
        {
            if (stone.property_add is { } main)
                Add(sum, main.type, main.value);
            foreach (var other in stone.stone_add_data ?? [])
                if (other is not null)
                    Add(sum, other.type, other.value);
            if (tables.Find<XmlFushi>(stone.item_id) is { } template)
                sets[template.suit] = sets.GetValueOrDefault(template.suit) + 1;
        }

        foreach (var (set, count) in sets)
            if (count >= 2)
                AddSet(sum, set, count);
        scripts?.Add(StoneHelper.onCalculateStone, hpos, sum);
        return sum;
    }

    /// <summary>Stones write per cents as they are; only other rates are in thousandths.</summary>
    void Add(Dictionary<int, float> sum, int attribute, string? text)
    {
        if (float.TryParse(text, NumberStyles.Float, CultureInfo.InvariantCulture, out var value) && float.IsFinite(value)
            && tables.Find<XmlNumericBaseCell>(attribute) is { } cell)
            sum.Raise(attribute, cell.num_type is 1 or 2 ? value : value / 1000);
    }

    /// <summary>"2,1,500|4,2,300": how many stones, and what they add.</summary>
    void AddSet(Dictionary<int, float> sum, int set, int count)
    {
        foreach (var bonus in TableText.Rows(tables.Find<XmlFushiSet>(set)?.suit))
            if (bonus is [var needed, var attribute, var value, ..] && needed <= count && tables.Find<XmlNumericBaseCell>((int)attribute) is { } cell)
                sum.Raise(cell.id, cell.IsAmount ? (float)value : (float)value / 1000);
    }
}
