namespace Sixfold;

/// <summary>What it adds to a harvest to have held the tree for so long.</summary>
[ForScripts]
public sealed class XmlFactoryTimeAdd : IXmlRecord
{
    public int id;

    /// <summary>In seconds.</summary>
    public int time;

    /// <summary>As a fraction.</summary>
    public string add;
}
