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
}
