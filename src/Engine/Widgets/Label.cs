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
/// It lies in its box as its pivot does: a left one aligns to the left. Size and corners are right in the call that set the text.
/// </summary>
[ForScripts]
public sealed class Label : Widget
{
    [Copied] string text = "";
    [Copied] string font = "text";
    [Copied] int fontSize = 24;
    [Copied] Fit fit;
    [Copied] bool hasOutline;
    [Copied] Colour outlineColour = Colour.Black;
    [Copied] (Colour Top, Colour Bottom)? gradient;
    [Copied] Vector2 spacing;
    bool isTyped;
    TextLayout? layout;
    string setText = "";
    int setFor = -1;

    /// <summary>What is drawn in place of a colour that a mark names: texts from many hands keep to one palette.</summary>
    public static Func<Colour, Colour> Shade { get; set; } = static named => named;

    public string Text
    {
        get => text;
        set => Set(ref text, value ?? "");
    }

    /// <summary>Name of a font: "text" or "title".</summary>
    public string Font
    {
        get => font;
        set => Set(ref font, value);
    }

    public int FontSize
    {
        get => fontSize;
        set => Set(ref fontSize, Math.Max(1, value));
    }

    public Fit Fit
    {
        get => fit;
        set => Set(ref fit, value);
    }

    public bool HasOutline
    {
        get => hasOutline;
        set => Set(ref hasOutline, value);
    }

    public Colour OutlineColour
    {
        get => outlineColour;
        set => Set(ref outlineColour, value);
    }

    /// <summary>Colours at the top and bottom of a line; none draws plainly.</summary>
    public (Colour Top, Colour Bottom)? Gradient
    {
        get => gradient;
        set => Set(ref gradient, value);
    }

    /// <summary>Extra units between characters and between lines.</summary>
    public Vector2 Spacing
    {
        get => spacing;
        set => Set(ref spacing, value);
    }

    /// <summary>Of a free label the size of its text, whatever was set.</summary>
    public override Vector2 Size
    {
        get => fit switch
        {
            Fit.Free => PrintedSize,
            Fit.Grow => base.Size with { Y = PrintedSize.Y },
            _ => base.Size,
        };
        set => base.Size = value;
    }

    /// <summary>Size of the text as it is printed.</summary>
    public Vector2 PrintedSize => Layout.Printed;

    internal TextLayout Layout
    {
        get
        {
            if (setFor == Changes)
                return layout!;
            setFor = Changes;
            var style = Style;
            if (layout is not null && ReferenceEquals(setText, text) && layout.Style == style)
                return layout;
            layout?.Dispose();
            setText = text;
            return layout = Typesetter.Set(text, style);
        }
    }

    TextStyle Style => new(
        font,
        fontSize,
        spacing,
        fit == Fit.Free ? 0 : base.Size.X,
        fit == Fit.Shrink ? base.Size.Y : 0,
        fit == Fit.Shrink,
        (int)Pivot % 3,
        (int)Pivot / 3,
        gradient,
        isTyped);

    /// <summary>Makes a player's text safe within marked-up text: no colours, links or codes take effect.</summary>
    public static string Literal(string text) => Markup.Guarded(text);

    /// <summary>The same for names and other texts of one line, which begin no new one either.</summary>
    public static string LiteralLine(string? text) => Markup.Guarded((text ?? "").Replace('\n', ' '));

    /// <summary>The text without its markup.</summary>
    public static string Strip(string text) => Markup.Strip(text);

    /// <summary>Takes on the size of the text as it is printed.</summary>
    public void UsePrintedSize() => Size = PrintedSize;

    /// <summary>Boxes of the characters of any text under this label's settings, markup skipped, in the label's space.</summary>
    public Area[] CharacterAreas(string shown) => Typesetter.Areas(shown, Style);

    /// <summary>The same of a plain text at its full size, whether or not there is room for all its lines.</summary>
    internal Area[] FullAreas(string plain) => Typesetter.Areas(Literal(plain), Style with { Shrinks = false });

    /// <summary>Lines that its box has room for at their full size.</summary>
    internal int MostLines => Typesetter.MostLines(Style);

    /// <summary>Somebody types into it: each line is filled before the next one begins.</summary>
    internal bool IsTyped
    {
        set => Set(ref isTyped, value);
    }

    /// <summary>What was set, whatever the text needs.</summary>
    internal float BoxWidth => base.Size.X;

    /// <summary>Of a plain text in one line, at its full size.</summary>
    internal float WidthOf(string plain) => Typesetter.Width(Literal(plain), Style with { Width = 0, Shrinks = false });

    /// <summary>Whether a text would fit without growing smaller.</summary>
    internal bool Holds(string other)
    {
        using var set = Typesetter.Set(other, Style with { Shrinks = false });
        return set.Printed.Y <= base.Size.Y;
    }

    /// <summary>What the link under a world point carries; none beside links.</summary>
    public string? LinkAt(Vector2 worldPoint) => Layout.LinkAt(Object.FromWorld(worldPoint));

    internal override void Draw(Painter painter) => painter.Text(Layout, Tint, hasOutline ? outlineColour : null);

    protected internal override void OnDestroyed() => layout?.Dispose();
}
