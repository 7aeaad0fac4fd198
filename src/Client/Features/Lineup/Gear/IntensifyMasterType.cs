namespace Sixfold;

/// <summary>The ladders of masters.</summary>
[ForScripts]
public enum IntensifyMasterType
{
    EquipStrength = 0,
    TreasureStrength = 1,
    EquipRefine = 2,
    TreasureRefine = 3,
}
