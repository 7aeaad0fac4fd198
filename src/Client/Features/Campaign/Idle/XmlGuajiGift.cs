namespace Sixfold;

/// <summary>A box for stages that the idle line-up has beaten.</summary>
[ForScripts]
public sealed class XmlGuajiGift : IXmlRecord
{
    public int id;
    public string gift;

    /// <summary>0 after the last.</summary>
    public int next_gift;
}
