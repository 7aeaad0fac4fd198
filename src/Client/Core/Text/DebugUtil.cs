namespace Sixfold;

/// <summary>Log lines in colour.</summary>
[ForScripts]
public static class DebugUtil
{
    const string green = "189600FF";

    /// <param name="msg">The line.</param>
    /// <param name="isForceShow">Changes nothing: the log's own switches decide.</param>
    public static void LogColor(string msg, bool isForceShow = false) => LogColor(msg, green, isForceShow);

    public static void LogColor(string msg, string colorStr, bool isForceShow = false) => Logger.Log($"<color=#{colorStr}>{msg}</color>");

    public static void LogColor(string msg, Colour color, bool isForceShow = false) =>
        LogColor(msg, $"{color.R:X2}{color.G:X2}{color.B:X2}{color.A:X2}", isForceShow);
}
