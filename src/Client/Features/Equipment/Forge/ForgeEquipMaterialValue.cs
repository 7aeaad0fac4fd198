namespace Sixfold;

/// <summary>What a blow of the hammer costs; free when gold pays for it.</summary>
[ForScripts]
public sealed class ForgeEquipMaterialValue
{
    public ResourceValue resourceValue;
    public bool isFree;
}
