namespace Sixfold;

/// <summary>What further attempts of a day cost in the hero ranking.</summary>
[ForScripts]
public sealed class XmlFightJifen : IXmlRecord
{
    public int id;
    public int refresh_buy;
    public int fight_buy;
}
