namespace Sixfold;

/// <summary>What a list offers for a place in the line-up.</summary>
[ForScripts]
public enum FormationBackupType
{
    Hero = 0,
    Equip = 1,
    Treasure = 2,
    Genuine = 3,
    Parner = 4,
}
