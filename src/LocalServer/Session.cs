namespace Sixfold.LocalServer;

/// <summary>One connection and who speaks through it.</summary>
public sealed class Session(World world, Connection connection)
{
    public World World => world;

    /// <summary>The account that has logged in; 0 for none.</summary>
    public int AccountId { get; set; }

    /// <summary>None until the game was entered.</summary>
    public Player? Player { get; set; }

    internal Connection Connection => connection;

    /// <summary>The pushes of the request that is being handled; they leave before its reply, or never.</summary>
    internal List<(int Module, int Command, object Content)> Pushes { get; } = [];
}
