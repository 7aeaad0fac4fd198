namespace Sixfold;

/// <summary>What boxes are shown with.</summary>
[ForScripts]
public sealed class XmlShowBaoxiang : IXmlRecord
{
    public int id;
    public string name;

    /// <summary>Things, as tables write them.</summary>
    public string show;
}
