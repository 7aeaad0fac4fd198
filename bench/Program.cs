/*
 * Finds the classes that implement IBenchLine, creates them, and prints a figure for those that
 * the first argument selects, in order of name. When FirstPicture starts this program as a child,
 * Main only shows the requested window and returns.
 */
using System.Globalization;
using System.Reflection;

namespace Sixfold.Bench;

static class Program
{
    /// <summary>Runs all lines, or those whose names contain the first argument.</summary>
    static void Main(string[] arguments)
    {
        if (arguments is [FirstPicture.Argument, var what])
        {
            FirstPicture.Show(what);
            return;
        }

        // The log of what is measured goes nowhere.
        var output = Console.Out;
        Console.SetOut(TextWriter.Null);
        // Sorting needs the names, so the constructors run even for lines that the filter then
        // skips; each class needs one without parameters.
        var lines = Assembly.GetExecutingAssembly().GetTypes()
            .Where(type => type.IsClass && type.IsAssignableTo(typeof(IBenchLine)))
            .Select(type => (IBenchLine)Activator.CreateInstance(type)!)
            .OrderBy(line => line.Name, StringComparer.Ordinal);
        foreach (var line in lines)
            if (arguments.Length == 0 || line.Name.Contains(arguments[0], StringComparison.OrdinalIgnoreCase))
                output.WriteLine($"{line.Name}: {line.Measure().ToString("0.00", CultureInfo.InvariantCulture)}");
    }
}
