using System.Globalization;

namespace Sixfold;

/// <summary>Names beside a figure read from top to bottom.</summary>
static class UprightText
{
    public static string Of(string? name)
    {
        var letters = StringInfo.GetTextElementEnumerator(Label.LiteralLine(name));
        var column = new List<string>();
        while (letters.MoveNext())
            column.Add(letters.GetTextElement());
        return string.Join('\n', column);
    }
}
