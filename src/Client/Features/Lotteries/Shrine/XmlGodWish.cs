namespace Sixfold;

/// <summary>What wishes bring on one of the four steps: four pools, from the plain to the best. Each thing in them has its weight and # before it.</summary>
[ForScripts]
public sealed class XmlGodWish : IXmlRecord
{
    const int pools = 4;

    public int id;
    public int quality;

    /// <summary>Per cent of the wishes that lead up to the next step; the others lead back to the first.</summary>
    public int up_weight;
    public string[] reward_ = new string[pools];
    public string[] icon_ = new string[pools];

    /// <summary>In gold.</summary>
    public int cost;

    /// <summary>Lamps that each wish brings besides.</summary>
    public int xuyuanling;
}
