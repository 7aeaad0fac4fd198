namespace Sixfold;

/// <summary>One thing that the affection of a hero gives, from some level on.</summary>
[ForScripts]
public sealed class DaoHengImprovement
{
    public int index;
    public int level;
    public string name;

    /// <summary>Without a sign: "200" or "3.5%".</summary>
    public string value;

    public bool is_on;

    /// <summary>All that the affection of this hero can give.</summary>
    [NotForScripts]
    public static List<DaoHengImprovement> Of(int heroId, int affection)
    {
        var all = new List<DaoHengImprovement>();
        if (XmlModel.Get<XmlHero>(heroId) is not { improvement: > 0 } hero)
            return all;
        // "5,1_200;2_30": the level, then pairs.
        foreach (var step in TableText.Rows(XmlModel.Get<XmlImprovement>(hero.improvement)?.get_attribute))
            for (var i = 1; i + 1 < step.Length; i += 2)
                if (XmlModel.Get<XmlNumericBaseCell>((int)step[i]) is { } attribute)
                    all.Add(new DaoHengImprovement { index = all.Count, level = (int)step[0], name = attribute.display, value = attribute.Say(step[i + 1]), is_on = affection >= (int)step[0] });
        return all;
    }
}
