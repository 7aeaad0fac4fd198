namespace Sixfold;

/// <summary>What the advanced card gives on a day, the day of its purchase being the first.</summary>
[ForScripts]
public sealed class XmlMonthBallDay : IXmlRecord
{
    public int day;
    public string gift;
}
