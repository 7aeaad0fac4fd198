namespace Sixfold;

/// <summary>One of the mines.</summary>
[ForScripts]
public sealed class DiamondBattleMineVal
{
    public const int Poorest = 2;
    public const int Richest = 4;

    /// <summary>What <see cref="getDiamond"/> says: just seen, being dug, or left to others.</summary>
    public const int New = 0;
    public const int Dug = 1;
    public const int Left = 3;

    /// <summary>Its place, from 1.</summary>
    public int pos;
    public DiaminGiveinfoVO? sw;

    /// <summary>How rich it is.</summary>
    public int qa;

    /// <summary>Seconds that digging takes.</summary>
    public int time = 30;
    public int xPos;
    public int yPos;
    public int getDiamond;

    /// <summary>1 for a dig that the player comes back to: the server knows of it.</summary>
    public int outLine;
}
