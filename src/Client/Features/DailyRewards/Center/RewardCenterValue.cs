namespace Sixfold;

/// <summary>Rewards that wait for the player.</summary>
[ForScripts]
public sealed class RewardCenterValue
{
    public int tid;
    public int ctype;
    public string title;
    public string content;
    public int status;

    /// <summary>Since when, in seconds.</summary>
    public long mtime;
    public List<ResourceValue> rewarddata = [];
}
