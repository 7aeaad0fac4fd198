namespace Sixfold;

/// <summary>A chest that opens with the points of a day.</summary>
[ForScripts]
public sealed class XmlEverydayGift : IXmlRecord
{
    public int id;
    public int vitality_limit;
    public string vitality_reward;
}
