namespace Sixfold;

/// <summary>One line of what collections give to everybody in the line-up.</summary>
public sealed record CollectionSum(string Name, string Amount)
{
    /// <summary>Life, attack, the two defences, final damage and its reduction.</summary>
    static readonly int[] attributes = [1, 2, 6, 7, 32, 34];

    /// <param name="lines">How many of the attributes are told.</param>
    public static List<CollectionSum> Of(IEnumerable<(int Attribute, double Amount)> gains, int lines)
    {
        var sums = gains.GroupBy(static gain => gain.Attribute).ToDictionary(static same => same.Key, static same => same.Sum(static gain => gain.Amount));
        return attributes.Take(lines).Select(XmlModel.Get<XmlNumericBaseCell>).OfType<XmlNumericBaseCell>()
            .Select(cell => new CollectionSum(cell.display_st + ": ", "+" + cell.Say(sums.GetValueOrDefault(cell.id)))).ToList();
    }

    public static IEnumerable<(int Attribute, double Amount)> GainsOf(IEnumerable<CollectionEntry> entries) =>
        entries.Where(static entry => entry.Level > 0).SelectMany(static entry => entry.GainsAt(entry.Level));
}
