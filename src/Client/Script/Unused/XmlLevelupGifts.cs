namespace Sixfold;

/// <summary>What a new level gives at once.</summary>
[ForScripts]
public sealed class XmlLevelupGifts : IXmlRecord
{
    public int level;
    public int energy_gift;
    public int endurance_gift;
    public int gold_gift;
}
