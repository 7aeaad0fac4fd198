namespace Sixfold;

/// <summary>A kind of gift to the guild.</summary>
[ForScripts]
public sealed class BuildInfoValue
{
    public int id;

    /// <summary>In silver.</summary>
    public int s_cost;

    /// <summary>In gold.</summary>
    public int g_cost;

    /// <summary>Points for the guild.</summary>
    public int build_exp;

    /// <summary>Contribution for the player.</summary>
    public int per_offer;
}
