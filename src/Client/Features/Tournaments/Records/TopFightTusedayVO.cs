namespace Sixfold;

/// <summary>Somebody in the fights of a group.</summary>
[ForScripts]
public sealed class TopFightTusedayVO : TopFightTWedndayVO
{
    public int score;

    /// <summary>Empty until they have fought.</summary>
    public string battle_key = "";

    /// <summary>The player's rank; of opponents, whose turn it is.</summary>
    public int order;
}
