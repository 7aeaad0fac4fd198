/*
 * Holds rows keyed by lv, with matching yingxiong and guairen columns.
 */
namespace Sixfold;

[ForScripts]
public sealed class XmlAssociation : IXmlRecord
{
    public int lv;
    public string yingxiong_cost;
    public string guairen_cost;
    public string yingxiong_buff;
    public int yingxiong_effect;
    public string guairen_buff;
    public int guairen_effect;
    public string yingxiong_reset;
    public string guairen_reset;
    /// <summary>
    /// Numbered by hand, because an array field would look for yingxiong_detail_1 without its last
    /// underscore.
    /// </summary>
    public string yingxiong_detail_1;
    public string yingxiong_detail_2;
    public string guairen_detail_1;
    public string guairen_detail_2;
    public string add_num;
}
