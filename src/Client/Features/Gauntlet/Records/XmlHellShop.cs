namespace Sixfold;

/// <summary>What one of the goods costs at the merchant behind the passes.</summary>
[ForScripts]
public sealed class XmlHellShop : IXmlRecord
{
    public int id;

    /// <summary>"kind,id".</summary>
    public string spend_type;
    public int spend_num;
}
