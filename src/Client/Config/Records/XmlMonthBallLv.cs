namespace Sixfold;

/// <summary>What the advanced card gives at a level.</summary>
[ForScripts]
public sealed class XmlMonthBallLv : IXmlRecord
{
    public int lv;
    public string gift;
}
