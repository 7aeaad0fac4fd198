namespace Sixfold;

/// <summary>
/// The named colours of the interface, as values for widgets and as markup for labels, and the colour of each quality.
/// Value and markup of one name are set apart from each other and need not agree.
/// </summary>
[ForScripts]
public static class ColorConfig
{
    public static readonly Colour Minium = Colour.From(0.509f, 0.235f, 0.078f);
    public static readonly Colour DarkGreen = Colour.From(0, 0.4f, 0);
    public static readonly Colour Purple = Colour.From(0.5294f, 0.396f, 0.8f);
    public static readonly Colour Gray = Colour.From(0.5f, 0.5f, 0.5f);
    public static readonly Colour Red = Colour.From(0.796f, 0.09f, 0.0314f);
    public static readonly Colour Green = Colour.From(0.2353f, 0.9921f, 0);
    public static readonly Colour Orange = Colour.From(0.9843f, 0.5372f, 0.2392f);
    public static readonly Colour Blue = Colour.From(0.2431f, 0.6745f, 0.902f);
    public static readonly Colour White = Colour.From(1, 1, 1);
    public static readonly Colour Black = Colour.From(0, 0, 0);
    public static readonly Colour Yellow = Colour.From(1, 0.8353f, 0.0078f);
    public static readonly Colour PrupleRed = Colour.From(0.941f, 0.1294f, 0.6157f);

    public static readonly string MiniumString = "[4a190a]";
    public static readonly string PurpleString = "[8765CC]";
    public static readonly string GrayString = "[414141]";
    public static readonly string GrayString2 = "[999999]";
    public static readonly string RedString = "[CB1708]";
    public static readonly string GreenString = "[3CFD00]";
    public static readonly string OrangeString = "[FB893D]";
    public static readonly string BlueString = "[3EACE6]";
    public static readonly string WhiteString = "[ffffff]";
    public static readonly string BlackString = "[000000]";
    public static readonly string YellowString = "[FFD502]";
    public static readonly string PrupleRedString = "[FF219D]";

    /// <summary>By quality, which counts from 1.</summary>
    public static readonly Colour[] Qulity = [White, Green, Blue, Purple, Orange, Red, PrupleRed, Yellow, Black];

    public static readonly string[] QulityStr =
        [WhiteString, GreenString, BlueString, PurpleString, OrangeString, RedString, PrupleRedString, YellowString, BlackString];

    public static readonly string[] TresureStoneColorStr = ["", YellowString, YellowString, YellowString];

    public static Colour GetColor(int quality) => Qulity[Index(quality)];

    public static string GetColorStr(int quality) => QulityStr[Index(quality)];

    // Whatever lies outside 1 to 8 looks like 8.
    static int Index(int quality) => quality is >= 1 and <= 8 ? quality - 1 : 7;

    public static string FormatText(string text, string? color) => string.IsNullOrEmpty(color) ? text : color + text + "[-]";

    /// <summary>A brown caption and a black value.</summary>
    public static string GetAttribute(string name, string value) => MiniumString + name + BlackString + value;

    public static string GetTresureStoneColorStr(int type) => YellowString;

    /// <summary>Hue as a share of the circle, or in degrees when above 1. The channels come out from 0 to 255.</summary>
    public static Vector4 HslToRgb(double h, double s, double l)
    {
        if (h > 1)
            h /= 360;
        var q = l < 0.5 ? l * (1 + s) : l + s - l * s;
        var p = 2 * l - q;
        return new Vector4(Channel(p, q, h + 0.33), Channel(p, q, h), Channel(p, q, h - 0.33), 1);
    }

    static float Channel(double p, double q, double t)
    {
        t = t < 0 ? t + 1 : t > 1 ? t - 1 : t;
        return (float)(255 * (t * 6 < 1 ? p + (q - p) * 6 * t
            : t * 2 < 1 ? q
            : t * 3 < 2 ? p + (q - p) * (2.0 / 3 - t) * 6
            : p));
    }
}
