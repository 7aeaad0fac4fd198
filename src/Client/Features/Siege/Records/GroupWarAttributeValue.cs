namespace Sixfold;

/// <summary>By how much an attribute is raised.</summary>
[ForScripts]
public sealed class GroupWarAttributeValue
{
    /// <summary>The key of its <see cref="XmlNumericBaseCell"/>.</summary>
    public string type = "";
    public string value = "";
}
