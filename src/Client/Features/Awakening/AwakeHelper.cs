using System.Globalization;

namespace Sixfold;

/// <summary>Texts of skills that grow by awakening.</summary>
[ForScripts]
public static class AwakeHelper
{
    static readonly string[] letters = ["X", "Y", "Z"];

    /// <summary>The skill's text with what it has grown by in place of X, Y and Z. A level without growth leaves the letters.</summary>
    public static string GetDesc(XmlBaseSkill? xml, int lv, string color, string addColor)
    {
        var text = color + xml?.info;
        // "2_1,2500:2,3000": at level 2 X is 25 % and Y 30 %.
        var levels = (xml?.pre_grow ?? "").Split('|');
        if (levels.Length < 2 || Array.Find(levels, level => level.Split('_')[0] == $"{lv}")?.Split('_') is not [_, var grown, ..])
            return text;
        foreach (var (letter, value) in letters.Zip(grown.Split(':')))
            if (value.Split(',') is [_, var hundredths, ..] && float.TryParse(hundredths, CultureInfo.InvariantCulture, out var amount))
                text = text.Replace(letter, "+" + (amount / 100).ToString("G7", CultureInfo.InvariantCulture) + "%");
        return text;
    }

    public static string GetDesc(int skillid, int lv, string color, string addColor) => GetDesc(XmlModel.Get<XmlBaseSkill>(skillid), lv, color, addColor);
}
