namespace Sixfold;

/// <summary>A box on the way.</summary>
[ForScripts]
public sealed class XmlAttributeGameTreasure : IXmlRecord
{
    public int id;

    /// <summary>One of these lies in it: kind,id,count joined by |.</summary>
    public string random;

    /// <summary>The same without counts, as players see it.</summary>
    public string reward;
}
