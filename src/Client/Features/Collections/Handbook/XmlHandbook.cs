namespace Sixfold;

/// <summary>A chapter of the handbook.</summary>
[ForScripts]
public sealed class XmlHandbook : IXmlRecord
{
    public int id;
    public string info;
    public int type;
    public string limit;
    public string couple_group;
}
