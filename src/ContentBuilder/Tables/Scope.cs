using System.Globalization;
using System.Xml.Linq;

namespace Sixfold.ContentBuilder.Tables;

/// <summary>The names and functions that a formula can use. An inner scope sees what the outer ones hold.</summary>
sealed class Scope(Library library, Scope? outer = null)
{
    readonly Dictionary<string, object> values = [];

    public Scope Inner() => new(library, this);

    public object this[string name]
    {
        set => values[name] = value;
    }

    /// <summary>"hero.name" is an attribute of the element that is called hero, or of one around it.</summary>
    public object? Find(string name) => name.Split('.') is [var element, var attribute]
        ? Of(Find(element) as XElement, attribute)
        : values.GetValueOrDefault(name) ?? outer?.Find(name);

    static object? Of(XElement? element, string attribute) =>
        element?.AncestorsAndSelf().Select(one => one.Attribute(attribute)).FirstOrDefault(static found => found is not null) is { } found ? Value(found.Value) : null;

    public object? Call(string name, List<object> given) => name switch
    {
        "round" => Math.Round(Formula.Number(given[0]), MidpointRounding.AwayFromZero),
        "floor" => Math.Floor(Formula.Number(given[0])),
        "min" => given.Min(Formula.Number),
        "max" => given.Max(Formula.Number),
        "even" => Even(Formula.Number(given[0])),
        "digits" => Formula.Number(given[0]).ToString(new string('0', (int)Formula.Number(given[1])), CultureInfo.InvariantCulture),
        "pick" => Pick(Words(given[1]), (int)Formula.Number(given[0])),
        "of" => Of((XElement)given[0], (string)given[1]),
        "join" => string.Join(Formula.Write(given[2]), Words(given[0]).Select(word => Formula.Write(given[1]) + word)),
        "holds" => Words(given[0]).Contains(Formula.Write(given[1])) ? 1.0 : 0.0,
        "holders" => Holders(given),
        "steps" => Steps(given),
        "spoils" => Spoils((string)given[0], Formula.Number(given[1])),
        "exists" => library.Has((string)given[0]) ? 1.0 : 0.0,
        _ => library.Call(name, given, this),
    };

    static string[] Words(object text) => Formula.Write(text).Split(' ', StringSplitOptions.RemoveEmptyEntries);

    /// <summary>Of nothing but numbers it is one, which can be compared with others; "12 7,8" are texts.</summary>
    static object Pick(string[] words, int number) => words.All(static word => Value(word) is double) ? Value(words[number - 1]) : words[number - 1];

    /// <summary>The ids of those elements of a list whose attribute has the word: holders('lists/bonds.xml', 'bond', 'heroes', hero.id).</summary>
    string Holders(List<object> given) =>
        string.Join(',', library.Elements((string)given[0], (string)given[1])
            .Where(element => Words((string)element.Attribute((string)given[2])!).Contains(Formula.Write(given[3])))
            .Select(static element => (string)element.Attribute("id")!));

    /// <summary>What a fight at a level can leave behind, as lists/spoils.xml says, first one of each kind: spoils('campaign', 20).</summary>
    string Spoils(string fight, double level) => string.Join('|', library.Elements("lists/spoils.xml", "fight").Where(element => (string?)element.Attribute("id") == fight).Elements()
        .Where(spoil => level >= (double)spoil.Attribute("from")! && level <= ((double?)spoil.Attribute("until") ?? double.MaxValue))
        .SelectMany(static spoil => Words((string)spoil.Attribute("what")!).Index()).OrderBy(static choice => choice.Index).Select(static choice => choice.Item).Distinct());

    /// <summary>What a curve gives for 1, 2, 3 …, in the form "1,10|2,20": steps('attempt', 10, 2).</summary>
    string Steps(List<object> given) =>
        string.Join('|', Enumerable.Range(1, (int)Formula.Number(given[2])).Select(n => $"{n},{Formula.Write(Call((string)given[0], [given[1], (double)n])!)}"));

    public static object Value(string text) => double.TryParse(text, NumberStyles.Float, CultureInfo.InvariantCulture, out var number) ? number : text;

    /// <summary>Rounded to two digits, as people set prices.</summary>
    static double Even(double value)
    {
        var step = Math.Pow(10, Math.Max(0, Math.Floor(Math.Log10(Math.Max(1, Math.Abs(value)))) - 1));
        return Math.Round(value / step, MidpointRounding.AwayFromZero) * step;
    }
}
