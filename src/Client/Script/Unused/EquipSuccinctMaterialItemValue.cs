namespace Sixfold;

/// <summary>A stone and how many of it are meant.</summary>
[ForScripts]
public sealed class EquipSuccinctMaterialItemValue
{
    public ResourceValue item;
    public int num;
}
