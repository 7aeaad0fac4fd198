namespace Sixfold;

/// <summary>A hero whom others of the same aptitude can be exchanged for.</summary>
[ForScripts]
public sealed class XmlHeroExchange : IXmlRecord
{
    public int id;

    /// <summary>The aptitude.</summary>
    public int quality;
    public int hero_id;
    public string name;
}
