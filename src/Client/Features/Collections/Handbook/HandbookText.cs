/*
 * Turns attribute and amount pairs into readable text by way of the attribute table, leaving out
 * attributes without a row there.
 */
namespace Sixfold;

static class HandbookText
{
    /// <summary>"1,200|2,30" or with ";" between them, in words.</summary>
    public static string Gains(string attributes, string between = " ") => string.Join(between, TableText.Rows(attributes.Replace(';', '|'))
        .Select(static gain => XmlModel.Get<XmlNumericBaseCell>((int)gain[0]) is { } cell ? $"{cell.display}: +{cell.Say(gain[1])}" : "").Where(static gain => gain.Length > 0));
}
