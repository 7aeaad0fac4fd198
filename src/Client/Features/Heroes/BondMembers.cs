using System.Globalization;
using System.Runtime.CompilerServices;

namespace Sixfold;

/// <summary>Who and what a bond asks for. Read once for each row.</summary>
public sealed class BondMembers
{
    public const int Hero = 1;
    public const int Treasure = 2;
    public const int Equip = 3;

    static readonly ConditionalWeakTable<XmlUnion, BondMembers> known = [];

    /// <summary>An entry that makes no sense has the kind 0, which nobody has.</summary>
    public (int Kind, int Id)[] Needed { get; }

    /// <summary>Things that do instead of any needed thing.</summary>
    public (int Kind, int Id)[] Instead { get; }

    BondMembers(XmlUnion row)
    {
        Needed = Read(row.group_heros_id);
        Instead = Read(row.group_heros_id2);
    }

    public static BondMembers Of(XmlUnion row) => known.GetValue(row, static row => new BondMembers(row));

    public bool IsComplete(Func<int, int, bool> has) => Needed.Length > 0 && Array.TrueForAll(Needed, need =>
        has(need.Kind, need.Id) || (need.Kind is Treasure or Equip && Array.Exists(Instead, other => has(need.Kind, other.Id))));

    /// <summary>How many of the entries, the ones that do instead included, name this.</summary>
    public int Count(int kind, int id) => Needed.Count(need => need == (kind, id)) + Instead.Count(other => other == (kind, id));

    static (int, int)[] Read(string? text) => string.IsNullOrEmpty(text) || text[0] == '|' ? [] : Array.ConvertAll(text.Split('|'), static entry =>
        entry.Split(',') is [var kind, var id, ..]
            && int.TryParse(kind, CultureInfo.InvariantCulture, out var number) && int.TryParse(id, CultureInfo.InvariantCulture, out var name)
            ? (number, name)
            : (0, 0));
}
