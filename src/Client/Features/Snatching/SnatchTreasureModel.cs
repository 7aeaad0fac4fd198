namespace Sixfold;

[ForScripts]
public sealed class SnatchTreasureModel : Model
{
    /// <summary>None before the screen has loaded it.</summary>
    public SnatchTreasureValue? snatchTreasureValue;
}
