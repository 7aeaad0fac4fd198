namespace Sixfold;

/// <summary>A level of the furnace.</summary>
[ForScripts]
public sealed class XmlFactoryWork : IXmlRecord
{
    public int id;

    /// <summary>Peaches to the next one.</summary>
    public int need_num;

    /// <summary>Of the orchard's money, in an hour.</summary>
    public int output_vgold;
}
