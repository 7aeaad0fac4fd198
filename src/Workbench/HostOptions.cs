using Sixfold.ContentBuilder;

namespace Sixfold.Workbench;

/// <summary>How a client under test begins.</summary>
public sealed class HostOptions
{
    /// <summary>Begins like the game does, with its start-up screen and, without an <see cref="Installation"/>, nothing extracted yet. Otherwise the bundles are there and no screen is.</summary>
    public bool IsFirstStart { get; init; }

    /// <summary>What the server hands out and the client came with, instead of the whole game's.</summary>
    public ContentBuild? Content { get; init; }

    /// <summary>A folder that stays: what one start leaves there, the next one finds.</summary>
    public string? Installation { get; init; }

    /// <summary>The file in content/players that the server gives to new characters.</summary>
    public string Player { get; init; } = "middle";

    /// <summary>New characters are led through their first evening.</summary>
    public bool HasTutorial { get; init; }

    /// <summary>The day's cup game opens over the city.</summary>
    public bool HasCupGame { get; init; }

    /// <summary>Goes on when errors are logged that nobody expected.</summary>
    public bool IsTolerant { get; init; }
}
