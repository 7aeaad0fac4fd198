namespace Sixfold;

/// <summary>What a bow brings.</summary>
[ForScripts]
public sealed class XmlLeaderLike : IXmlRecord
{
    public int id;
    public string reward = "";
    public string reward_2 = "";
}
