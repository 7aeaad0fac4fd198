namespace Sixfold;

/// <summary>A hero who can be asked for a lesson, which brings pieces of him.</summary>
[ForScripts]
public sealed class XmlHeroFight : IXmlRecord
{
    public int id;
    public int hero_id;
    public string hero_name;
    public int race;
    public int order;

    /// <summary>Tokens for each fight.</summary>
    public int cost;
    public int open_lv;
    public int hero_piece;
    public int need_piece;
    public int fight_message;

    /// <summary>From this VIP level on twelve fights can be had at once.</summary>
    public int vip;
}
