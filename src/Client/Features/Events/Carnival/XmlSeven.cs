namespace Sixfold;

/// <summary>A day of the carnival.</summary>
[ForScripts]
public class XmlSeven : IXmlRecord
{
    public int day;
    public int id1;
    public int id2;
    public int id3;
    public string id4;
    public string id5;

    /// <summary>What the last day lets the player choose from.</summary>
    public string id6;

    /// <summary>The names of both lists of tasks.</summary>
    public string misstion_name;
}
