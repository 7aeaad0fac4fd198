using System.Globalization;

namespace Sixfold;

/// <summary>What tables say of the skills of a whole side.</summary>
[ForScripts]
public static class LinkageHelper
{
    /// <summary>Colour of what a level adds, for dark grounds.</summary>
    internal const string Growth = "[0cff00]";

    /// <summary>How a place of the chain comes to its turn.</summary>
    public static string GetTips(int pos) => pos switch
    {
        1 => "满怒气时100%施展",
        2 => "施展技能1后50%连击出技能2",
        3 => "施展技能2后30%连击出技能3",
        _ => "",
    };

    /// <summary>Its description at a level. The letters in it stand for what grows.</summary>
    public static string GetDesc(XmlLinkage row, int lv)
    {
        var amounts = TableText.Rows(row.addition_pre);
        string Fill(string text, char letter, int which, int parts) => amounts.ElementAtOrDefault(which) is [_, _, var amount, ..]
            ? text.Replace($"{letter}", $"{Growth}+{lv * (int)amount / parts}%[-]") : text;
        return Fill(Fill(Fill(row.info, 'X', 0, 10), 'Y', 1, 1), 'Z', 2, 10);
    }

    /// <summary>Silver that leads on from a level.</summary>
    [NotForScripts]
    public static long SilverOf(XmlLinkage row, int lv) => TableText.Rows(row.levelup_coins).ElementAtOrDefault(lv - 1) is [_, var silver, ..] ? (long)silver : 0;

    /// <summary>Things that a level costs.</summary>
    [NotForScripts]
    public static List<ResourceValue> MaterialsOf(XmlLinkage row, int lv)
    {
        var materials = new List<ResourceValue>();
        foreach (var words in TableText.Words(row.levelup_cost))
            if (words is [var level, var things, ..] && level == lv.ToString(CultureInfo.InvariantCulture))
                materials.AddRange(things.Split('#').Select(static thing => ResourceValue.Parse(thing.Replace(':', ','))).OfType<ResourceValue>());
        return materials;
    }
}
