namespace Sixfold;

/// <summary>What a level of the leader's prestige adds in fights between people. Attribute and amount, several with "|" between them.</summary>
[ForScripts]
public sealed class XmlLeaderAdd : IXmlRecord
{
    public int lv;
    public int need_exp;
    public string leader_add = "";
    public string all_add = "";
    public string own_add = "";
}
