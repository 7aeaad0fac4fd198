using System.Collections;

namespace Sixfold;

/// <summary>The wearer first, then treasures by where they are worn.</summary>
public sealed class TreasurePromoteComparer : IComparer
{
    public static TreasurePromoteComparer Instance { get; } = new();

    public int Compare(object? left, object? right) =>
        PromoteOrder.Compare(left, right, static thing => thing is TreasureValue treasure ? XmlModel.Get<XmlItemTreasure>(treasure.item_id)?.minor_type : null);
}
