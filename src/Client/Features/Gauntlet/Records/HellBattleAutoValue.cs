namespace Sixfold;

/// <summary>One of several fights, each for all stars.</summary>
[ForScripts]
public sealed class HellBattleAutoValue
{
    public int hell_id;

    /// <summary>1 when it was won.</summary>
    public int win;
}
