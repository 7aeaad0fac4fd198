using System.Globalization;
using System.Runtime.CompilerServices;

namespace Sixfold;

/// <summary>The bonds that a hero's template names: plain ones, and groups that something has to open first. Read once for each template.</summary>
public sealed class HeroBonds
{
    static readonly ConditionalWeakTable<XmlHero, HeroBonds> known = [];

    public int[] Plain { get; }

    /// <summary>The kind says what opens the bond.</summary>
    public (int Kind, int Id)[] Locked { get; }

    HeroBonds(XmlHero template)
    {
        Plain = Numbers(template.union_id_group).ToArray();
        Locked = (template.new_union ?? "").Split('|').Select(group => Numbers(group).ToArray())
            .Where(group => group.Length > 1)
            .SelectMany(group => group.Skip(1).Select(id => (group[0], id))).ToArray();
    }

    public static HeroBonds Of(XmlHero template) => known.GetValue(template, static template => new HeroBonds(template));

    /// <summary>The states of all bonds, the plain ones first.</summary>
    /// <param name="isActive">Left out when only the names count: then no bond is active, and locked ones have nothing to say.</param>
    /// <param name="lockedBy">What opens bonds of a kind, in the player's words; empty for open ones, none for a kind that doesn't exist.</param>
    public List<UnionValue> List(Func<int, bool>? isActive, Func<int, string?> lockedBy)
    {
        var bonds = new List<UnionValue>(Plain.Length + Locked.Length);
        foreach (var id in Plain)
            bonds.Add(new UnionValue { id = id, isActive = isActive?.Invoke(id) == true, msg = "" });
        foreach (var (kind, id) in Locked)
            if (lockedBy(kind) is { } key)
                bonds.Add(new UnionValue { id = id, isActive = key == "" && isActive?.Invoke(id) == true, msg = isActive is null ? "" : key });
        return bonds;
    }

    /// <summary>What a reached level of fate opens: the mark stands in the row that does it.</summary>
    public static string LockedByFate(IReadOnlyList<XmlFate> rows, string mark, int fateLevel)
    {
        for (var i = rows.Count - 1; i >= 0; i--)
            if (rows[i].fate_supply_c == mark)
                return fateLevel > rows[i].fate_level ? "" : $"{i + 1}层天命解锁";
        return "";
    }

    static IEnumerable<int> Numbers(string? text) => (text ?? "").Split(',').Where(static part => part != "")
        .Select(static part => int.TryParse(part, CultureInfo.InvariantCulture, out var number) ? number : 0);
}
