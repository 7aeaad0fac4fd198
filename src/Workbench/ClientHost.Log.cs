namespace Sixfold.Workbench;

public sealed partial class ClientHost
{
    readonly List<string> lines = [];
    readonly List<string> expected = [];
    readonly List<string> errors = [];
    readonly bool isTolerant;

    /// <summary>All lines of the log so far.</summary>
    public IReadOnlyList<string> Lines
    {
        get
        {
            lock (lines)
                return [.. lines];
        }
    }

    /// <summary>Errors whose text holds this do not fail the test.</summary>
    public void Expect(string error)
    {
        lock (lines)
            expected.Add(error);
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

    void ThrowUnexpected()
    {
        string[] unexpected;
        lock (lines)
        {
            unexpected = [.. errors.Where(error => !expected.Exists(error.Contains))];
            errors.Clear();
        }

        if (unexpected.Length > 0 && !isTolerant)
            throw new InvalidOperationException($"The client logged an error that nobody expected:\n{string.Join('\n', unexpected)}");
    }
}
