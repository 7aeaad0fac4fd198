namespace Sixfold.Engine;

/// <summary>
/// Keeps the pixels of all pictures within bounds: when they are too many, those that were not on the screen lately are given back,
/// whoever holds the pictures. They are decoded anew when they are needed again.
/// </summary>
static class PictureMemory
{
    const long mostToHold = 100 << 20;

    /// <summary>Rounds for which a picture waits to be seen again. With far too many of them it is the shorter time.</summary>
    const int patience = 3;
    const int shortPatience = 1;

    static readonly List<WeakReference<Image>> decoded = [];

    /// <summary>Raised every few seconds.</summary>
    public static int Round { get; private set; }

    public static void Add(Image image) => decoded.Add(new WeakReference<Image>(image));

    /// <summary>To be called every few seconds with what the screen shows.</summary>
    public static void Tidy(DrawList screen, long most = mostToHold)
    {
        // A screen on which nothing happens is not drawn for minutes.
        foreach (var layer in screen.Layers)
            foreach (var (widget, _, _) in layer.Widgets)
                widget.Source?.Use();
        Round++;
        decoded.RemoveAll(static known => !known.TryGetTarget(out var image) || !image.IsDecoded);
        if (Image.Held < most)
            return;
        var since = Round - (Image.Held < most * 3 / 2 ? patience : shortPatience);
        if (decoded.RemoveAll(known => known.TryGetTarget(out var image) && image.Rest(since)) == 0)
            return;
        GC.Collect(GC.MaxGeneration, GCCollectionMode.Forced, blocking: false);
        NativeMemory.Trim();
    }
}
