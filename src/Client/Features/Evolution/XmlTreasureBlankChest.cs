namespace Sixfold;

/// <summary>The box that opens for skill at evolving.</summary>
[ForScripts]
public sealed class XmlTreasureBlankChest : IXmlRecord
{
    public int id;
    public string Info;
    public string spend;
    public string gain;
}
