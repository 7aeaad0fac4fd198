namespace Sixfold;

/// <summary>What a bow before the champion costs, and what it brings.</summary>
[ForScripts]
public sealed class MatchMagicalWchamp
{
    /// <summary><see cref="MajorType.Silver"/> or <see cref="MajorType.Gold"/>.</summary>
    public int ctype;
    public int cnum;
    public int gtype;

    /// <summary>Endurance.</summary>
    public int gcum;
}
