namespace Sixfold;

/// <summary>A skill that several heroes make together.</summary>
[ForScripts]
public sealed class XmlLinkage : IXmlRecord
{
    public int id;
    public string name;
    public string icon;

    /// <summary>On the bar of a fight.</summary>
    public string icon_1;
    public int quality;
    public int open_limit;
    public int level_limit;
    public string png_name;

    /// <summary>Fills the stage as the skill begins.</summary>
    public string link_effect;

    /// <summary>Pictures of the name's characters, with commas.</summary>
    public string link_brushes;
    public string levelup_cost;
    public string levelup_coins;
    public string info;
    public string tablet_effect;
    public string cell_group;
    public string addition_pre;
    public string part_sat;
    public string part_name;
}
