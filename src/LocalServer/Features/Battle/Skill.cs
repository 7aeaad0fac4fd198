using System.Globalization;
using System.Xml.Linq;

namespace Sixfold.LocalServer.Features;

/// <summary>What a hero, or a whole side, can do in a fight: a row of tables/lists/skills.xml, tree.xml or linkages.xml.</summary>
sealed class Skill
{
    const int EachHero = 10;

    /// <summary>From here on the lord has learned them: the talent, its level and a last digit.</summary>
    const int FirstLearned = 700000;
    const int EachTalent = 100;

    /// <summary>A row of <see cref="XmlBaseSkill"/>.</summary>
    public int Id { get; private init; }

    /// <summary>How it looks: a row of <see cref="XmlSkillCell"/>.</summary>
    public int Cell { get; private init; }

    /// <summary>How many equal numbers that look shows instead of one.</summary>
    public int Parts { get; private init; } = 1;

    /// <summary>The same skill as a show that fills the picture.</summary>
    public Skill? Show { get; private init; }

    /// <summary>One of the words of <see cref="Features.Aim"/>.</summary>
    public string Aim { get; private init; } = "one";

    /// <summary>In plain blows; of healing, in the healer's attack.</summary>
    public double Force { get; private init; } = 1;

    /// <summary>What it brings besides, in the words of <see cref="Addition"/>.</summary>
    public string[] Adds { get; private init; } = [];

    public bool IsRage { get; private init; }

    public bool IsForFriends => Features.Aim.IsFriendly(Aim);

    public bool Has(string addition) => Adds.Contains(addition);

    public static Skill Plain(Tables tables, int id)
    {
        var (row, raised) = Find(tables, id);
        var (cell, parts) = Look(tables, row?.Text("blow") ?? "");
        return new Skill { Id = id, Cell = cell, Parts = parts, Force = raised };
    }

    /// <param name="awakenings">Of the hero: some make it stronger.</param>
    public static Skill Rage(Tables tables, int id, int awakenings = 0) =>
        Find(tables, id) is ({ } row, var raised) ? Read(tables, id, row, raised + Awakened(tables, id, awakenings)) : Plain(tables, id);

    /// <summary>Tables write "level_1,hundredths of a per cent|…".</summary>
    static double Awakened(Tables tables, int id, int awakenings) => (tables.Find<XmlBaseSkill>(id)?.pre_grow ?? "").Split('|', StringSplitOptions.RemoveEmptyEntries)
        .Select(step => step.Split('_', ',')).Where(step => int.Parse(step[0], CultureInfo.InvariantCulture) <= awakenings)
        .Select(step => double.Parse(step[2], CultureInfo.InvariantCulture) / 10000).LastOrDefault();

    /// <summary>With nothing but a look: the fight knows what to do with it.</summary>
    public static Skill OfLook(Tables tables, string look)
    {
        var (cell, parts) = Look(tables, look);
        return new Skill { Cell = cell, Parts = parts };
    }

    /// <param name="raised">By its level; 1 for none.</param>
    public static Skill Read(Tables tables, int id, XElement row, double raised) =>
        Read(tables, id, row, raised, row.Text("look"), row.Text("show") is { Length: > 0 } show ? Read(tables, id, row, raised, show, null) : null);

    static Skill Read(Tables tables, int id, XElement row, double raised, string look, Skill? show)
    {
        var (cell, parts) = Look(tables, look);
        return new Skill
        {
            Id = id,
            Cell = cell,
            Parts = parts,
            Show = show,
            Aim = row.Text("aim"),
            Force = ((double?)row.Attribute("force") ?? 0) * raised,
            Adds = row.Words("adds"),
            IsRage = true,
        };
    }

    public static double Raised(XElement row, int level) => 1 + level * ((double?)row.Attribute("grows") ?? 0) / 100;

    static (XElement? Row, double Raised) Find(Tables tables, int id)
    {
        if (id < FirstLearned)
            return (tables.List("skills").FirstOrDefault(row => (int?)row.Attribute("hero") == id / EachHero), 1);
        var talent = tables.List("tree").FirstOrDefault(row => (int?)row.Attribute("id") == (id - FirstLearned) / EachTalent);
        return (talent, talent is null ? 1 : Raised(talent, id / EachHero % EachHero));
    }

    static (int Cell, int Parts) Look(Tables tables, string name) =>
        tables.List("cells").FirstOrDefault(row => row.Text("name") == name) is not { } row ? (0, 1)
            : (row.Number("id"), row.Text("damage").Split(',') is ["2", var parts, ..] ? int.Parse(parts, CultureInfo.InvariantCulture) : 1);
}
