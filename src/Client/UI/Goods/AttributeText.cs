namespace Sixfold;

/// <summary>How screens write the amount of an attribute.</summary>
static class AttributeText
{
    /// <summary>As tables have it: thousandths become per cent.</summary>
    public static string Say(this XmlNumericBaseCell cell, double value) =>
        cell.IsAmount ? TypeHelper.ToString((float)value) : TypeHelper.ToString((float)(value / 10)) + "%";
}
