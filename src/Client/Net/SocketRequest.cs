namespace Sixfold;

/// <summary>One request from the moment it is made until its answer is there.</summary>
sealed record SocketRequest(int Sn, int Dest, int Cmd, ASObject Args, byte[] Payload, bool IsQuestion)
{
    /// <summary>Otherwise it still waits for a connection with a player.</summary>
    public bool IsSent { get; set; }

    /// <summary>Whether the player never waits for it, whatever holds for its pair.</summary>
    public bool IsQuiet { get; init; }

    /// <summary>Whether the player is kept waiting for the answer.</summary>
    public bool IsAwaited { get; set; }

    /// <summary>How often the server was given up while this had no answer.</summary>
    public int Timeouts { get; set; }

    /// <summary>Leads back into the game, before everything else.</summary>
    public bool IsLogin => (Dest, Cmd) is (99, 1) or (1, 2);
}
