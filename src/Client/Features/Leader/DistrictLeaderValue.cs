namespace Sixfold;

[ForScripts]
public sealed class DistrictLeaderValue
{
    readonly int toldAt = TimeHelper.ServerTime;

    /// <summary>Whether the player is the leader; whether the town hears of him; whether the player may challenge him now.</summary>
    public List<int> showbro = [];

    /// <summary>The leader's level, and the points within it.</summary>
    public List<int> prestige = [];
    public List<CandinfoValue> candinfo = [];

    /// <summary>Nobody while its cuid is 0.</summary>
    public CandinfoValue? leader;

    /// <summary>Bows of today, and how many there can be.</summary>
    public List<int> worship = [];

    /// <summary>Seconds until the player may challenge again, as the server told.</summary>
    public int ctime;

    /// <summary>What the player has for it.</summary>
    public long coins;

    internal bool IsLeader => showbro is [1, ..];
    internal bool IsLoud => showbro is [_, 1, ..];
    internal bool CanChallenge => showbro is [_, _, 1, ..] || (ctime > 0 && Wait == 0 && HasSignedUp && !IsLeader);

    /// <summary>What is left of <see cref="ctime"/>, however late somebody looks.</summary>
    internal int Wait => Math.Max(0, ctime - (TimeHelper.ServerTime - toldAt));
    internal int Level => prestige is [var level, ..] ? level : 1;
    internal int BowsLeft => worship is [var done, var allowed, ..] ? allowed - done : 0;
    internal bool HasSignedUp => IsLeader || candinfo.Exists(static candidate => candidate.cuid == GlobalModel.GetUser().id);
}
