namespace Sixfold;

/// <summary>How many of a stone several steps take.</summary>
[ForScripts]
public sealed class EquipSuccinctQuickMaterialItemValue
{
    public int item_id;
    public long need;
    public long num;
}
