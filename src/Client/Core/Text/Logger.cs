namespace Sixfold;

/// <summary>The client's log. Players' builds write only when the channel asks for it.</summary>
[ForScripts]
public static class Logger
{
    static readonly Queue<string> screenLines = new();

    /// <summary>Changes with every line of the on-screen debug log.</summary>
    internal static int ScreenVersion;

    /// <summary>The latest lines of the on-screen debug log.</summary>
    public static IReadOnlyCollection<string> ScreenLines
    {
        get
        {
            lock (screenLines)
                return screenLines.ToArray();
        }
    }

    public static void Log(string text)
    {
        if (EnvUtil.IsTestPackage)
            Engine.Log.Info(text);
        else if (Config.IsLog)
            UILog(text);
    }

    public static void Log(object? value) => Log(value?.ToString() ?? "");

    public static void LogWarning(string text)
    {
        if (EnvUtil.IsTestPackage)
            Engine.Log.Warning(text);
    }

    public static void LogError(string text)
    {
        if (EnvUtil.IsTestPackage)
            Engine.Log.Error(text);
    }

    public static void UILog(params object?[] values)
    {
        lock (screenLines)
        {
            screenLines.Enqueue(string.Join(", ", values));
            if (screenLines.Count > 20)
                screenLines.Dequeue();
            ScreenVersion++;
        }
    }
}
