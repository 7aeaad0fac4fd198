namespace Sixfold;

/// <summary>A kind of fight in the mirror.</summary>
[ForScripts]
public sealed class XmlAttributeGameLevel : IXmlRecord
{
    public int id;

    /// <summary>What it earns.</summary>
    public int level_num;
    public string reward;
    public string rule;

    /// <summary>The opponent's part of the player's power.</summary>
    public string difficulty;
}
