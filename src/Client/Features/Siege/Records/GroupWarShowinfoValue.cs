namespace Sixfold;

/// <summary>What comes next in the siege.</summary>
[ForScripts]
public sealed class GroupWarShowinfoValue
{
    /// <summary>The day of the siege, 1 to 6.</summary>
    public int sid;

    /// <summary>0 the next fights are awaited, 1 they are going on, 2 the week is over.</summary>
    public int flag;

    /// <summary>Seconds until that changes.</summary>
    public int ctime;

    /// <summary>0 when nothing more comes this week.</summary>
    public int cfight;
}
