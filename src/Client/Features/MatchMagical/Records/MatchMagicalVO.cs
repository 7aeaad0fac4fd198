namespace Sixfold;

/// <summary>The Saturday contest between two of them: who has won the last one, and whether the player takes part in the next.</summary>
[ForScripts]
public sealed class MatchMagicalVO
{
    public const int SignUpClosed = 0;
    public const int SignUpOpen = 1;
    public const int SignedUp = 2;

    public int sign_status;

    /// <summary>Bows of today before the champion, and how many there are a day; 0 while there is nobody to bow to.</summary>
    public List<int> worship = [];
    public MatchMagicalLastChamp last_champ = new();
    public List<MatchMagicalWchamp> wchamp = [];

    /// <summary>Seconds until the next contest.</summary>
    public int lefttime;

    public int Allowed => worship is [_, var most, ..] ? most : 0;

    public int Remaining => Math.Max(0, Allowed - (worship is [var used, ..] ? used : 0));
}
