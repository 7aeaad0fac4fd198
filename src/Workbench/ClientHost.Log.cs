namespace Sixfold.Workbench;

public sealed partial class ClientHost
{
    /// <summary>What every answer may carry, whatever record it fills.</summary>
    static readonly string[] statusFields = ["actionResult", "result", "status", "msg"];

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

    /// <summary>Players would read a 0 where the server has misspelt a field. A status is read out of the whole answer, and notices carry more than their name.</summary>
    static void OnUnknownField(Type record, string field)
    {
        if (record != typeof(ActionResult) && record != typeof(NoticeValue) && record != typeof(ASObject) && !statusFields.Contains(field))
            Log.Error($"The server answers with \"{field}\", which {record.Name} doesn't have.");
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
