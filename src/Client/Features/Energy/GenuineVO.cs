namespace Sixfold;

/// <summary>How far the player's practice has come, or what came of it.</summary>
[ForScripts]
public sealed class GenuineVO
{
    /// <summary>The rung of the ladder of practice.</summary>
    public int cur_star;

    /// <summary>Price of a call without a bell.</summary>
    public int gold;
    public int max;

    /// <summary>The orbs in store; of an event those that it is about.</summary>
    public List<GenuineValue> listvo = [];

    /// <summary>0 asks before it spends gold on a call.</summary>
    public int status;
    public GenuineValue? resultvo;
}
