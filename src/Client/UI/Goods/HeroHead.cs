using System.Globalization;

namespace Sixfold;

/// <summary>The head of a hero in the frame of its quality.</summary>
static class HeroHead
{
    public static void Show(XmlHero? hero, Sprite colour, Sprite border, Sprite icon)
    {
        colour.Picture = $"frame_color_{hero?.quality ?? 0}";
        border.Picture = $"hero_frame_{hero?.quality ?? 0}";
        icon.Picture = hero?.head_icon ?? "";
    }

    /// <summary>The lord is called like his player; marks in such a name do nothing.</summary>
    public static string NameOf(HeroValue hero, XmlHero? template) => Label.LiteralLine(string.IsNullOrEmpty(hero.hero_name) ? template?.name : hero.hero_name);

    /// <summary>The mark of saints and gods; others have none.</summary>
    public static void ShowGod(XmlHero? hero, Sprite? mark)
    {
        mark?.Object.Active = hero?.if_god > 0;
        mark?.Picture = hero?.if_god == 1 ? "sheng" : "god";
    }

    /// <summary>What the hero fights with. One who has never learned anything else keeps to his template from now on.</summary>
    public static void ShowArms(HeroValue hero, XmlHero? template, Sprite mark)
    {
        if (hero.arms == 0)
            hero.arms = template?.arms ?? 0;
        mark.Picture = $"arms_{hero.arms}" + (hero.sarm >= 1 ? hero.sarm.ToString(CultureInfo.InvariantCulture) : "");
        mark.Object.Active = true;
    }
}
