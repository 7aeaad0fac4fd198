using System.Globalization;

namespace Sixfold;

// What levels, lives and stars make of a hero, in numbers and pictures.
public static partial class HeroHelper
{
    const int starPicture = 5;
    const int starsOfTier = 5;
    static readonly int[] coloursByAptitude = [0, 0, 0, 0, 0, 1, 1, 2, 2, 3, 5, 6, 6, 7, 8, 8];

    /// <summary>What another hero learns from eating this one.</summary>
    public static int CalculateExperience(HeroValue hero)
    {
        if (XmlModel.Get<XmlHero>(hero.hero_id) is not { } template)
            return 0;
        return template.level_exp == 0 ? template.value_exp
            : template.value_exp + hero.exp + LevelCosts(template).Take(hero.hero_level - 1).Sum();
    }

    public static int CalculateExperience(int htid) => Store.GetHeroByTID(htid) is { } hero ? CalculateExperience(hero) : 0;

    /// <summary>How many levels the hero gains with so much more experience.</summary>
    public static int CalculateLevelIncrease(HeroValue hero, int exp)
    {
        var levels = LevelCosts(hero);
        var left = (long)exp + hero.exp;
        var gained = 0;
        for (var next = hero.hero_level - 1; next >= 0 && next < levels.Length && left >= levels[next]; next++)
        {
            left -= levels[next];
            gained++;
        }

        return gained;
    }

    public static int CalculateLevelIncrease(int htid, int exp) => Store.GetHeroByTID(htid) is { } hero ? CalculateLevelIncrease(hero, exp) : 0;

    /// <summary>What each level costs, from the first on, be it experience or silver.</summary>
    internal static int[] LevelCosts(HeroValue hero) => XmlModel.Get<XmlHero>(hero.hero_id) is { } template ? LevelCosts(template) : [];

    static int[] LevelCosts(XmlHero template) => template.level_exp == 0 ? [] : XmlModel.Get<XmlHeroLevelUp>(template.level_exp)?.lv ?? [];

    /// <summary>Whether the player has reached and owns what the hero's next life takes, and the hero is fond enough of him.</summary>
    public static bool GetRevivable(HeroValue hero)
    {
        var step = hero.relive_level + 1;
        return step >= 1 && step <= Config.Relive && XmlModel.Get<XmlHero>(hero.hero_id) is { awake_consume: not 0 } template
            && XmlModel.Get<XmlAwakeLevelUp>(template.awake_consume) is { } costs && step <= costs.level_limit_lv.Length
            && hero.hero_level >= costs.level_limit_lv[step - 1] && hero.daoheng_lv >= ReliveStep.AffectionFor(hero, XmlModel.GetInstance())
            && costs.spend_resouce_lv[step - 1] is { } price && CanPayLife(price, countsTreasures: true) && HasCopies(costs.spend_oneself_lv[step - 1], hero.hero_id, hero.htid);
    }

    public static bool GetRevivable(int htid) => Store.GetHeroByTID(htid) is { } hero && GetRevivable(hero);

    /// <summary>Whether the player owns the silver and the things that a life costs. Whatever else it names is nobody's business here.</summary>
    internal static bool CanPayLife(string costs, bool countsTreasures)
    {
        var store = Store;
        foreach (var cost in costs.Split('|'))
        {
            if (cost.Split(',') is not [var kind, var id, var count, ..] || !int.TryParse(id, CultureInfo.InvariantCulture, out var item)
                || !long.TryParse(count, CultureInfo.InvariantCulture, out var need))
                continue;
            var owned = kind switch
            {
                "9" => store.User.silver,
                "6" => store.GetDirectCountByID(item),
                "3" when countsTreasures => store.GetBackupTreasuresByID(item, 0).Count,
                _ => long.MaxValue,
            };
            if (owned < need)
                return false;
        }

        return true;
    }

    /// <summary>Whether enough untouched copies wait on the bench; "1,2" asks for two.</summary>
    internal static bool HasCopies(string? costs, int templateId, int htid) => (costs ?? "").Split(',') is not ["1", var count, ..]
        || !int.TryParse(count, CultureInfo.InvariantCulture, out var need) || Store.GetHeroesCountByID(templateId, htid) >= need;

    /// <summary>The hero's talents, and which of them he has in this life.</summary>
    public static List<AwakeSkillValue> GetHeroAwakeSkills(HeroValue hero, int reliveLevel)
    {
        var talents = new List<AwakeSkillValue>();
        foreach (var talent in (XmlModel.Get<XmlHero>(hero.hero_id)?.awakeskill_id_group ?? "").Split('|'))
            if (talent.Split(',') is [var life, var id, ..]
                && int.TryParse(life, CultureInfo.InvariantCulture, out var opens) && int.TryParse(id, CultureInfo.InvariantCulture, out var number))
                talents.Add(new AwakeSkillValue { id = number, open_lv = opens, isActive = opens <= reliveLevel });
        return talents;
    }

    public static string GetHeroAwakeSkills(int htid, int reliveLevel) =>
        Json.Write(Store.GetHeroByTID(htid) is { } hero ? GetHeroAwakeSkills(hero, reliveLevel) : []);

    /// <summary>One entry for each star of the template, which names its picture.</summary>
    public static List<int> GetHeroStars(int heroid, int evolution) =>
        Enumerable.Repeat(starPicture, Math.Max(XmlModel.Get<XmlHero>(heroid)?.quality ?? 0, 0)).ToList();

    /// <summary>The pictures of a reincarnated hero's five stars, lit ones first; none before the first reincarnation.</summary>
    public static List<string>? GetHeroReStars(int starlv)
    {
        if (starlv == 0 || (XmlModel.Get<XmlReincarnation>(starlv + 1) ?? XmlModel.Get<XmlReincarnation>(starlv)) is not { } row)
            return null;
        return Enumerable.Range(0, starsOfTier).Select(i => $"hero_reincarnation_{row.floor}{(i < row.star ? "" : "_d")}").ToList();
    }

    public static int GetHeroStarColors(int qualifications) => coloursByAptitude[Math.Clamp(qualifications, 1, coloursByAptitude.Length) - 1];

    /// <summary>A whole number; from a million on in ten thousands, with one decimal that is cut off.</summary>
    public static string GetAttributeShowText(float value)
    {
        if (value > 999999)
            return (Math.Truncate((double)(value / 10000 * 10)) / 10).ToString(CultureInfo.InvariantCulture) + "w";
        return StringHelper.Whole(value);
    }
}
