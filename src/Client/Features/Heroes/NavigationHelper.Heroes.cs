/*
 * Raises the flag on the heroes' button when a hero or its debris gives the player something to
 * do. Entering the game checks revivable heroes and debris; later changes to heroes, debris and
 * dresses check only what they touch. The checks here only raise the flag, and the Remove methods
 * clear marks on the heroes, not the button.
 */
namespace Sixfold;

// The heroes' button.
public static partial class NavigationHelper
{
    public static void CheckHero(int htid) => Check(Player.GetHeroByTID(htid), CheckHero);

    public static void CheckHero(HeroValue hero)
    {
        // A hero without a template row compares as null and is not marked.
        if (XmlModel.Get<XmlHero>(hero.hero_id)?.quality >= Quality.Purple)
            MarkNew(ModuleName.Hero, ref hero.isNew);
    }

    public static void CheckHeroRelive(int htid) => Check(Player.GetHeroByTID(htid), CheckHeroRelive);

    public static void CheckHeroRelive(HeroValue hero)
    {
        if (!HeroHelper.GetRevivable(hero))
            return;
        // The hero keeps its own mark besides the button's, until RemoveHeroRelive clears it.
        hero.isRevivable = true;
        City.UpdateFlag(ModuleName.Hero, true, 0);
    }

    public static void CheckHeroRelive() => Player.Heroes.ForEach(CheckHeroRelive);

    public static void CheckHeroDress()
    {
        if (Player.IsCanEquipDress)
            City.UpdateFlag(ModuleName.Hero, true, 0);
    }

    public static void CheckHeroDebris(int etid) => Check(Player.GetHeroDebrisByTID(etid), CheckHeroDebris);

    public static void CheckHeroDebris(HeroDebrisValue debris)
    {
        if (IsComplete(debris))
            City.UpdateFlag(ModuleName.Hero, true, 0);
    }

    public static void CheckHeroDebris()
    {
        if (Player.HeroDebris.Exists(IsComplete))
            City.UpdateFlag(ModuleName.Hero, true, 0);
    }

    public static void RemoveHeroNew() => Player.Heroes.ForEach(static hero => hero.isNew = false);

    public static void RemoveHeroRelive() => Player.Heroes.ForEach(static hero => hero.isRevivable = false);

    /// <summary>
    /// Debris without a row is never complete; with compose_num 30, 30 pieces are enough and 29 are
    /// not.
    /// </summary>
    static bool IsComplete(HeroDebrisValue debris) => XmlModel.Get<XmlHerosDebris>(debris.id) is { } row && debris.num >= row.compose_num;

    [Hears]
    static void MarkHeroes(GameEntered game)
    {
        CheckHeroRelive();
        CheckHeroDebris();
    }

    /// <summary>
    /// A new hero gets only the quality check. For a known one, other changes than hero_level or
    /// daoheng_lv are passed over, and dresses matter only while is_on is 1.
    /// </summary>
    [Hears]
    static void OnHero(Change<HeroValue> change)
    {
        if (change is { IsNew: true, After: { } added })
            CheckHero(added);
        else if (change is { Before: { } before, After: { } hero } && (before.hero_level, before.daoheng_lv) != (hero.hero_level, hero.daoheng_lv))
        {
            CheckHeroRelive(hero);
            if (hero.is_on == 1)
                CheckHeroDress();
        }
    }

    [Hears]
    static void OnDebris(Change<HeroDebrisValue> change) => Check(change.After, CheckHeroDebris);

    [Hears]
    static void OnDress(Change<EquipDressValue> change) => CheckHeroDress();
}
