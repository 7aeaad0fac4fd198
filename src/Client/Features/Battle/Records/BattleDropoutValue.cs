namespace Sixfold;

/// <summary>What a dying enemy throws to its counter.</summary>
[ForScripts]
public sealed class BattleDropoutValue
{
    /// <summary>"coin_silver", "soul" or "spoils".</summary>
    public string type;
    public long value;
}
