namespace Sixfold;

/// <summary>The pages of the popup in which equipment and treasures grow.</summary>
[ForScripts]
public enum EquipPromoteType
{
    Strengthen = 0,
    Succinct = 1,
    Forge = 2,
    TreasureStrengthen = 3,
    TreasureRefine = 4,
    TreasureUpgrade = 5,
}
