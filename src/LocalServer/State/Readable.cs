using System.Text.Json;
using System.Text.Json.Nodes;
using System.Text.RegularExpressions;

namespace Sixfold.LocalServer;

/// <summary>Reads kept text as far as it can be read: what doesn't fit is left out, and everything around it is there.</summary>
static partial class Readable
{
    const int MostLeftOut = 100;

    [GeneratedRegex(@"\.(?<name>[^.\[]+)|\['(?<name>[^']*)'\]|\[(?<index>\d+)\]")]
    private static partial Regex Step();

    /// <returns>None when too little would be left.</returns>
    public static T? Read<T>(byte[] text) where T : class
    {
        var root = JsonNode.Parse(text);
        for (var i = 0; i < MostLeftOut; i++)
            try
            {
                return root.Deserialize<T>(StateJson.Options);
            }
            catch (JsonException exception) when (LeaveOut(root, exception.Path ?? ""))
            {
                // Perhaps it can be read without that.
            }
            catch (JsonException)
            {
                return null;
            }

        return null;
    }

    static bool LeaveOut(JsonNode? root, string path)
    {
        var steps = Step().Matches(path);
        if (steps.Count == 0)
            return false;
        foreach (var step in steps.SkipLast(1))
            root = root switch
            {
                JsonObject entries => entries[step.Groups["name"].Value],
                JsonArray items when int.Parse(step.Groups["index"].Value) is var index && index < items.Count => items[index],
                _ => null,
            };
        if (root is JsonObject last)
            return last.Remove(steps[^1].Groups["name"].Value);
        if (root is not JsonArray list || !int.TryParse(steps[^1].Groups["index"].Value, out var place) || place >= list.Count)
            return false;
        list.RemoveAt(place);
        return true;
    }
}
