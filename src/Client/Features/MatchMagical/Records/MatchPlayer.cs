namespace Sixfold;

/// <summary>One of two who meet, or the champion.</summary>
/// <param name="id">The hero who is shown.</param>
/// <param name="userid">0 for nobody who can be looked at.</param>
/// <param name="by">The key of the fight; empty before it.</param>
public sealed record MatchPlayer(int id, string name, bool win, int userid, string by)
{
    public bool IsBeaten => !win && by.Length > 0;
}
