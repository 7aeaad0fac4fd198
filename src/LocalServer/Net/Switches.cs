namespace Sixfold.LocalServer;

/// <summary>Bad weather on request: what tests and people who look at screens do to the connection.</summary>
public sealed class Switches
{
    /// <summary>Every reply and push leaves this much later, on the server's clock.</summary>
    public TimeSpan Delay { get; set; }

    /// <summary>Requests of these pairs are handled, but their replies are lost.</summary>
    public HashSet<(int Module, int Command)> Lost { get; } = [];

    /// <summary>The next reply of each of these pairs arrives with a byte changed.</summary>
    public HashSet<(int Module, int Command)> Damaged { get; } = [];

    /// <summary>The next reply breaks off in the middle, and the connection with it.</summary>
    public bool CutNext { get; set; }
}
