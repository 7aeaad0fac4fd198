using System.Xml.Linq;

namespace Sixfold.Art.Figures;

/// <summary>What the description of a hero says about the look of the figure.</summary>
sealed record Hero(int Id, int Quality, int Race, bool Female, string Age, string Build, string Face, string Pose, string Head, string Hair, string Beard,
    string Wear, string Weapon, string[] Colours, string Pattern, string Extra, string Mark, string Hide)
{
    public bool Old => Age == "old";

    public bool Child => Age == "child";

    /// <summary>Small differences between figures that nothing else tells apart: 0 to 1, another for each key.</summary>
    public float Chance(int key) => ((uint)(Id * 2654435761u + key * 40503u) >> 7) % 1000 / 1000f;

    public static Hero Read(XElement row, int race)
    {
        string Text(string name, string otherwise = "none") => (string?)row.Attribute(name) ?? otherwise;
        return new(int.Parse(Text("id", "0")), int.Parse(Text("quality", "1")), race, Text("sex") == "f", Text("age"), Text("build"), Text("face", "human"), Text("pose"),
            Text("head"), Text("hair"), Text("beard"), Text("wear"), Text("weapon"), Text("colours").Split(' '), Text("pattern"), Text("extra"), Text("mark"), Text("hide"));
    }
}
