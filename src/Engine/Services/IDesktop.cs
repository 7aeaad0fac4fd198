namespace Sixfold.Engine;

public enum Reachability
{
    None,
    Mobile,
    Lan,
}

/// <summary>What the system around the game offers.</summary>
public interface IDesktop
{
    Reachability Reachability { get; }

    /// <summary>Read-only files that came with the program.</summary>
    string ProgramFolder { get; }

    /// <summary>Where the game keeps its own files.</summary>
    string DataFolder { get; }

    void Copy(string text);

    /// <summary>Opens an absolute http or https address in the browser; anything else is refused.</summary>
    bool OpenAddress(string address);

    /// <summary>Reminds the player of the game while it runs unseen: after this time, and then again every so often if it says so.</summary>
    void Notify(int id, string title, string text, TimeSpan delay, TimeSpan? every);

    void CancelNotification(int id);

    void Quit();
}
