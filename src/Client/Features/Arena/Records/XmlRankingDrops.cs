namespace Sixfold;

/// <summary>What ranks bring every evening.</summary>
[ForScripts]
public sealed class XmlRankingDrops : IXmlRecord
{
    /// <summary>The last rank that it is for.</summary>
    public int ranking;
    public int rewards_level;
    public string rewards_item = "";

    /// <summary>The next better row's rank and reward; 0 for the last row, which everybody behind gets.</summary>
    public int next_ranking;
    public string next_rewards_item = "";
}
