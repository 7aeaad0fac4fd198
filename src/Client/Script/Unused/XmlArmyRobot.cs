/*
 * Holds one record: a numeric id, with name and robot_monster_id as text.
 */
namespace Sixfold;

[ForScripts]
public sealed class XmlArmyRobot : IXmlRecord
{
    public int id;
    public string name;
    public string robot_monster_id;
}
