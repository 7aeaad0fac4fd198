namespace Sixfold;

/// <summary>A mode in the hub.</summary>
[ForScripts]
public sealed class ActivityValue : HubCard
{
    /// <summary>Days until it opens.</summary>
    public int time;
}
