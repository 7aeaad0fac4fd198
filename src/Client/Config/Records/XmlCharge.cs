/*
 * Describes a charge by id; the price is a float, while coins and gifts are whole numbers, and pid
 * is text.
 */
namespace Sixfold;

[ForScripts]
public sealed class XmlCharge : IXmlRecord
{
    public int id;
    public int charge_type;
    public float price;
    public int coins_num;
    public int gave_num;
    public int gave_num_days;
    public string pid;
    public int desc_before;
    public int gave_num_before;
    public int desc_after;
    public int gave_num_after;
    public int gave_num2;
}
