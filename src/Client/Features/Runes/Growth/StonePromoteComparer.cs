using System.Collections;

namespace Sixfold;

/// <summary>The wearer first, then the stones by their sockets.</summary>
[ForScripts]
public sealed class StonePromoteComparer : IComparer
{
    public static StonePromoteComparer Instance { get; } = new();

    public int Compare(object? x, object? y) => PromoteOrder.Compare(x, y, static thing => (thing as StoneValue)?.minorType);
}
