namespace Sixfold;

/// <summary>Silver that the bowl gives for one use, by the player's level.</summary>
[ForScripts]
public sealed class XmlBuyCoin : IXmlRecord
{
    public int lv;
    public int get_coin;
}
