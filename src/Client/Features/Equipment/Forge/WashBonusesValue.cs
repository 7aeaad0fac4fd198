namespace Sixfold;

/// <summary>One attribute in the wash window.</summary>
[ForScripts]
public sealed class WashBonusesValue
{
    public string? name;
    public int num;

    /// <summary>What washing has brought so far.</summary>
    public int add;

    /// <summary>The change that the player can keep.</summary>
    public int washAdd;
    public int max;
    public bool isBase;
    public bool isReplace;
}
