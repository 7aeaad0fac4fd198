namespace Sixfold;

/// <summary>A place of the wheel.</summary>
[ForScripts]
public sealed class XmlGemReward : IXmlRecord
{
    public int id;
    public string name;
    public string info;
    public string icon;
}
