namespace Sixfold;

/// <summary>A hero of a guard.</summary>
[ForScripts]
public sealed class ExpeditionHeroValue
{
    public int hero_id;

    /// <summary>1 for the one who is seen on the road.</summary>
    public int is_show;
}
