namespace Sixfold;

/// <summary>What the garish colours that many texts name become on the game's dark windows. Tables and servers go on naming them.</summary>
static class Palette
{
    const int purple = 4;
    const int magenta = 7;

    static readonly (string Named, string Drawn)[] shades =
    [
        ("00ff00", "7dff5a"),
        ("3cfd00", "7dff5a"),
        ("00ff33", "7dff5a"),
        ("00e600", "7dff5a"),
        ("42ff00", "7dff5a"),
        ("18ff00", "7dff5a"),
        ("01fd30", "7dff5a"),
        ("00da00", "7dff5a"),
        ("00ff9e", "7dff5a"),
        ("ffff00", "ffd36a"),
        ("fffd00", "ffd36a"),
        ("ffde00", "ffd36a"),
        ("ffd502", "ffd36a"),
        ("ffd800", "ffd36a"),
        ("ffea00", "ffd36a"),
        ("fff600", "ffd36a"),
        ("f8e406", "ffd36a"),
        ("f0ff00", "ffd36a"),
        ("ffc900", "ffd36a"),
        ("ffae00", "ffc46a"),
        ("ff0000", "ff6a52"),
        ("ff2100", "ff6a52"),
        ("ff6600", "ff9a4a"),
        ("00ffff", "7de3ff"),
        ("00a2ff", "7dc8ff"),
        ("ff00ff", "ff9df0"),
        ("ff00c6", "ff9df0"),
        ("ff34b3", "ff9df0"),
        ("de11ff", "ff9df0"),
    ];

    public static void Use()
    {
        foreach (var (named, drawn) in shades)
            if (Colour.TryParse(named, out var from) && Colour.TryParse(drawn, out var to))
                Label.Shades[from] = to;
        for (var quality = purple; quality <= magenta; quality++)
            if (Colour.TryParse(ColorConfig.GetColorStr(quality).Trim('[', ']'), out var named))
                Label.Shades[named] = QualityName.ColourOf(quality);
    }
}
