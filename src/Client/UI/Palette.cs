namespace Sixfold;

/// <summary>What the garish colours that many texts name become on the game's dark windows. Tables and servers go on naming them.</summary>
static class Palette
{
    static readonly (string Named, string Drawn)[] shades =
    [
        ("00ff00", "7dff5a"),
        ("3cfd00", "7dff5a"),
        ("00ff33", "7dff5a"),
        ("00e600", "7dff5a"),
        ("ffff00", "ffd36a"),
        ("fffd00", "ffd36a"),
        ("ffde00", "ffd36a"),
        ("ffd502", "ffd36a"),
        ("ffd800", "ffd36a"),
        ("ffea00", "ffd36a"),
        ("ff0000", "ff6a52"),
        ("ff6600", "ff9a4a"),
        ("00ffff", "7de3ff"),
        ("ff00ff", "ff9df0"),
    ];

    public static void Use()
    {
        foreach (var (named, drawn) in shades)
            if (Colour.TryParse(named, out var from) && Colour.TryParse(drawn, out var to))
                Label.Shades[from] = to;
    }
}
