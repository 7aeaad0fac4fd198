namespace Sixfold;

/// <summary>A line of rewards of the older board.</summary>
[ForScripts]
public sealed class BoardsRewardInfoValue
{
    /// <summary>What they are for.</summary>
    public string od = "";

    /// <summary>kind,id,count, up to three joined by ":".</summary>
    public string ow = "";
}
