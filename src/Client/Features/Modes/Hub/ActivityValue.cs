namespace Sixfold;

/// <summary>A mode in the hub.</summary>
[ForScripts]
public sealed class ActivityValue
{
    /// <summary>What it opens; its condition and its picture are called after it.</summary>
    public string module = "";
    public int dir = 1;
    public bool isLast;

    /// <summary>Days until it opens.</summary>
    public int time;
}
