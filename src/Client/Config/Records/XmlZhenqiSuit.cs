using System.Globalization;

namespace Sixfold;

[ForScripts]
public sealed class XmlZhenqiSuit : IXmlRecord
{
    public int id;
    public string name;
    public string effect_2;
    public string effect_4;
    public string effect_6;
    public string effect_8;
    public string include;

    /// <summary>The text of the highest level that is reached. Effects are written level#text;level#text.</summary>
    public static string GetSuitEffect(string effect, int level) => Read(effect).LastOrDefault(item => item.Level <= level).Text ?? "";

    /// <summary>The levels at which a suit gains something.</summary>
    public static List<int> AllLevel(string effect) => [.. Read(effect).Select(static item => item.Level)];

    static IEnumerable<(int Level, string Text)> Read(string effect)
    {
        foreach (var item in effect.Split(';'))
            if (item.Split('#') is [var level, var text, ..] && int.TryParse(level, NumberStyles.Integer, CultureInfo.InvariantCulture, out var number))
                yield return (number, text);
    }
}
