namespace Sixfold;

/// <summary>Things that belong together, and what all of them give.</summary>
[ForScripts]
public sealed class XmlHandbookCell : IXmlRecord
{
    public int id;
    public int type;
    public string couple_cell;
    public string attribute;
}
