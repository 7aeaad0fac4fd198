namespace Sixfold.LocalServer.Features;

/// <summary>A skill of a whole side, as it stands in one of its three places.</summary>
sealed record Linkage(int Id, int Level, Skill Skill)
{
    /// <summary>How often a place fires once the one before it has.</summary>
    static readonly double[] chances = [1, 0.5, 0.3];

    public static int Places => chances.Length;

    public static double Chance(int place) => chances[place];

    public static Linkage? Find(Tables tables, int id, int level) => tables.List("linkages").FirstOrDefault(row => (int?)row.Attribute("id") == id) is { } row
        ? new Linkage(id, level, Skill.Read(tables, 0, row, Skill.Raised(row, level)))
        : null;

    /// <summary>As clients read it: "id|level" for each place.</summary>
    public static string Write(IReadOnlyList<Linkage> linkages) =>
        string.Join('_', Enumerable.Range(0, Places).Select(place => place < linkages.Count ? $"{linkages[place].Id}|{linkages[place].Level}" : "0"));
}
