namespace Sixfold;

/// <summary>One way to wash a rune stone.</summary>
[ForScripts]
public sealed class XmlFushiWish : IXmlRecord
{
    public int id;
    public string type;
    public int time;
    public string cost;
    public int help_type;
    public int vip_limit;
}
