/*
 * Expands one XML file into plain XML. Read writes the root element, and ReadAll hands its
 * children to the private Read, which sets names for "let", repeats the content of "each", or
 * copies a row with its formulas filled in; rows and loops go back to ReadAll for what they hold.
 * The scope carries names downwards, and a loop opens an inner one for each round. The output
 * gathers in one buffer that is not emptied, so an instance serves one call of the public Read.
 */
using System.Globalization;
using System.Text;
using System.Text.RegularExpressions;
using System.Xml;
using System.Xml.Linq;

namespace Sixfold.ContentBuilder.Tables;

/// <summary>
/// One file with everything worked out: "each" repeats what it holds, "let" names a value, "$(…)" stands for a formula's value,
/// and an attribute lv1-200 for two hundred.
/// </summary>
/// <param name="rowName">Of all rows, where no others belong.</param>
sealed partial class TableFile(string path, Library library, string? rowName)
{
    readonly StringBuilder text = new();
    readonly Columns? columns = rowName is null ? null : Columns.Of(Path.GetFileNameWithoutExtension(path));

    /// <summary>
    /// The depth group counts open brackets, so "$(min(a, 2))" matches up to its last one. Brackets
    /// inside quotes do not count.
    /// </summary>
    [GeneratedRegex(@"\$\((?<formula>(?>[^()']+|'[^']*'|\((?<depth>)|\)(?<-depth>))*(?(depth)(?!)))\)")]
    private static partial Regex Formulas { get; }

    /// <summary>
    /// The name is matched lazily, so all digits before the dash go to the first number: "lv12-15"
    /// is lv, 12 and 15.
    /// </summary>
    [GeneratedRegex(@"^(?<name>.*?)(?<first>\d+)-(?<last>\d+)$")]
    private static partial Regex Numbered { get; }

    /// <param name="given">Names that the formulas can use besides their own.</param>
    public string Read(params IEnumerable<(string Name, object Value)> given)
    {
        var scope = new Scope(library);
        foreach (var (name, value) in given)
            scope[name] = value;
        // The writer must be disposed before the text is used, or what it still holds back would
        // be missing.
        using (var writer = XmlWriter.Create(text, new XmlWriterSettings { OmitXmlDeclaration = true, Indent = true, IndentChars = " ", NewLineChars = "\n" }))
            Write(Library.Load(path), scope, writer);
        return text.Append('\n').ToString();
    }

    /// <summary>
    /// The innermost element adds its line to an error. Outer calls let a message that begins with
    /// the path pass, so the most exact line stays.
    /// </summary>
    void ReadAll(XElement parent, Scope scope, XmlWriter writer)
    {
        foreach (var element in parent.Elements())
            try
            {
                Read(element, scope, writer);
            }
            catch (Exception exception) when (!exception.Message.StartsWith(path, StringComparison.Ordinal))
            {
                throw new FormatException($"{path}, line {((IXmlLineInfo)element).LineNumber}: {exception.Message}", exception);
            }
    }

    void Read(XElement element, Scope scope, XmlWriter writer)
    {
        switch (element.Name.LocalName)
        {
            case "let":
                // Attributes are worked out in order, so later ones can use earlier ones. Rows
                // open no scope, so a "let" inside a row still holds after it.
                foreach (var value in element.Attributes())
                    scope[value.Name.LocalName] = new Formula(value.Value, scope).Value();
                break;
            case "each":
                Repeat(element, scope, writer);
                break;
            // Without a row name every name equals itself, so any element is copied.
            case var name when name == (rowName ?? name):
                Write(element, scope, writer);
                break;
            default:
                throw new FormatException($"'{element.Name}' is no row");
        }
    }

    void Repeat(XElement element, Scope scope, XmlWriter writer)
    {
        // The first attribute is the loop itself: its name becomes the variable and its value the
        // list. A "where" therefore has to come after it.
        var list = element.FirstAttribute!;
        var number = 0;
        foreach (var value in List(Fill(list.Value, scope)))
        {
            var inner = scope.Inner();
            inner[list.Name.LocalName] = value;
            if (element.Attribute("where") is { } test && Formula.Number(new Formula(test.Value, inner).Value()) == 0)
                continue;
            // Counts only what passed the test: if 2, 4 and 6 pass out of 1-6, they are number 1,
            // 2 and 3.
            inner["number"] = (double)++number;
            ReadAll(element, inner, writer);
        }
    }

    /// <summary>"1-8", "red green blue", or the elements of files: "../art/heroes/*.xml ../art/monsters.xml hero".</summary>
    IEnumerable<object> List(string source)
    {
        if (Numbered.Match(source) is { Success: true } range && range.Groups["name"].Length == 0)
            return Numbers(range).Select(static number => (object)(double)number);
        var words = source.Split(' ', StringSplitOptions.RemoveEmptyEntries);
        return words[0].EndsWith(".xml", StringComparison.Ordinal) ? words[..^1].SelectMany(files => library.Elements(files, words[^1])) : words.Select(Scope.Value);
    }

    static IEnumerable<int> Numbers(Match range)
    {
        var first = int.Parse(range.Groups["first"].ValueSpan, CultureInfo.InvariantCulture);
        return Enumerable.Range(first, int.Parse(range.Groups["last"].ValueSpan, CultureInfo.InvariantCulture) - first + 1);
    }

    void Write(XElement row, Scope scope, XmlWriter writer)
    {
        writer.WriteStartElement(row.Name.LocalName);
        foreach (var cell in row.Attributes())
            if (Numbered.Match(cell.Name.LocalName) is { Success: true } many)
                foreach (var i in Numbers(many))
                {
                    // Set before the cell is filled, so lv1-3="$(n * 10)" writes lv1="10",
                    // lv2="20" and lv3="30". The last n remains visible to later cells and to the
                    // elements within.
                    scope["n"] = (double)i;
                    WriteCell(writer, many.Groups["name"].Value + i, Fill(cell.Value, scope));
                }
            else
                WriteCell(writer, cell.Name.LocalName, Fill(cell.Value, scope));
        ReadAll(row, scope, writer);
        writer.WriteEndElement();
    }

    /// <summary>
    /// Nothing is checked when the rows have no record class, as with players.
    /// </summary>
    void WriteCell(XmlWriter writer, string name, string value)
    {
        columns?.Check(name, value);
        writer.WriteAttributeString(name, value);
    }

    static string Fill(string text, Scope scope) =>
        text.Contains("$(", StringComparison.Ordinal) ? Formulas.Replace(text, match => Formula.Write(new Formula(match.Groups["formula"].Value, scope).Value())) : text;
}
