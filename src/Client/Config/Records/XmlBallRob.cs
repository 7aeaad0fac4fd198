/*
 * Holds rows whose key is can_rob, the first field, not an id.
 */
namespace Sixfold;

[ForScripts]
public sealed class XmlBallRob : IXmlRecord
{
    public int can_rob;
    public string building_change;
    public int recover_time;
    public int state_up;
}
