namespace Sixfold;

[ForScripts]
public sealed class XmlNumericBaseCell : IXmlRecord
{
    public int id;
    public string display;
    public float num_type;
    public string display_st;
    public int xishu;
}
