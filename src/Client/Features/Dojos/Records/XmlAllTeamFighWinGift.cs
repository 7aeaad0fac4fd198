namespace Sixfold;

/// <summary>A gift for a number of victories on one day.</summary>
[ForScripts]
public sealed class XmlAllTeamFighWinGift : IXmlRecord
{
    /// <summary>The number.</summary>
    public int id;
    public string reward = "";
}
