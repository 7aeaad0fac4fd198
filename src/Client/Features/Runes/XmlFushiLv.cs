namespace Sixfold;

/// <summary>A level of rune stones of one quality.</summary>
[ForScripts]
public sealed class XmlFushiLv : IXmlRecord
{
    public int id;
    public int lv;
    public int quality;

    /// <summary>From this level to the next.</summary>
    public int need_exp;
    public string refine_coin;

    /// <summary>What such a stone feeds another one with.</summary>
    public int cost_exp;
    public int exp_min;
    public int exp_max;
}
