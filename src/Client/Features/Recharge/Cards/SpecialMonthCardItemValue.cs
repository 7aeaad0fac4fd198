namespace Sixfold;

/// <summary>A level or a day of the advanced card.</summary>
[ForScripts]
public sealed class SpecialMonthCardItemValue
{
    /// <summary>Its <see cref="XmlMonthBallLv"/> or <see cref="XmlMonthBallDay"/>.</summary>
    public object xml;

    /// <summary>0 is not reached yet, 1 can be claimed, 2 has been.</summary>
    public int status;

    /// <summary>The level or the day.</summary>
    public int id;

    internal string Gift => xml is XmlMonthBallLv level ? level.gift : ((XmlMonthBallDay)xml).gift;
}
