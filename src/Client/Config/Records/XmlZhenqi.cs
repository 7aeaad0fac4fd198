/*
 * Holds one row of its item table, with limits, experience and exchange cost as numbers and
 * quality_cost as raw text.
 */
namespace Sixfold;

[ForScripts]
public sealed class XmlZhenqi : IXmlRecord
{
    public int id;
    public string name;
    public string head_icon;
    public int major_type;
    public int quality;
    public int qualifications;
    public int minor_type;
    public string minor_display;
    /// <summary>
    /// Ends in the letter l, whereas base_attr1 in XmlItemTreasure ends in the digit 1; the
    /// attribute has to match it exactly.
    /// </summary>
    public string base_attrl;
    public int upgrade_able;
    public int level_limit;
    public int value_exp;
    public int levelup_id;
    public int exchange_able;
    public int exchange_cost;
    public int quality_up;
    public int quality_lv;
    public string quality_cost;
    public int suit;
}
