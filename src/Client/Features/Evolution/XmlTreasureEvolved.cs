namespace Sixfold;

/// <summary>What an evolution can bring, and what remains when it fails.</summary>
[ForScripts]
public sealed class XmlTreasureEvolved : IXmlRecord
{
    public int id;
    public string Info;
    public string spend;
    public string random;
    public string fail_gain;
}
