namespace Sixfold;

/// <summary>A price in the store for red diamonds.</summary>
[ForScripts]
public sealed class XmlRedShop : IXmlRecord
{
    public int id;

    /// <summary>Kind and id of what is paid with.</summary>
    public string spend_type;
    public int spend_num;
}
