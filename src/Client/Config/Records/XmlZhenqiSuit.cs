namespace Sixfold;

[ForScripts]
public sealed class XmlZhenqiSuit : IXmlRecord
{
    public int id;
    public string name;
    public string effect_2;
    public string effect_4;
    public string effect_6;
    public string effect_8;
    public string include;
}
