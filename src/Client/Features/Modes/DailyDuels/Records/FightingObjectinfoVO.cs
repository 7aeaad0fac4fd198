namespace Sixfold;

/// <summary>One side of a duel.</summary>
[ForScripts]
public sealed class FightingObjectinfoVO
{
    public FightingUserInfoVO info = new();

    /// <summary>Times the bonus was drawn today.</summary>
    public int costnum;

    /// <summary>What it stakes.</summary>
    public ResourceValue[] chip = [];
    public FightingAttributeVO? attribute;
}
