namespace Sixfold;

/// <summary>A price in the store for god jade.</summary>
[ForScripts]
public sealed class XmlGvGShop : IXmlRecord
{
    public int id;

    /// <summary>kind,id</summary>
    public string spend_type = "";
    public int spend_num;
}
