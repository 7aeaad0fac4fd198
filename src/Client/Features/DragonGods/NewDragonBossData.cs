namespace Sixfold;

/// <summary>A kind of god.</summary>
[ForScripts]
public sealed class NewDragonBossData
{
    /// <summary>Its hero.</summary>
    public int draid;
    public int alive;

    /// <summary>Pearls of its colour that the guild has.</summary>
    public int num;

    /// <summary>1 for the one that is looked at.</summary>
    public int select;
}
