/*
 * Opens the hero popup for a tapped hero, or for the hero that a tapped soul composes into; both
 * paths end in the last overload.
 */
namespace Sixfold;

/// <summary>Heroes that were tapped among other goods.</summary>
static class HeroGoods
{
    [TellsAbout]
    static void Tell(HeroValue hero) => Tell(hero, XmlModel.Get<XmlHero>(hero.hero_id)?.name ?? "");

    [TellsAbout]
    static void Tell(HeroDebrisValue soul)
    {
        if (XmlModel.Get<XmlHerosDebris>(soul.id) is { } row)
            Tell(new HeroValue { hero_id = row.compose_hero_id }, "");
    }

    static void Tell(HeroValue hero, string name)
    {
        // Name and level are set on a copy; a hero built from a soul has level 0 and shows as 1.
        hero = ObjectHelper.Copy(hero);
        hero.hero_level = Math.Max(1, hero.hero_level);
        hero.hero_name = name;
        HeroPopup.Show(hero, HeroPopup.Back, null, HeroPopup.Type.Owner, null, null);
    }
}
