namespace Sixfold;

/// <summary>Those that are ticked first, then what has grown most, then the best.</summary>
[ForScripts]
public sealed class DragonStoneValueComparer : RankComparer<StoneCheckValue, (bool, int, int, int, int)>
{
    public static DragonStoneValueComparer Instance { get; } = new();

    public override (bool, int, int, int, int) Rank(StoneCheckValue entry)
    {
        var template = XmlModel.Get<XmlFushi>(entry.stone.item_id);
        return (!entry.isSelected, -entry.stone.level, -template?.quality ?? 0, -template?.star ?? 0, entry.stone.item_id);
    }
}
