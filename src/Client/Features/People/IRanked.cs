namespace Sixfold;

/// <summary>A record that is somebody's line in a ranking, whatever that is about.</summary>
public interface IRanked
{
    RankLine Line { get; }
}

/// <summary>What every ranking shows of somebody. A place below 1 is none.</summary>
public sealed record RankLine(int Place, int Player, int Hero, string Name, int Level, long Power)
{
    public string Badge { get; init; } = "";
    public string Guild { get; init; } = "";

    /// <summary>What the order goes by, like "30关".</summary>
    public string Reached { get; init; } = "";

    /// <summary>What stands before it, and in the player's own line.</summary>
    public (string Others, string Own) Caption { get; init; } = ("", "");

    /// <summary>A mark that colours the name.</summary>
    public string Colour { get; init; } = "";

    /// <summary>What stands under it.</summary>
    public string Further { get; init; } = "";

    /// <summary>Before what was reached: a picture of the atlas Dungeon/Dungeon, or none.</summary>
    public string Icon { get; init; } = "";

    /// <summary>The first three stand out in rankings that colour names.</summary>
    public static string ColourOf(int place) => place switch { 1 => "[ff6600]", 2 => "[ff00ff]", 3 => "[00ffff]", _ => "" };
}
