namespace Sixfold;

/// <summary>What the number of complete groups gives.</summary>
[ForScripts]
public sealed class XmlHandbookTarget : IXmlRecord
{
    public int id;
    public string info;
    public int type;
    public string couple_group;
}
