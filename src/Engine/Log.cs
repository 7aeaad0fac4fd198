namespace Sixfold.Engine;

public enum LogLevel
{
    Info,
    Warning,
    Error,
}

/// <summary>The one place where lines go that a developer or a test reads. Safe from any thread.</summary>
public static class Log
{
    /// <summary>Called for every line, after it was written.</summary>
    public static event Action<LogLevel, string>? Written;

    public static void Info(string text) => Write(LogLevel.Info, text);

    public static void Warning(string text) => Write(LogLevel.Warning, text);

    public static void Error(string text) => Write(LogLevel.Error, text);

    public static void Error(string what, Exception exception) => Write(LogLevel.Error, $"{what}: {exception}");

    static void Write(LogLevel level, string text)
    {
        try
        {
            (level == LogLevel.Error ? Console.Error : Console.Out).WriteLine($"{DateTime.Now:HH:mm:ss} [{level}] {text}");
        }
        catch (IOException)
        {
            // A disk that is full of lines must not end the game.
        }

        Written?.Invoke(level, text);
    }
}
