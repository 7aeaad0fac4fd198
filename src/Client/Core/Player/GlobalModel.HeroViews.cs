/*
 * Answers questions about the stored heroes by where they stand, without changing them. The field
 * is_on decides: 1 is the main hero, 1 and 2 form the line-up, 4 is a partner and 8 the bench. The
 * field hpos is the position, above 0 for a hero who has one. Lists of bench heroes go through
 * GetBench, which adds the XmlHero template to each check.
 */
namespace Sixfold;

public sealed partial class GlobalModel
{
    public HeroValue? GetMainHero() => Heroes.Find(hero => hero.is_on == 1);

    public HeroValue? GetHeroByHPos(int hpos) => hpos <= 0 ? null : Heroes.Find(hero => hero.hpos == hpos);

    /// <summary>
    /// Accepts any is_on above 0, so heroes with 4 or 8 pass too. GetFormationHeroByID is the
    /// narrower lookup, for 1 and 2.
    /// </summary>
    public HeroValue? GetLineupHeroByID(int templateId) => Heroes.Find(hero => hero.hero_id == templateId && hero.is_on > 0);

    public HeroValue? GetFormationHeroByID(int templateId) => Heroes.Find(hero => hero.hero_id == templateId && IsInLineup(hero));

    static bool IsInLineup(HeroValue hero) => hero.is_on is 1 or 2;

    public List<HeroValue> GetLineupHeroes() => Heroes.FindAll(IsInLineup);

    public List<HeroValue> GetPartnerHeroes() => Heroes.FindAll(hero => hero.is_on == 4);

    public List<HeroValue> GetLineupAndPartnerHeroes() => Heroes.FindAll(hero => hero.is_on is 1 or 2 or 4);

    /// <summary>
    /// Goes by position, not by is_on as GetLineupHeroes does.
    /// </summary>
    public List<HeroValue> GetFormationHeroes() => Heroes.FindAll(hero => hero.hpos > 0);

    /// <summary>Heroes on the bench that may be sent out.</summary>
    public List<HeroValue> GetBackupHeroes() => GetBench(0, static (_, template) => template.go_out == 0);

    /// <summary>The same without templates that fight or help already.</summary>
    public List<HeroValue> GetBackupHeroesNoFri()
    {
        // Templates are compared, not instances: if one hero of template 101 fights, every other
        // 101 on the bench is left out as well.
        var taken = GetLineupAndPartnerHeroes().Select(hero => hero.hero_id).ToHashSet();
        return GetBench(0, (hero, template) => template.go_out == 0 && !taken.Contains(hero.hero_id));
    }

    /// <summary>
    /// Above 3000 value_exp any quality will do; from 1 to 3000 the quality may be 4 at most. So
    /// 3500 with quality 6 passes, 500 with quality 5 does not, and 0 never does.
    /// </summary>
    public List<HeroValue> GetAllMaterialHeros(int excludeHtid) => GetBench(excludeHtid, static (hero, template) =>
        hero.relive_level == 0 && (template.value_exp > 3000 || (template.quality <= 4 && template.value_exp > 0)));

    /// <summary>
    /// Ends where GetExpMaterialHeroes begins: 3000 belongs here, 3001 there. A value_exp of 0
    /// passes here.
    /// </summary>
    public List<HeroValue> GetMaterialHeroes(int excludeHtid) => GetBench(excludeHtid, static (hero, template) =>
        hero.relive_level == 0 && template.value_exp <= 3000 && template.quality <= 2);

    public List<HeroValue> GetExpMaterialHeroes(int excludeHtid) => GetBench(excludeHtid, static (_, template) => template.value_exp > 3000);

    /// <summary>
    /// A hero without a template is skipped, so match can rely on having one. Callers pass 0 for
    /// excludeHtid when no hero is to be left out.
    /// </summary>
    List<HeroValue> GetBench(int excludeHtid, Func<HeroValue, XmlHero, bool> match) => Heroes.FindAll(hero =>
        hero.is_on == 8 && hero.htid != excludeHtid && XmlModel.Get<XmlHero>(hero.hero_id) is { } template && match(hero, template));

    /// <summary>Copies that a hero could use up; none that the player has locked.</summary>
    public int GetHeroesCountByID(int templateId, int excludeHtid) =>
        Heroes.Count(hero => hero.hero_id == templateId && hero.htid != excludeHtid && hero.isLock == 0 && hero.IsUntouched());

    /// <summary>2 for a partner's template, 1 for one of the line-up, else 0.</summary>
    public int IsPartnerOrLineup(int templateId) =>
        Heroes.Exists(hero => hero.hero_id == templateId && hero.is_on == 4) ? 2 : GetFormationHeroByID(templateId) is null ? 0 : 1;

    /// <summary>Whether the list lacks this skill.</summary>
    public bool GetAwakenSkill(List<AwakenSkillVO>? skillList, int skillId) => skillList?.Exists(skill => skill.id == skillId) != true;
}
