namespace Sixfold.LocalServer.Features;

/// <summary>Somebody's part in a guild.</summary>
public sealed class GuildMember
{
    public const int Leader = 1;
    public const int Deputy = 2;
    public const int Plain = 3;

    /// <summary>Of a player or of somebody in town.</summary>
    public int Id;
    public int Place = Plain;

    /// <summary>All that was ever given; what is left of it to spend, players have among their riches.</summary>
    public int Contribution;

    /// <summary>The last day on which something was given.</summary>
    public DateOnly Devoted;

    public bool IsInCharge => Place is Leader or Deputy;
}
