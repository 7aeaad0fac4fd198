namespace Sixfold;

/// <summary>A boss that a guild wears down together.</summary>
[ForScripts]
public sealed class XmlBpDungeon : IXmlRecord
{
    public int id;
    public string name = "";
    public string head_icon = "";

    /// <summary>Of the textures of campaign and guild alike.</summary>
    public string cover_image = "";

    /// <summary>What may lie about there.</summary>
    public string mission_rewards = "";

    /// <summary>The stages after it and before it; 0 for none.</summary>
    public int next_eliteid;
    public int before_eliteid;

    /// <summary>What every member gets when it has fallen.</summary>
    public string pass_gift = "";
    public int hero_id;

    /// <summary>Of a battle of teams before him: how many go, against how many troops and whom, and the silver it brings.</summary>
    public int team_num;
    public int army_num_simple;
    public string army_show = "";
    public int coins;
}
