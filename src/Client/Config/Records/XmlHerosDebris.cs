/*
 * Ties debris to a hero through compose_hero_id, with compose_num as the count.
 */
namespace Sixfold;

[ForScripts]
public sealed class XmlHerosDebris : IXmlRecord
{
    public int id;
    public string name;
    public int major_type;
    public int compose_num;
    public int compose_hero_id;
    public int max_stack;
    public int sell_able;
}
