using System.Globalization;

namespace Sixfold;

/// <summary>Somebody's head in the frame of its quality. Whose marks are wanted, too, adds the sprites "God" and "Arms".</summary>
public sealed class HeroHead : Component
{
    const string nobody = "touxiangheidi";

    [Child("Color")] Sprite mColor;
    [Child("Icon")] Sprite mIcon;
    [Child("Border")] Sprite mBorder;
    [Child("God", Optional = true)] Sprite? mGod;
    [Child("Arms", Optional = true)] Sprite? mArms;

    public void Show(int heroId) => Show(XmlModel.Get<XmlHero>(heroId));

    public void Show(XmlHero? hero)
    {
        mColor.Picture = $"frame_color_{hero?.quality ?? 0}";
        mBorder.Picture = $"hero_frame_{hero?.quality ?? 0}";
        mIcon.Picture = hero?.head_icon ?? nobody;
        // The mark of saints and gods; others have none.
        mGod?.Object.Active = hero?.if_god > 0;
        mGod?.Picture = hero?.if_god == 1 ? "sheng" : "god";
        mArms?.Object.Active = false;
    }

    /// <summary>One of a player's own heroes, with what he fights with.</summary>
    public void Show(HeroValue hero)
    {
        var template = XmlModel.Get<XmlHero>(hero.hero_id);
        Show(template);
        // One who has never learned anything else keeps to his template from now on.
        if (hero.arms == 0)
            hero.arms = template?.arms ?? 0;
        mArms?.Picture = $"arms_{hero.arms}" + (hero.sarm >= 1 ? hero.sarm.ToString(CultureInfo.InvariantCulture) : "");
        mArms?.Object.Active = true;
    }

    /// <summary>The lord is called like his player; marks in such a name do nothing.</summary>
    public static string NameOf(HeroValue hero, XmlHero? template) => Label.LiteralLine(string.IsNullOrEmpty(hero.hero_name) ? template?.name : hero.hero_name);
}
