/*
 * Holds one row of a talent table, its effects as raw text and its limits as numbers.
 */
namespace Sixfold;

[ForScripts]
public sealed class XmlTree : IXmlRecord
{
    public int id;
    public int belong;
    public string add_des;
    public string add_num;
    public string skill_des;
    /// <summary>
    /// The spelling is the attribute's name in the lookup, so it can't be changed here alone.
    /// </summary>
    public int skill_tpye;
    public string skill_num;
    public int limit_1;
    public int limit_2;
    public int talent_lv;
    public int if_full;
    public int nororrage;
    public string name;
    public string icon;
    public int skill_quality;
}
