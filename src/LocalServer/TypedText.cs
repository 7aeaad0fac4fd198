using System.Globalization;

namespace Sixfold.LocalServer;

/// <summary>What players have typed, before others read it.</summary>
static class TypedText
{
    static readonly UnicodeCategory[] unseen =
        [UnicodeCategory.Control, UnicodeCategory.Format, UnicodeCategory.LineSeparator, UnicodeCategory.ParagraphSeparator];

    /// <summary>Not too long, and without anything that no key types.</summary>
    public static string Clean(string text, int longest)
    {
        text = string.Concat(text.Where(static character => !char.IsControl(character))).Trim();
        return text.Length > longest ? text[..longest] : text;
    }

    /// <summary>Whether a name has characters that would change the look or the meaning of texts that it stands in, or make it look like another's.</summary>
    public static bool HasMarks(string name) => name.Any(static letter => unseen.Contains(char.GetUnicodeCategory(letter)) || "[]|:,".Contains(letter));
}
