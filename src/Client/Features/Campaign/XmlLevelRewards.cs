/*
 * Holds a table row that pairs a needed level with its rewards as text.
 */
namespace Sixfold;

[ForScripts]
public sealed class XmlLevelRewards : IXmlRecord
{
    public int id;
    public int need_level;
    public string level_rewards;
}
