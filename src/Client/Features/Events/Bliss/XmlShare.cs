namespace Sixfold;

/// <summary>Once so many have reached a level, everybody gets something.</summary>
[ForScripts]
public sealed class XmlShare : IXmlRecord
{
    public int id;
    public int reach_target;
    public int reach_guys;
    public string reach_rewards;
    public string reach_desc;
}
