namespace Sixfold.Workbench;

/// <summary>How a client under test begins.</summary>
public sealed class HostOptions
{
    /// <summary>Its files lie below; test runs say where.</summary>
    public string Folder { get; init; } = Environment.GetEnvironmentVariable("SIXFOLD_RUN_FOLDER") ?? Path.Combine(Path.GetTempPath(), "sixfold");
}
