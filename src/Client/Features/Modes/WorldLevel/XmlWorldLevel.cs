namespace Sixfold;

/// <summary>Who is so many levels below the town gains so many per cent more experience.</summary>
[ForScripts]
public sealed class XmlWorldLevel : IXmlRecord
{
    public int id;
    public int level;
    public int add;
}
