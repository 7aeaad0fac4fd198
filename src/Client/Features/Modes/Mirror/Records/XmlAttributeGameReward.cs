namespace Sixfold;

/// <summary>A box that is bought with what fights earn.</summary>
[ForScripts]
public sealed class XmlAttributeGameReward : IXmlRecord
{
    public int id;

    /// <summary>Its price, by which requests name it.</summary>
    public int exchang_num;

    /// <summary>One of these lies in it: kind,id,count joined by |.</summary>
    public string random;
    public string name;

    /// <summary>The same without counts, as players see it.</summary>
    public string reward;
}
