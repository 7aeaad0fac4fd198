namespace Sixfold.Engine;

/// <summary>
/// The fonts that labels name. Each has a list of families, for systems that lack the first;
/// characters that a font lacks come from the others.
/// </summary>
public static class Fonts
{
    static readonly string[] sans = ["Noto Sans CJK SC", "Noto Sans SC", "Source Han Sans SC", "Source Han Sans CN", "Microsoft YaHei", "PingFang SC", "Hiragino Sans GB", "WenQuanYi Micro Hei", "WenQuanYi Zen Hei"];
    static readonly string[] brush = ["LXGW WenKai", "LXGW WenKai GB", "Kaiti SC", "STKaiti", "KaiTi", "AR PL UKai CN"];

    static readonly Dictionary<string, Font> fonts = [];

    /// <summary>The system takes long to find its first font. From any thread.</summary>
    public static void Prepare() => Face.Named(sans[0], isBold: false);

    /// <summary>"title" is written with the brush, everything else with plain letters.</summary>
    internal static Font Of(string name)
    {
        if (!fonts.TryGetValue(name, out var font))
            fonts[name] = font = name == "title" ? new Font(brush, sans) : new Font(sans, brush);
        return font;
    }
}
