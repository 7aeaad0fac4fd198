namespace Sixfold;

/// <summary>Which of the two races runs, and for how long.</summary>
[ForScripts]
public sealed class OpenArenaValue
{
    /// <summary>The race for points: 0 none, 1 running, 2 being prepared.</summary>
    public int pstat;
    public int pctime;

    /// <summary>The race for ranks, in the same way.</summary>
    public int ostat;
    public int octime;

    /// <summary>What the player can spend.</summary>
    public int num;
    public int ispw;
}
