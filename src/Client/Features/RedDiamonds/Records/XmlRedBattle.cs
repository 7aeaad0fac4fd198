namespace Sixfold;

/// <summary>A field of mines.</summary>
[ForScripts]
public sealed class XmlRedBattle : IXmlRecord
{
    /// <summary>The row of the field in which players dig.</summary>
    public const int Mine = 4;

    public int id;
    public string name;

    /// <summary>Where the mines lie around the middle: "x,y" with "|" between them.</summary>
    public string location;
    public int mine_num;

    /// <summary>What they hold, the poorest first.</summary>
    public string red_rewars;
}
