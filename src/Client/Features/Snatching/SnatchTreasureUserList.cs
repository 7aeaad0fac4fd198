namespace Sixfold;

/// <summary>Somebody who has a piece.</summary>
[ForScripts]
public sealed class SnatchTreasureUserList
{
    internal const int Stroller = 2;

    public int id;
    public string name = "";
    public int level;

    /// <summary>1 for somebody of the town, 2 for somebody who only passes by.</summary>
    public int steal_type;
    public string steal_chance_desc = "";

    /// <summary>His line-up: "11001,11002".</summary>
    public string hero = "";

    /// <summary>His guild.</summary>
    public string fn = "";
}
