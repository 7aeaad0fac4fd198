namespace Sixfold.Engine;

/// <summary>Draws one picture of an atlas. An empty or unknown name draws nothing.</summary>
[ForScripts]
public sealed class Sprite : Widget
{
    [Copied] Atlas? atlas;
    [Copied] string picture = "";
    [Copied] bool isSliced;
    [Copied] bool isFlipped;
    AtlasPicture? found;
    bool isSearched;

    public Atlas? Atlas
    {
        get => atlas;
        set => isSearched &= !Set(ref atlas, value);
    }

    /// <summary>Name within the atlas.</summary>
    public string Picture
    {
        get => picture;
        set => isSearched &= !Set(ref picture, value ?? "");
    }

    /// <summary>Stretches only what lies between the picture's borders.</summary>
    public bool IsSliced
    {
        get => isSliced;
        set => Set(ref isSliced, value);
    }

    /// <summary>Mirrors the picture left to right.</summary>
    public bool IsFlipped
    {
        get => isFlipped;
        set => Set(ref isFlipped, value);
    }

    /// <summary>What is drawn, if anything.</summary>
    public AtlasPicture? Shown
    {
        get
        {
            if (!isSearched)
                found = atlas?.Find(picture);
            isSearched = true;
            return found;
        }
    }

    /// <summary>Shows a picture named within the present atlas, or one of another as "Module/Atlas:name".</summary>
    public void Show(string name)
    {
        var colon = name.LastIndexOf(':');
        if (colon > 0 && Assets.Load<Atlas>(Assets.AtlasPath(name[..colon])) is { } other)
            Atlas = other;
        Picture = name[(colon + 1)..];
    }

    /// <summary>Takes on the size of the picture.</summary>
    public void UseNaturalSize()
    {
        if (Shown is { } shown)
            Size = shown.Size;
    }

    /// <summary>Whoever still holds the sprite holds no sheet with it.</summary>
    protected internal override void OnDestroyed() => (atlas, found) = (null, null);

    internal override Image? Source => Shown?.Sheet;

    internal override void Draw(Painter painter)
    {
        if (Shown is not { Sheet.Pixels: { } sheet } shown)
            return;
        if (shown.Plain is { A: > 0 } colour)
            painter.Box(Area, Tint * colour);
        else if (isSliced && shown.Lattice is not null)
            painter.Sliced(shown, Area, Tint, isFlipped);
        else
            painter.Image(sheet, shown.Place, Area, Tint, isFlipped);
    }
}
