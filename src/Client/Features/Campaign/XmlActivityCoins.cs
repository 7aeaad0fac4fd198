namespace Sixfold;

/// <summary>What a blow of some strength shakes out of the god of fortune, in words.</summary>
[ForScripts]
public sealed class XmlActivityCoins : IXmlRecord
{
    public string damage_rate;
    public string rewards_coins;
}
