namespace Sixfold;

/// <summary>One page of trees, and how the player stands.</summary>
[ForScripts]
public sealed class OpenFactoryInfoListValue
{
    public ActionResult actionResult;

    /// <summary>The player's own tree; empty without one.</summary>
    public List<FactoryUserInfoValue> selfinfo = [];

    /// <summary>Sixteen, by their places.</summary>
    public List<FactoryPageInfoValue> pageinfo = [];

    /// <summary>The last one is the abandoned orchard.</summary>
    public int totalpage;
    public long nowtime;

    /// <summary>The player's own.</summary>
    public string accountid = "";

    /// <summary>Of today: the first one says how many attempts were bought, the fifth how many are free, the sixth how many still bring something.</summary>
    public List<int> fight = [];

    /// <summary>What waits for the player since he was robbed.</summary>
    public FactoryBagValue? bag;

    /// <summary>Reputation, -100 to 100.</summary>
    public int kb;

    /// <summary>Not sent, like the next one.</summary>
    public int page;
    public int region;
}
