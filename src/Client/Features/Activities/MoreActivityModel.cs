namespace Sixfold;

/// <summary>The hub of all timed events.</summary>
[ForScripts]
public sealed class MoreActivityModel : Model
{
    /// <summary>The event that the hub opens on.</summary>
    public string? defaultModule;
}
