namespace Sixfold;

/// <summary>What so many wins of a day bring.</summary>
[ForScripts]
public sealed class XmlFightDayAward : IXmlRecord
{
    public int id;
    public string info;

    /// <summary>Wins.</summary>
    public int get_award;

    /// <summary>Two resources.</summary>
    public string award;
    public string award_display;
}
