namespace Sixfold;

/// <summary>What one reel of the god's machine shows.</summary>
[ForScripts]
public sealed class WishingItemRendererValue
{
    public const string None = "-";

    /// <summary>A digit, or none.</summary>
    public string gold = None;

    /// <summary>It stands in the window from the beginning. One that is new has to be rolled there.</summary>
    public bool isOld = true;
}
