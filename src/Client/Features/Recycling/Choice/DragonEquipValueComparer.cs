namespace Sixfold;

/// <summary>Those that are ticked first, then what has grown most, then the best.</summary>
[ForScripts]
public sealed class DragonEquipValueComparer : RankComparer<EquipSaleValue, (bool, int, int, int, int)>
{
    public static DragonEquipValueComparer Instance { get; } = new();

    public override (bool, int, int, int, int) Rank(EquipSaleValue entry)
    {
        var template = XmlModel.Get<XmlItemArm>(entry.equip!.item_id);
        return (!entry.selectFalg, -entry.equip.level, -template?.quality ?? 0, -template?.qualifications ?? 0, entry.equip.item_id);
    }
}
