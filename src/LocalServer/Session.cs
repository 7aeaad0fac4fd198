namespace Sixfold.LocalServer;

/// <summary>One connection and who speaks through it.</summary>
public sealed class Session(World world, Connection connection, bool isClosed)
{
    Player? player;
    ToldFields? told;
    bool isEnding;

    public World World => world;

    /// <summary>The player chose a server that lets nobody in.</summary>
    public bool IsClosed => isClosed;

    /// <summary>Whose password or key this connection has shown; 0 for nobody's.</summary>
    public int AccountId { get; set; }

    /// <summary>None until the game was entered.</summary>
    public Player? Player
    {
        get => player;
        set
        {
            player = value;
            told = value is null ? null : new ToldFields(value.User);
        }
    }

    internal Connection Connection => connection;

    /// <summary>What this request wants to tell; it leaves before the reply, or never.</summary>
    internal List<(int Module, int Command, Payload Payload)> Pushes { get; } = [];

    /// <summary>The client has heard of this field in another way.</summary>
    internal void Knows(string field) => told?.Take(player!.User, field);

    internal void Push(int module, int command, object content) => Pushes.Add((module, command, Payload.Object(Wire.WriteObject(content))));

    /// <summary>Says why, and hangs up.</summary>
    public void End(int module, int command)
    {
        Push(module, command, new ASObject());
        Player = null;
        isEnding = true;
    }

    internal void SendPushes()
    {
        if (player is not null && told!.TakeChanges(player.User) is { Count: > 0 } changes)
            Pushes.Insert(0, (100, 101, Payload.Object(Wire.WriteObject(new { list = changes }))));
        foreach (var (module, command, payload) in Pushes)
            connection.Send(0, module, command, payload);
        Pushes.Clear();
        if (isEnding)
            connection.EndAfterSending();
    }
}
