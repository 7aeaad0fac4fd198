namespace Sixfold;

/// <summary>A rung of the ladder of practice.</summary>
[ForScripts]
public sealed class XmlZhenqiChoose : IXmlRecord
{
    public int id;
    public int quality;
    public string zhenqi_cost;
}
