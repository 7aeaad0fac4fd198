namespace Sixfold;

/// <summary>What is set in comes first, then the better one.</summary>
[ForScripts]
public sealed class StoneValueComparer : IComparer<StoneValue>
{
    public static StoneValueComparer Instance { get; } = new();

    public int Compare(StoneValue? a, StoneValue? b) => a is null || b is null ? 0 : Rank(a).CompareTo(Rank(b));

    /// <summary>For lists, which look up each stone once.</summary>
    internal static (bool IsFree, int Quality, int Socket, int Attributes) Rank(StoneValue stone)
    {
        var row = XmlModel.Get<XmlFushi>(stone.item_id);
        return (stone.suit == 0, -(row?.quality ?? 0), row?.minor_type ?? 0, -(stone.wash_add?.Length ?? 0));
    }
}
