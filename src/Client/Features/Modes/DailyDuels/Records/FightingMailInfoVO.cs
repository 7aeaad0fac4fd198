namespace Sixfold;

/// <summary>A note about a duel.</summary>
[ForScripts]
public sealed class FightingMailInfoVO
{
    public string title = "";
    public string message = "";
}
