namespace Sixfold;

/// <summary>Battle power of the hero on one line-up slot.</summary>
[ForScripts]
public sealed class UserHeroPowerValue
{
    public int pos;
    public long power;
}
