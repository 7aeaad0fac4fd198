namespace Sixfold;

/// <summary>How the hunt stands.</summary>
[ForScripts]
public sealed class UserDragonListVO
{
    public UserDragonVO drainfo = new();

    /// <summary>Seconds until an attempt comes back.</summary>
    public int netime;

    /// <summary>Attempts left, and the most there can be.</summary>
    public int nctime;
    public int matime;

    /// <summary>Bought today.</summary>
    public int buy_proc;
}
