namespace Sixfold;

/// <summary>How far the player has come in the tower.</summary>
[ForScripts]
public sealed class LockDemonTowerData
{
    /// <summary>The floor that is shown, and fought or swept next.</summary>
    public int cur;

    /// <summary>The highest one that was cleared.</summary>
    public int max;

    /// <summary>Left today.</summary>
    public int reset_num;

    /// <summary>Sweeps left.</summary>
    public int num;
    public int gold;

    /// <summary>Above 0 while the server sweeps floor after floor.</summary>
    public int status;

    /// <summary>Seconds until the present floor is swept.</summary>
    public int left_time;
    public List<int> floorreward = [];
}
