using System.Globalization;
using System.Text;

namespace Sixfold.LocalServer;

/// <summary>What players have typed, before others read it.</summary>
static class TypedText
{
    static readonly UnicodeCategory[] unseen =
    [
        UnicodeCategory.Control, UnicodeCategory.Format, UnicodeCategory.LineSeparator, UnicodeCategory.ParagraphSeparator, UnicodeCategory.NonSpacingMark,
        UnicodeCategory.EnclosingMark, UnicodeCategory.PrivateUse, UnicodeCategory.OtherNotAssigned,
    ];

    /// <summary>Letters and signs by their categories, and yet there is nothing to see.</summary>
    const string blanks = "\u115f\u1160\u2800\u3164\uffa0";

    /// <summary>Not too long, and without anything that no key types.</summary>
    public static string Clean(string text, int longest)
    {
        text = string.Concat(text.Where(static character => !char.IsControl(character))).Trim();
        return text.Length > longest ? text[..longest] : text;
    }

    /// <summary>Whether a name has characters that would change the look or the meaning of texts that it stands in, or make it look like another's.</summary>
    public static bool HasMarks(string name) => name.EnumerateRunes().Any(static letter => unseen.Contains(Rune.GetUnicodeCategory(letter))) || name.AsSpan().IndexOfAny("[]|:," + blanks) >= 0;
}
