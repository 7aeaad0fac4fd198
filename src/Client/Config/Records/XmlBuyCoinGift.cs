namespace Sixfold;

/// <summary>A box that opens after so many uses of the bowl in a day.</summary>
[ForScripts]
public sealed class XmlBuyCoinGift : IXmlRecord
{
    public int time;
    public string gift;
}
