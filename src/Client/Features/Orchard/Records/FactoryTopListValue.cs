namespace Sixfold;

/// <summary>Somebody who grows peaches.</summary>
[ForScripts]
public sealed class FactoryTopListValue
{
    /// <summary>Where his tree stands; 0 without one. In the week's ranking the region that his reward is for.</summary>
    public int region_id;
    public int page_id;
    public int page_pos;

    /// <summary>Reputation.</summary>
    public int kb;
    public string accountid = "";
    public string nickname = "";
    public string family_name = "";
    public int level;
    public long power;
    public int hero_id;

    /// <summary>His rank.</summary>
    public int order;

    /// <summary>Peaches of this week.</summary>
    public int exp;

    /// <summary>Not sent, like the next one: what was asked for.</summary>
    public int checkRegion;
    public int checkType;
}
