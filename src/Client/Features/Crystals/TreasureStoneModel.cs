namespace Sixfold;

/// <summary>Crystals: setting them into treasures, and the wheel.</summary>
[ForScripts]
public sealed class TreasureStoneModel : Model
{
    /// <summary>1 lets the screen open with the wheel.</summary>
    public int OpenType;
}
