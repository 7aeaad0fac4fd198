using System.Runtime.InteropServices;
using SkiaSharp;

namespace Sixfold.Engine;

/// <summary>Finds where a picture differs from the one before.</summary>
sealed class ChangedParts
{
    readonly List<DrawCall> before = [];
    Letterbox boxBefore;
    long treeBefore = -1;

    /// <summary>In pixels.</summary>
    public SKRegion Region { get; } = new();

    /// <param name="tree">Number of the tree: the calls of two pictures are compared only while it stays.</param>
    /// <param name="whole">All pixels.</param>
    public void Find(ReadOnlySpan<DrawCall> calls, Letterbox box, long tree, SKRectI whole)
    {
        if (box == boxBefore && tree == treeBefore)
            Compare(CollectionsMarshal.AsSpan(before), calls, box);
        else
            Region.SetRect(whole);
        (boxBefore, treeBefore) = (box, tree);
        before.Clear();
        before.AddRange(calls);
    }

    /// <summary>The next picture is a new one as a whole.</summary>
    public void Forget() => treeBefore = -1;

    void Compare(ReadOnlySpan<DrawCall> old, ReadOnlySpan<DrawCall> now, Letterbox box)
    {
        Region.SetEmpty();
        for (int i = 0, k = 0; i < old.Length || k < now.Length;)
        {
            // Calls of the same widget belong together; others have come or gone.
            var order = i == old.Length ? 1 : k == now.Length ? -1 : old[i].Widget.CompareTo(now[k].Widget);
            if (order != 0 || old[i] != now[k])
            {
                if (order <= 0)
                    Add(old[i], box);
                if (order >= 0)
                    Add(now[k], box);
            }

            i += order <= 0 ? 1 : 0;
            k += order >= 0 ? 1 : 0;
        }
    }

    void Add(in DrawCall call, Letterbox box) => Region.Op(box.Around(SKRect.Intersect(call.Seen, call.Window.Box)), SKRegionOperation.Union);
}
