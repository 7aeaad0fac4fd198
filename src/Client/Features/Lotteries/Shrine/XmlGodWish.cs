namespace Sixfold;

/// <summary>What wishes bring on one of the four steps: four pools, from the plain to the best. Each thing in them has its weight and # before it.</summary>
[ForScripts]
public sealed class XmlGodWish : IXmlRecord
{
    public int id;

    /// <summary>Per cent of the wishes that lead up to the next step; the others lead back to the first.</summary>
    public int up_weight;
    public string reward_1;
    public string reward_2;
    public string reward_3;
    public string reward_4;
    public string icon_1;
    public string icon_2;
    public string icon_3;
    public string icon_4;

    /// <summary>In gold.</summary>
    public int cost;

    /// <summary>Lamps that each wish brings besides.</summary>
    public int xuyuanling;

    [NotForScripts]
    public IEnumerable<(string Icon, string Reward)> Pools => [(icon_1, reward_1), (icon_2, reward_2), (icon_3, reward_3), (icon_4, reward_4)];
}
