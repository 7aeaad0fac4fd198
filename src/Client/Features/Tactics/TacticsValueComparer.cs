namespace Sixfold;

/// <summary>Composed ones first, then as they are learnt.</summary>
[ForScripts]
public sealed class TacticsValueComparer : IComparer<TacticsValue>
{
    public static readonly TacticsValueComparer Instance = new();

    public int Compare(TacticsValue? a, TacticsValue? b) =>
        b!.combine != a!.combine ? b.combine.CompareTo(a.combine) : a.fid.CompareTo(b.fid);
}
