namespace Sixfold;

/// <summary>A place on the pedestal: a cost, or a treasure that the player puts there.</summary>
[ForScripts]
public sealed class TreasureEvoluationMaterialValue
{
    /// <summary>From 1.</summary>
    public int pos;
    public ResourceValue? resourceValue;
    public bool isTreasure;
    public TreasureValue? treasure;
}
