namespace Sixfold;

/// <summary>How a dig has ended.</summary>
[ForScripts]
public sealed class DiamondBattleEndValue
{
    /// <summary>Nobody has come by. Otherwise <see cref="win"/> is a <see cref="BattleResult"/>.</summary>
    public const int DugOut = 3;

    public int win;
    public List<ResourceValue> sget = [];

    /// <summary>What one of both has taken from the other.</summary>
    public List<ResourceValue> sother = [];
    public string battle_key = "";
}
