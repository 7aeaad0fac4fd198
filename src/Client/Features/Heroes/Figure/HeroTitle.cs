namespace Sixfold;

/// <summary>A hero's name, with the lives and awakenings that it has behind it at its side.</summary>
static class HeroTitle
{
    const int gap = 10;
    const int shiftOfAwakened = -75;

    public static void Write(Label name, Label lives, Label awakenings, HeroValue hero, XmlHero row)
    {
        name.WriteName(HeroHead.NameOf(hero, row), row.quality);
        lives.Object.Active = hero.relive_level > 0;
        lives.Text = $"+{hero.relive_level}";
        awakenings.Object.Active = hero.awaken_lv > 0;
        awakenings.Text = $"{CostText.Red}觉醒[-] {ColorConfig.GreenString}+{hero.awaken_lv}";
        name.Object.X = hero.awaken_lv > 0 ? shiftOfAwakened : 0;
        // Both stand beside the name, however long it is.
        var side = name.Object.X + name.PrintedSize.X / 2 + gap;
        lives.Object.X = side;
        awakenings.Object.X = side + (hero.relive_level > 0 ? lives.PrintedSize.X + gap : 0);
    }
}
