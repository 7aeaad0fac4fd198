using System.Globalization;
using System.Xml.Linq;

namespace Sixfold.LocalServer.Features;

/// <summary>What a hero, or a whole side, can do in a fight: rows of tables/lists/skills.xml and linkages.xml.</summary>
sealed class Skill
{
    const int EachHero = 10;

    /// <summary>A row of <see cref="XmlBaseSkill"/>.</summary>
    public int Id { get; private init; }

    /// <summary>How it looks: a row of <see cref="XmlSkillCell"/>.</summary>
    public int Cell { get; private init; }

    /// <summary>How many equal numbers that look shows instead of one.</summary>
    public int Parts { get; private init; } = 1;

    /// <summary>One of the words of <see cref="Features.Aim"/>.</summary>
    public string Aim { get; private init; } = "one";

    /// <summary>In plain blows; of healing, in the healer's attack.</summary>
    public double Force { get; private init; } = 1;

    /// <summary>What it brings besides, in the words of <see cref="Addition"/>.</summary>
    public string[] Adds { get; private init; } = [];

    public bool IsRage { get; private init; }

    public bool IsForFriends => Features.Aim.IsFriendly(Aim);

    public bool Has(string addition) => Adds.Contains(addition);

    public static Skill Plain(Tables tables, int id) => OfLook(tables, id, FindRow(tables, id)?.Text("blow") ?? "");

    public static Skill Rage(Tables tables, int id) => FindRow(tables, id) is { } row ? Read(tables, id, row) : Plain(tables, id);

    /// <summary>With nothing but a look of cells.xml: one plain blow, or what the fight makes of it.</summary>
    public static Skill OfLook(Tables tables, int id, string look)
    {
        var (cell, parts) = FindLook(tables, look);
        return new Skill { Id = id, Cell = cell, Parts = parts };
    }

    public static Skill Read(Tables tables, int id, XElement row, double raised = 1)
    {
        var (cell, parts) = FindLook(tables, row.Text("look"));
        return new Skill
        {
            Id = id,
            Cell = cell,
            Parts = parts,
            Aim = row.Text("aim"),
            Force = ((double?)row.Attribute("force") ?? 0) * raised,
            Adds = row.Words("adds"),
            IsRage = true,
        };
    }

    static XElement? FindRow(Tables tables, int id) => tables.List("skills").FirstOrDefault(row => (int?)row.Attribute("hero") == id / EachHero);

    static (int Cell, int Parts) FindLook(Tables tables, string look) =>
        tables.List("cells").FirstOrDefault(row => row.Text("name") == look) is not { } row ? (0, 1)
            : ((int)row.Attribute("id")!, row.Text("damage").Split(',') is ["2", var parts, ..] ? int.Parse(parts, CultureInfo.InvariantCulture) : 1);
}
