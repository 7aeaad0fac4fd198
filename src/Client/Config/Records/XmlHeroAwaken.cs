/*
 * Keeps three spend and two add columns as text under a numeric id.
 */
namespace Sixfold;

[ForScripts]
public sealed class XmlHeroAwaken : IXmlRecord
{
    public int id;
    public string awaken_spend;
    public string special_spend;
    public string nomal_spend;
    public string add_baseskill;
    public string add_awaken_skill;
}
