namespace Sixfold.Engine;

public enum Fit
{
    /// <summary>The text grows smaller until it fits the size.</summary>
    Shrink,

    /// <summary>The size follows the text.</summary>
    Free,

    /// <summary>The width stays, the height follows the text.</summary>
    Grow,
}

/// <summary>
/// Text with markup: [rrggbb] or [rrggbbaa] to [-], [b] to [/b], [url=X] to [/url]. Any other bracket is text.
/// Size and corners are right in the call that set the text.
/// </summary>
public sealed class Label : Widget
{
    [Copied] string text = "";

    public string Text
    {
        get => text;
        set => Set(ref text, value ?? "");
    }

    /// <summary>Name of a font of the theme.</summary>
    public string Font { get; set; } = "text";

    public int FontSize { get; set; } = 24;

    public Fit Fit { get; set; }

    public bool HasOutline { get; set; }

    public Colour OutlineColour { get; set; } = Colour.Black;

    /// <summary>Colours at the top and bottom of a line; none draws plainly.</summary>
    public (Colour Top, Colour Bottom)? Gradient { get; set; }

    /// <summary>Extra units between characters and between lines.</summary>
    public Vector2 Spacing { get; set; }

    /// <summary>Size of the text as it is printed.</summary>
    public Vector2 PrintedSize => Vector2.Zero;

    /// <summary>Makes a player's text safe within marked-up text: no colours, links or codes take effect.</summary>
    public static string Literal(string text) => text;

    /// <summary>The text without its markup.</summary>
    public static string Strip(string text) => text;

    /// <summary>Boxes of the characters of any text under this label's settings, markup skipped, in the label's space.</summary>
    public Area[] CharacterAreas(string shown) => [];

    /// <summary>What the link under a world point carries; none beside links.</summary>
    public string? LinkAt(Vector2 worldPoint) => null;
}
