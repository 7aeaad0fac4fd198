namespace Sixfold.LocalServer;

/// <summary>Where a server finds its things, and what tests put in their place.</summary>
public sealed class WorldOptions
{
    /// <summary>The file that keeps the players between runs, with others beside it; none keeps them only while the server runs.</summary>
    public string? StateFile { get; init; }

    /// <summary>The readable content: tables, players.</summary>
    public string ContentFolder { get; init; } = "content";

    /// <summary>The built files that clients download.</summary>
    public string CdnFolder { get; init; } = "build/cdn";

    /// <summary>0 takes a free one.</summary>
    public int GamePort { get; init; }

    public int WebPort { get; init; }

    /// <summary>The file in content/players that the next new character begins with.</summary>
    public string StartingPlayer { get; set; } = "begin";

    /// <summary>Leads new players through their first evening.</summary>
    public bool HasTutorial { get; init; } = true;

    /// <summary>The cup game waits in the city for whoever enters.</summary>
    public bool HasCupGame { get; init; } = true;

    public TimeProvider Clock { get; init; } = TimeProvider.System;

    public Random Random { get; init; } = Random.Shared;
}
