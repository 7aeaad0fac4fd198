namespace Sixfold;

/// <summary>A stake, and what it brings if it wins.</summary>
[ForScripts]
public sealed class MagicBattleSupport
{
    public int bid;
    public string ctype = "";
    public int id;

    /// <summary>Silver.</summary>
    public int num;
    public int bet_id;

    /// <summary>Gold.</summary>
    public int bonus;

    /// <summary>1 while the player has chosen it.</summary>
    public int select;
}
