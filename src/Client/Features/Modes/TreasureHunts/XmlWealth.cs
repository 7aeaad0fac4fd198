/*
 * Holds one treasure map's settings; TreasureMapDescription reads army_show to draw the guards.
 */
namespace Sixfold;

[ForScripts]
public sealed class XmlWealth : IXmlRecord
{
    public int id;
    public string name;
    public int map;
    public int dungeon_type;
    public int team_num;
    public int cost_energy;
    public int general_soul;
    public int coins;
    public string mission_rewards;
    public string army_show;
}
