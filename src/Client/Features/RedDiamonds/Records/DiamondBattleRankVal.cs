namespace Sixfold;

/// <summary>Somebody in the ranking of red diamonds.</summary>
[ForScripts]
public sealed class DiamondBattleRankVal
{
    /// <summary>The hero whose head he has; empty for nobody.</summary>
    public string headid = "";
    public string serverid = "";
    public string familyName = "";
    public string nickname = "";

    /// <summary>Red diamonds that he has dug.</summary>
    public int goldNum;

    /// <summary>Of his guild's banner, as <see cref="UIPatternItemRenderer"/> takes it.</summary>
    public string pattern = "";
    public int rank;

    /// <summary>Seconds until he is shown.</summary>
    public double delay;

    internal XmlHero? Hero => int.TryParse(headid, out var hero) ? XmlModel.Get<XmlHero>(hero) : null;
}
