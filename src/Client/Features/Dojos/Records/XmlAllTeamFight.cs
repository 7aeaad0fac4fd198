namespace Sixfold;

/// <summary>A dojo.</summary>
[ForScripts]
public sealed class XmlAllTeamFight : IXmlRecord
{
    public int id;
    public string name = "";

    /// <summary>What it pays the best guild; the first thing is its sign.</summary>
    public string gift = "";
    public int quality;

    /// <summary>Of three places, then for luck, then for taking part.</summary>
    public string[] reward_ = new string[5];
}
