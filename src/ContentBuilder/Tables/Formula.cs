/*
 * Evaluates a formula while reading it, without building a tree. Each level of precedence is a
 * method that calls the next tighter one: Choice, Comparison, Sum, Product, Power, Single;
 * brackets and arguments lead back to Choice. They share the position "at", which only moves on as
 * signs and values are taken. Values are doubles or texts, or whatever else the scope holds under
 * a name. Value is the entry and insists that the whole text is used up.
 */
using System.Globalization;

namespace Sixfold.ContentBuilder.Tables;

/// <summary>
/// Works out one formula of a table: numbers, 'texts', names, + - * / % ^, comparisons, "test ? this : that" and functions.
/// docs/tables.md lists them.
/// </summary>
ref struct Formula(string text, Scope scope)
{
    /// <summary>
    /// Longer signs come first: if "&gt;" were tried before "&gt;=", it would match and leave the
    /// "=" behind.
    /// </summary>
    static readonly string[] comparisons = [">=", "<=", "==", "!=", ">", "<"];
    int at;

    /// <summary>The other branch of a choice is only read over.</summary>
    bool isIdle;

    public object Value()
    {
        var value = Choice();
        return Peek() == '\0' ? value : throw Mistake("something is left over");
    }

    object Choice()
    {
        var test = Comparison();
        if (!Take('?'))
            return test;
        var isTrue = Number(test) != 0;
        var yes = Branch(isTrue);
        var no = Take(':') ? Branch(!isTrue) : throw Mistake("':' is missing");
        return isTrue ? yes : no;
    }

    /// <summary>
    /// The branch not taken must still be parsed to get past it, but its names and functions are
    /// not looked up and count as 0, so it may mention what does not exist. The |= keeps a choice
    /// nested in an idle branch idle on both sides.
    /// </summary>
    object Branch(bool isTaken)
    {
        var before = isIdle;
        isIdle |= !isTaken;
        var value = Choice();
        isIdle = before;
        return value;
    }

    /// <summary>
    /// Takes one comparison at most: in "1 &lt; 2 &lt; 3" the second sign is left over and Value
    /// throws.
    /// </summary>
    object Comparison()
    {
        var left = Sum();
        foreach (var sign in comparisons)
            if (Take(sign))
                return Compare(sign, left, Sum()) ? 1.0 : 0.0;
        return left;
    }

    static bool Compare(string sign, object left, object right)
    {
        // Numbers compare as numbers, but if either side is a text both compare as written, by
        // character: 10 < '9' holds, since "1" comes before "9".
        var order = left is double a && right is double b ? a.CompareTo(b) : string.CompareOrdinal(Write(left), Write(right));
        return sign switch { ">" => order > 0, "<" => order < 0, ">=" => order >= 0, "<=" => order <= 0, "==" => order == 0, _ => order != 0 };
    }

    object Sum()
    {
        var value = Product();
        while (true)
            if (Take('+'))
                value = Add(value, Product());
            else if (Take('-'))
                value = Number(value) - Number(Product());
            else
                return value;
    }

    /// <summary>
    /// One text is enough to make it a joining: 1 + 2 is 3, but 1 + '2' is "12".
    /// </summary>
    static object Add(object left, object right) => left is double a && right is double b ? a + b : Write(left) + Write(right);

    object Product()
    {
        var value = Power();
        while (true)
            if (Take('*'))
                value = Number(value) * Number(Power());
            else if (Take('/'))
                value = Number(value) / Number(Power());
            else if (Take('%'))
                value = Number(value) % Number(Power());
            else
                return value;
    }

    /// <summary>
    /// Calls itself for the exponent, so it groups from the right: 2 ^ 3 ^ 2 is 2 ^ 9 = 512. A
    /// leading minus belongs to Single and binds tighter: -2 ^ 2 is 4.
    /// </summary>
    object Power()
    {
        var value = Single();
        return Take('^') ? Math.Pow(Number(value), Number(Power())) : value;
    }

    object Single()
    {
        if (Take('-'))
            return -Number(Single());
        if (Take('('))
        {
            var value = Choice();
            return Take(')') ? value : throw Mistake("')' is missing");
        }

        if (Take('\''))
        {
            var end = text.IndexOf('\'', at);
            (var start, at) = (at, end + 1);
            return isIdle ? 0.0 : text[start..end];
        }

        return char.IsAsciiDigit(Peek()) ? Digits() : Named();
    }

    object Digits()
    {
        var start = at;
        while (at < text.Length && (char.IsAsciiDigit(text[at]) || text[at] == '.'))
            at++;
        return double.Parse(text[start..at], CultureInfo.InvariantCulture);
    }

    object Named()
    {
        var start = at;
        while (at < text.Length && (char.IsLetterOrDigit(text[at]) || text[at] is '_' or '.'))
            at++;
        var name = text[start..at];
        if (name.Length == 0)
            throw Mistake("a value is missing");
        if (!Take('('))
            return isIdle ? 0.0 : scope.Find(name) ?? throw Mistake($"nothing is called '{name}'");
        var values = new List<object>();
        while (!Take(')'))
        {
            values.Add(Choice());
            Take(',');
        }

        return isIdle ? 0.0 : scope.Call(name, values) ?? throw Mistake($"no function is called '{name}'");
    }

    /// <summary>
    /// Moves past blanks for good, which is why the Take methods call it first; '\0' stands for the
    /// end.
    /// </summary>
    char Peek()
    {
        while (at < text.Length && text[at] == ' ')
            at++;
        return at < text.Length ? text[at] : '\0';
    }

    bool Take(char sign)
    {
        if (Peek() != sign)
            return false;
        at++;
        return true;
    }

    bool Take(string sign)
    {
        Peek();
        if (string.CompareOrdinal(text, at, sign, 0, sign.Length) != 0)
            return false;
        at += sign.Length;
        return true;
    }

    /// <summary>
    /// A text that reads as a number is accepted; any other throws a FormatException.
    /// </summary>
    public static double Number(object value) => value as double? ?? double.Parse((string)value, CultureInfo.InvariantCulture);

    /// <summary>
    /// Four decimals at most, without trailing zeros: 2.50004 is written as "2.5".
    /// </summary>
    public static string Write(object value) => value as string ?? Math.Round((double)value, 4).ToString("0.####", CultureInfo.InvariantCulture);

    readonly FormatException Mistake(string what) => new($"{what} in '{text}' before '{text[Math.Min(at, text.Length)..]}'");
}
