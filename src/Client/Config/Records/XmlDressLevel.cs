namespace Sixfold;

[ForScripts]
public sealed class XmlDressLevel : IXmlRecord
{
    public int id;

    /// <summary>What each level costs, the first one first.</summary>
    public string?[] LV = new string[201];
}
