namespace Sixfold;

/// <summary>Those that are ticked first, then what has grown most, then the best.</summary>
[ForScripts]
public sealed class DragonTreasureValueComparer : RankComparer<TreasureCheckValue, (bool, int, int, int, int)>
{
    public static DragonTreasureValueComparer Instance { get; } = new();

    public override (bool, int, int, int, int) Rank(TreasureCheckValue entry)
    {
        var template = XmlModel.Get<XmlItemTreasure>(entry.treasure.item_id);
        return (!entry.isSelected, -entry.treasure.level, -template?.quality ?? 0, -template?.qualifications ?? 0, entry.treasure.item_id);
    }
}
