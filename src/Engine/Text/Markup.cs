namespace Sixfold.Engine;

/// <summary>Reads the marks in a label's text. What is not one of them is text, brackets too.</summary>
static class Markup
{
    /// <summary>Written into a player's text to break marks and codes apart; it takes no room.</summary>
    public const char Guard = '\u200a';

    /// <summary>Brackets and what stands between them; a text may hold millions of brackets that never close.</summary>
    const int longestMark = 10;
    const int longestLink = 4096;

    public enum Kind
    {
        None,
        Colour,
        CloseColour,
        Bold,
        CloseBold,
        Link,
        CloseLink,
    }

    /// <summary>The mark at a place of the text; its length is 0 when there is none.</summary>
    public static Kind Read(ReadOnlySpan<char> text, out int length, out Colour colour)
    {
        length = 0;
        colour = default;
        if (text.Length < 3 || text[0] != '[')
            return Kind.None;
        var close = text[..Math.Min(text.Length, text[1..].StartsWith("url=") ? longestLink : longestMark)].IndexOf(']');
        if (close < 0)
            return Kind.None;
        length = close + 1;
        var mark = text[1..close];
        var kind = mark switch
        {
            "-" => Kind.CloseColour,
            "b" => Kind.Bold,
            "/b" => Kind.CloseBold,
            "/url" => Kind.CloseLink,
            _ when mark.StartsWith("url=") => Kind.Link,
            _ when mark.Length is 6 or 8 && Colour.TryParse(mark, out colour) => Kind.Colour,
            _ => Kind.None,
        };
        if (kind == Kind.None)
            length = 0;
        else if (kind == Kind.Colour)
            colour = Label.Shade(colour);
        return kind;
    }

    public static string Strip(string text)
    {
        if (!text.AsSpan().ContainsAny('[', Guard))
            return text;
        var plain = new System.Text.StringBuilder(text.Length);
        for (var i = 0; i < text.Length;)
        {
            Read(text.AsSpan(i), out var length, out _);
            if (length == 0 && text[i] != Guard)
                plain.Append(text[i]);
            i += Math.Max(1, length);
        }

        return plain.ToString();
    }

    public static string Guarded(string text) =>
        text.AsSpan().ContainsAny('[', '{') ? text.Replace("[", $"[{Guard}").Replace("{", $"{{{Guard}") : text;
}
