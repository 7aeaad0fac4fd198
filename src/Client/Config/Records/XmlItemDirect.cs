/*
 * Holds one row of an item table. TableLayout fills it by matching attribute names to field names,
 * so renaming a field alone leaves it unfilled.
 */
namespace Sixfold;

[ForScripts]
public sealed class XmlItemDirect : IXmlRecord
{
    /// <summary>
    /// TableLayout takes the row's key from the first field, and TableReader drops a row whose key
    /// is empty.
    /// </summary>
    public int id;
    public string name;
    public string info;
    public string head_icon;
    public int major_type;
    public int minor_type;
    public int quality;
    public int sell_able;
    public int sell_type;
    public int sell_num;
    public int max_stack;
    public int award_gifts;
    public int need_item;
    public int need_item_num;
    public string use_box;
    public int list_sort;
    public string preview;
    public int buy_shop;
    public int award_exp;
}
