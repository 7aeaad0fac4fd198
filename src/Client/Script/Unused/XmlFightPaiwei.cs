namespace Sixfold;

/// <summary>What further attempts cost in the race for ranks.</summary>
[ForScripts]
public sealed class XmlFightPaiwei : IXmlRecord
{
    public int id;
    public int fight_buy;
}
