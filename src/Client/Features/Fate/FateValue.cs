namespace Sixfold;

/// <summary>How far the player's fate is lit.</summary>
[ForScripts]
public sealed class FateValue
{
    public ActionResult actionResult;

    /// <summary>The lowest level that isn't lit yet; past the last one when all are.</summary>
    public int fate_level;

    /// <summary>Stars of the campaign that have not been spent.</summary>
    public int star;
}
