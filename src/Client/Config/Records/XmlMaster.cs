/*
 * Holds one row of targets and levels; level_id and level_point stay raw text.
 */
namespace Sixfold;

[ForScripts]
public sealed class XmlMaster : IXmlRecord
{
    public int id;
    public int reach_target;
    public int reach_level;
    public int level_level;
    public string level_id;
    public string level_point;
}
