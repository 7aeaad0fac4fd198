namespace Sixfold.LocalServer.Features;

/// <summary>Lists that keep what has happened last.</summary>
static class Logs
{
    /// <summary>The oldest one makes room for it.</summary>
    public static void Add<T>(this List<T> log, T entry, int most)
    {
        log.Add(entry);
        if (log.Count > most)
            log.RemoveAt(0);
    }
}
