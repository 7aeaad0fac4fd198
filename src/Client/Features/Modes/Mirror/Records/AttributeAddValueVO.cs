namespace Sixfold;

[ForScripts]
public sealed class AttributeAddValueVO
{
    /// <summary>Key of <see cref="XmlNumericBaseCell"/>.</summary>
    public int type;

    /// <summary>As tables write it.</summary>
    public string value = "";

    internal string Describe() => XmlModel.Get<XmlNumericBaseCell>(type) is { } cell && double.TryParse(value, out var amount) ? $"{cell.display}: +{cell.WriteStored(amount)}" : "";
}
