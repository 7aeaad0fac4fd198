namespace Sixfold.Workbench;

public sealed partial class ClientHost
{
    readonly List<string> lines = [];
    readonly List<string> errors = [];

    /// <summary>All lines of the log so far.</summary>
    public IReadOnlyList<string> Lines
    {
        get
        {
            lock (lines)
                return [.. lines];
        }
    }

    /// <summary>Errors that nobody expected.</summary>
    public IReadOnlyList<string> Errors
    {
        get
        {
            lock (lines)
                return [.. errors];
        }
    }

    void Hear(LogLevel level, string line)
    {
        lock (lines)
        {
            lines.Add(line);
            if (level == LogLevel.Error)
                errors.Add(line);
        }
    }
}
