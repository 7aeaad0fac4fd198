/*
 * Turns the arguments of the look command into an immutable record that tells Look what to draw
 * and where to write it. Read goes through the arguments once and replaces the record with a
 * changed copy for each one it understands. The first one it doesn't understand makes it return
 * null, upon which the caller prints the usage. What isn't mentioned keeps the default of its
 * property.
 */
using System.Globalization;
using System.IO.Enumeration;

namespace Sixfold.Workbench.Looking;

/// <summary>What the command line of ./look says.</summary>
sealed record LookOptions
{
    public const string Usage = """
        usage: ./look Module/Template [--form NAME] [--data PLAYER] [--strip [--from SECONDS] [--for SECONDS]] [--scale 1.5] [-o out.png]
               ./look --sheet ['Module/*'] [-o out.png]
        Draws a view with its sample data. --strip shows its first second in eight pictures, or any other time at ten a second, --sheet many views on one page.
        --data enters the game first, with one of content/players: begin, middle, top.
        """;

    /// <summary>"Module/Template"; "*" stands for anything.</summary>
    public string Pattern { get; private init; } = "*";

    /// <summary>Only this one of a view's forms.</summary>
    public string? Form { get; private init; }

    /// <summary>Whose data the game is entered with before the view opens.</summary>
    public string? Player { get; private init; }

    /// <summary>
    /// Only --strip sets this; --from and --for have no effect on the picture without it.
    /// </summary>
    public bool IsStrip { get; private init; }

    /// <summary>Where a strip begins and how much of the view's life it shows, in seconds.</summary>
    public float From { get; private init; }

    /// <summary>0 for the first second in eight pictures.</summary>
    public float Length { get; private init; }

    public bool IsSheet { get; private init; }

    /// <summary>
    /// Above 0 and at most 4, which Read checks. It multiplies the size of the pictures as well as
    /// that of the cells on a sheet.
    /// </summary>
    public float Scale { get; private init; } = 1;

    public string Output { get; private init; } = "look.png";

    public bool Matches(string template) => FileSystemName.MatchesSimpleExpression(Pattern, template, ignoreCase: false);

    /// <summary>None when they make no sense.</summary>
    public static LookOptions? Read(string[] arguments)
    {
        var options = new LookOptions();
        for (var i = 0; i < arguments.Length; i++)
        {
            // Null behind the last argument. An option that lacks its value then fails the
            // condition of its case and, as it starts with a dash, ends in the default, which
            // refuses the whole command line.
            var value = arguments.ElementAtOrDefault(i + 1);
            switch (arguments[i])
            {
                case "--strip":
                    options = options with { IsStrip = true };
                    break;
                case "--sheet":
                    options = options with { IsSheet = true };
                    break;
                case "--form" when value is not null:
                    options = options with { Form = arguments[++i] };
                    break;
                case "--data" when value is not null:
                    options = options with { Player = arguments[++i] };
                    break;
                case "-o" when value is not null:
                    options = options with { Output = arguments[++i] };
                    break;
                case "--from" when float.TryParse(value, CultureInfo.InvariantCulture, out var from):
                    // A length of 0 would mean the eight pictures of the first second, which
                    // ignore the start. So --from brings a length of at least 1 second along, and
                    // a longer one from an earlier --for is kept.
                    options = options with { From = from, Length = Math.Max(1, options.Length) };
                    i++;
                    break;
                // At ten pictures a second, the limit of 20 keeps a strip to 200 pictures. Numbers
                // out of range are refused like unknown options, and the invariant culture reads
                // "1.5" alike on systems that write a comma.
                case "--for" when float.TryParse(value, CultureInfo.InvariantCulture, out var length) && length is > 0 and <= 20:
                    options = options with { Length = length };
                    i++;
                    break;
                case "--scale" when float.TryParse(value, CultureInfo.InvariantCulture, out var scale) && scale is > 0 and <= 4:
                    options = options with { Scale = scale };
                    i++;
                    break;
                // Anything without a dash in front is the pattern; the last one given wins.
                case var pattern when pattern[0] != '-':
                    options = options with { Pattern = pattern };
                    break;
                default:
                    return null;
            }
        }

        // Drawing all templates is accepted only as a sheet, so a command line without a pattern
        // needs --sheet, and so does a bare "*".
        return options.Pattern == "*" && !options.IsSheet ? null : options;
    }
}
