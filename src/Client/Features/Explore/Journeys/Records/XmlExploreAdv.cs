namespace Sixfold;

/// <summary>An adventure with two ways out of it.</summary>
[ForScripts]
public sealed class XmlExploreAdv : IXmlRecord
{
    public int id;
    public string name;
    public string dec;

    /// <summary>Both, with a comma between them.</summary>
    public string select_dec;
}
