namespace Sixfold;

[ForScripts]
public sealed class XmlDragon : IXmlRecord
{
    public int id;
    public string name;
    public int hp;

    /// <summary>What the last tap brings.</summary>
    public string gift;

    /// <summary>VIP level from which on all attempts can be used at once.</summary>
    public int need_vip;
}
