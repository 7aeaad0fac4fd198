namespace Sixfold;

/// <summary>Who leads a troop.</summary>
[ForScripts]
public sealed class ExplainHeroValue
{
    public int hero_id;

    /// <summary>Its number, from 1.</summary>
    public int troops_num;
}
