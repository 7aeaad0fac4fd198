using System.Collections;

namespace Sixfold;

/// <summary>The wearer first, then equipment by where it is worn.</summary>
public sealed class EquipPromoteComparer : IComparer
{
    public static EquipPromoteComparer Instance { get; } = new();

    public int Compare(object? left, object? right) =>
        PromoteOrder.Compare(left, right, static thing => thing is EquipValue piece ? XmlModel.Get<XmlItemArm>(piece.item_id)?.minor_type : null);
}
