using System.Text.Json;

namespace Sixfold.LocalServer;

/// <summary>The one text in which everything lay before there was a database: parts by owner and name.</summary>
static class EarlierWorld
{
    public static bool Read(string path, List<KeptRow> rows)
    {
        try
        {
            var owners = JsonSerializer.Deserialize<Dictionary<string, Dictionary<string, JsonElement>?>>(File.ReadAllText(path)) ?? [];
            foreach (var (owner, parts) in owners)
                foreach (var (name, part) in parts ?? [])
                    rows.Add(new KeptRow(0, owner, name, JsonSerializer.SerializeToUtf8Bytes(part, StateJson.Options)));
            return true;
        }
        catch (JsonException)
        {
            return false;
        }
    }
}
