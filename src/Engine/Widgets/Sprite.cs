namespace Sixfold.Engine;

/// <summary>Draws one picture of an atlas. An empty or unknown name draws nothing.</summary>
public sealed class Sprite : Widget
{
    [Copied] Atlas? atlas;
    [Copied] string picture = "";

    public Atlas? Atlas
    {
        get => atlas;
        set => Set(ref atlas, value);
    }

    /// <summary>Name within the atlas.</summary>
    public string Picture
    {
        get => picture;
        set => Set(ref picture, value ?? "");
    }

    /// <summary>Stretches only what lies between the picture's borders.</summary>
    public bool IsSliced { get; set; }

    public bool IsFlipped { get; set; }

    /// <summary>Takes on the size of the picture.</summary>
    public void UseNaturalSize()
    {
    }
}
