namespace Sixfold;

/// <summary>A harvest that waits since the player was robbed.</summary>
[ForScripts]
public sealed class FactoryBagValue
{
    /// <summary>Seconds that the tree was held.</summary>
    public int ctime;
    public string tad = "";

    /// <summary>The part that the robber has taken, as a fraction.</summary>
    public string sad = "";
    public int silver;

    /// <summary>Peaches.</summary>
    public int exp;

    /// <summary>What happened.</summary>
    public string msg = "";
}
